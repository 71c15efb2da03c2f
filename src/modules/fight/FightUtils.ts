export class FightUtils {
  /** "image/fight/huifu.png" is loaded as "fight_huifu". */
  static convertSource(path: string): string {
    return path.replaceAll('image/', '').replaceAll('.png', '').replaceAll('/', '_');
  }
}
