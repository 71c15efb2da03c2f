/** A cell of the world map travels as one number. */
export const cellId = (x: number, y: number): number => y * 4096 + x;
export const cellAt = (id: number): [x: number, y: number] => [id & 4095, id >> 12];
export const cellText = (id: number): string => `(${cellAt(id).join()})`;
