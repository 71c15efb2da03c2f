import tasks from './npc_task.ts';

export default tasks.slice(0, 41).map(({ strLevel, strName }, i) => ({ nId: i + 1, strLevel, strName: `${i + 1}.${strName}`, strNPC: strName, nSeq: i + 1, nOnline: 1800 + 60 * i }));
