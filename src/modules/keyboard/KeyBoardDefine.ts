/** What a key of the on-screen keyboards does. */
export class KeyBoardDefine {
  static readonly keyboard = {
    letter: 'letter',
    num: 'num',
    /** A Chinese character that can be chosen. */
    hanzi: 'hanzi',
    symbol: 'symbol',
    ok: 'ok',
    cancel: 'cancel',
    delete: 'delete',
    space: 'space',
    pre: 'pre',
    next: 'next',
    /** The letters are in upper case, or in lower case; the key switches to the other. */
    bigmode: 'bigmode',
    smallmode: 'smallmode',
    symbolmode: 'symbolmode',
    normalmode: 'normalmode',
    /** The language in which one types; the key switches to the other. */
    chinese: 'chinese',
    english: 'english',
    chinesesymbol: 'chinesesymbol',
    englishsymbol: 'englishsymbol',
    systemkeyboard: 'systemkeyboard',
  } as const;
}

export type KeyKind = keyof typeof KeyBoardDefine.keyboard;

export interface KeyItem {
  type: KeyKind;
  label: string;
}
