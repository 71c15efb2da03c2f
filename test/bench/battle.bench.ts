/*
 * Fills a FightVo with twelve armies on each side and a report of 36 strikes, then lets a
 * FightScene's movie play it. The two motions share all of this and differ in whether the
 * attackers strike singly or twelve together.
 */
import { FightDataCache } from '../../src/modules/fight/FightDataCache';
import { FightReportVo } from '../../src/modules/fight/FightReportVo';
import { FightVo } from '../../src/modules/fight/FightVo';
import { FightScene } from '../../src/modules/fight/views/FightScene';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import { army } from '../tour/sampleFight';
import type { Motion } from './bench';

/** Both sides full: 24 armies of 16 men. */
const ids = Array.from({ length: 12 }, (_, i) => i);
const FOOT = [1, 2, 4, 6, 8, 9, 10];

/** A battle without an end, in which so many armies strike at the same moment. */
function battle(stage: DisplayObject, together: number): () => void {
  const fight = new FightVo();
  const side = (dir: 1 | -1, first: number) => ids.map((i) => army(first + i, dir, FOOT[i % FOOT.length], i, { total: 1e6, name: '关羽' }));
  fight.attacker = side(1, 1);
  fight.defender = side(-1, 101);
  // For twelve together, army 1 leads and attGens lists its partners, "2,3,…,12"; every report
  // then has attkId 1. For one, nothing is added.
  const joining = together > 1 ? { hejiType: 1, attGens: ids.slice(1, together).map((i) => i + 1).join(',') } : {};
  // Three times twelve strikes, all in round 1. As 5 and 12 share no factor, each run of twelve
  // hits every defender once: 101, 106, 111, 104 and so on.
  fight.battleReport = ids.concat(ids, ids).map((i) =>
    Object.assign(new FightReportVo(), { round: 1, attkId: 1 + (together > 1 ? 0 : i), defendId: 101 + ((i * 5) % 12), attHarm: 60_000, defHarm: 30_000, ...joining }),
  );
  Object.assign(FightDataCache.instance, { isHideGeneral: true, isActive: true });
  const scene = stage.addChild(new FightScene());
  scene._fightTitleLayer.initGod();
  scene._fightMovie.showArms(fight);
  return () => scene.removeFromParent();
}

export const moving = (stage: DisplayObject): Motion[] => [
  { name: 'a battle of 24 armies, one strikes', warmUp: 6, limit: 58, ours: () => battle(stage, 1) },
  { name: 'a battle of 24 armies, twelve strike', warmUp: 4, limit: 50, ours: () => battle(stage, 12) },
];
