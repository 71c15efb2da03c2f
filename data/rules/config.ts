import type { ServerRule } from '../../src/rules/records/index.ts';

/** What holds until the player has chosen a server, whose own settings then take this place. */
export default { version: '1', week: '3,6', date: '1,15', interWorking: '1', mapVersion: '1' } satisfies ServerRule;
