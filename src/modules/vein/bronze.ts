/** What becomes of a piece of gear and some statues: a slot for each meridian, in their order. */
export interface Casting {
  /** The kind of equipment that is melted down. */
  kind: number;
  statue: number;
  man: number;
  selectName: string;
  statueName: string;
  makeName: string;
}

export const castings: readonly Casting[] = [
  { kind: 3, statue: 131, man: 127, selectName: 'DlgBronzeMake1', statueName: 'DlgBronzeMake5', makeName: 'HandleWindow6' },
  { kind: 4, statue: 132, man: 128, selectName: 'DlgBronzeMake2', statueName: 'DlgBronzeMake6', makeName: 'HandleWindow7' },
  { kind: 1, statue: 129, man: 125, selectName: 'DlgBronzeMake3', statueName: 'DlgBronzeMake7', makeName: 'HandleWindow4' },
  { kind: 2, statue: 130, man: 126, selectName: 'DlgBronzeMake4', statueName: 'DlgBronzeMake8', makeName: 'HandleWindow5' },
  { kind: 5, statue: 190, man: 189, selectName: 'DlgBronzeMake', statueName: 'DlgBronzeMake_1', makeName: 'DlgBronzeMake_2' },
];

/** So many statues go with a piece that gives so much. */
export const statuesFor = (value: number): number => Math.max(Math.trunc(value / 4), 1);
