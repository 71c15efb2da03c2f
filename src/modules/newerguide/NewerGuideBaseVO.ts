/** A guide of the tutorial. */
export class NewerGuideBaseVO {
  nID = 0;
  /** Its place in the order, counted from 1; others take no part. */
  nSeq = 0;
  /** The last of its steps, which count from 0. */
  totalStep = 0;
  private _strSpeak = '';

  /** What is said, in text markup. */
  get strSpeak(): string {
    return this._strSpeak;
  }

  /** Takes the text as it is written, with what shall stand out in double brackets. */
  set strSpeak(text: string) {
    this._strSpeak = text.replaceAll('((', "<font color='#00FF00'>").replaceAll('))', '</font>');
  }
}
