import { onAndroid } from './host';

/**
 * Whether a key belongs to an input method. Safari ends the composition first, and tells the key that has ended it only by
 * this code. Android's keyboards hold every Latin word open like pinyin: there the code alone tells.
 */
export const isComposing = (e: KeyboardEvent): boolean => e.keyCode === 229 || (e.isComposing && !onAndroid);
