/** Ids as a text lists them: "[ 1, 3 ]". */
export const idsIn = (text = ''): string[] => text.replace(/[[\]\s]/g, '').split(',').filter(Boolean);
