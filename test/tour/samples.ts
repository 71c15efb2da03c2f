/** What windows are opened with that cannot be opened without anything, by the names of their views. */
export const samples: Record<string, unknown> = {};
