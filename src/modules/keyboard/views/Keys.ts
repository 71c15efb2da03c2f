import type { Group } from '../../../platform/controls/Group';
import { sentence } from '../../../rules/LangPack2';
import type { KeyKind } from '../KeyBoardDefine';
import type { VirtualKeyBoardItem } from './VirtualKeyBoardItem';

/** The parts that the skins of both keyboards have. */
export interface Board {
  letter1: Group;
  letter2: Group;
  letter3: Group;
  num1: Group;
  symbol1: Group;
  symbol2: Group;
  symbol3: Group;
  symbol4: Group;
  btnMode: VirtualKeyBoardItem;
  btnSymbol: VirtualKeyBoardItem;
  btnNormal: VirtualKeyBoardItem;
}

const LETTERS = 'qwertyuiopasdfghjklzxcvbnm';

export const englishSymbols = [
  ',', '.', '?', '!', ':', '/', '@', '...', '"', ';', "'", '～', '(', ')', '<', '>', '()', '[]', '{}', '<>', '*', '&', '[', ']', '\\', '`', '#', '$',
  '%', '^', '_', '+', '-', '=', '{', '}', '|',
];

/** The letters, digits and symbols of a keyboard: puts them into its rows and turns them over. */
export class Keys {
  private readonly letters: VirtualKeyBoardItem[];
  private readonly symbols: VirtualKeyBoardItem[];

  constructor(private readonly board: Board, private readonly type: new () => VirtualKeyBoardItem) {
    const { letter1, letter2, letter3, num1, symbol1, symbol2, symbol3, symbol4 } = board;
    // The last row of letters begins with the key for the case.
    this.letters = [...this.fill(letter1, 10), ...this.fill(letter2, 9), ...this.fill(letter3, 7, 1)];
    this.symbols = [...this.fill(symbol1, 10), ...this.fill(symbol2, 10), ...this.fill(symbol3, 10), ...this.fill(symbol4, 7)];
    this.name(this.letters, 'btnLetter', 1);
    this.name(this.symbols, 'btnSymbol', 1);
    const digits = this.fill(num1, 10);
    this.name(digits, 'btnNum', 0);
    // As on every keyboard, 0 stands behind 9.
    num1.addChild(digits[0]);
    digits.forEach((key, i) => key.display('num', String(i)));
    board.btnSymbol.display('symbolmode', sentence('keyboard_4'));
    board.btnNormal.display('normalmode', sentence('keyboard_5'));
  }

  private fill(row: Group, count: number, at = 0): VirtualKeyBoardItem[] {
    return Array.from({ length: count }, (_, i) => row.addChildAt(new this.type(), at + i));
  }

  private name(keys: VirtualKeyBoardItem[], name: string, first: number): void {
    keys.forEach((key, i) => (key.element.dataset.part = name + (i + first)));
  }

  setCase(big: boolean): void {
    [...LETTERS].forEach((letter, i) => this.letters[i].display('letter', big ? letter.toUpperCase() : letter));
    this.board.btnMode.display(big ? 'bigmode' : 'smallmode', sentence(big ? 'keyboard_2' : 'keyboard_1'));
  }

  setSymbols(kind: KeyKind, symbols: readonly string[]): void {
    this.symbols.forEach((key, i) => key.display(kind, symbols[i]));
  }

  /** Shows the symbols, or else the letters and digits. */
  showSymbols(on: boolean): void {
    const { board } = this;
    for (const row of [board.symbol1, board.symbol2, board.symbol3, board.symbol4, board.btnNormal]) row.included = on;
    for (const row of [board.letter1, board.letter2, board.letter3, board.num1, board.btnSymbol]) row.included = !on;
  }
}
