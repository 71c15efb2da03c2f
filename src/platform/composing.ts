/** Whether a key belongs to an input method. Safari ends the composition first, and tells the key that has ended it only by this code. */
export const isComposing = (e: KeyboardEvent): boolean => e.isComposing || e.keyCode === 229;
