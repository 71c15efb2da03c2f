import { VirtualKeyBoardItem } from './VirtualKeyBoardItem';

/** A key of the login's keyboard. */
export class LoginKeyBoardItem extends VirtualKeyBoardItem {}
