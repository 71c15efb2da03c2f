import tasks from './npc_task.ts';

/** Minutes between two attacks. An attack that falls into the sign-up of a contest is put off to the half hour and so many minutes more, when lords are free of all contests. */
const PAUSES = [29, 44, 59];

export default tasks.slice(0, 41).map(({ strLevel, strName }, i) => ({ nId: i + 1, strLevel, strName: `${i + 1}.${strName}`, strNPC: strName, nSeq: i + 1, nOnline: 60 * PAUSES[Math.floor(i / 14)] }));
