/** So many pieces of a material. */
export class MaterialData {
  nId = 0;
  nNum = 0;

  setData(nId: number, nNum: number): void {
    this.nId = nId;
    this.nNum = nNum;
  }
}
