import type { ServerRule } from '../../src/rules/records/index.ts';

/** What holds until the player has chosen a server, whose own settings then take this place. */
export default { version: '1', week: '0,1,2,3,4,5,6', interWorking: '1', mapVersion: '1' } satisfies ServerRule;
