/*
 * Puts a CompeteField with forty named armies on the stage, sends the first 32 into the tree and
 * gives battle results for half of those. Both motions run this same scene and differ in their
 * warmUp alone, so one counts frames during the march and the other from 13.5 seconds on.
 */
import '../../src/modules/compete/views/CompeteScene';
import '../../src/modules/compete/views/CompeteVictoryLogo';
import '../../src/modules/compete/views/KnockoutTree';
import '../../src/modules/compete/views/OrderControler';
import '../../src/ui/field/FieldGates';
import { CompeteField } from '../../src/modules/compete/views/CompeteField';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Motion } from './bench';

/** Forty armies wait, and 32 of them march into the tree and begin to fight. */
function arena(stage: DisplayObject): () => void {
  const field = new CompeteField();
  field.create();
  field.watchSports = true;
  stage.addChild(field);
  const lords = Array.from({ length: 40 }, (_, i) => `将军${i + 1}`);
  field.setFieldData(lords.map((strName, i) => ({ strName, nType: 1 + (i % 21), nArms: 9000 })));
  const names = lords.slice(0, 32);
  field.competeTeam(names);
  // Odd indexes pass, so 将军2, 将军4 and so on up to 将军32 are handed over: 16 names out of 32.
  field.fieldBattle(names.filter((_, i) => i % 2).map((strName) => ({ strName, nArms: 5000 })));
  return () => field.removeFromParent();
}

export const moving = (stage: DisplayObject): Motion[] => [
  { name: 'the arena: 40 armies march into the tree', warmUp: 0.1, ours: () => arena(stage) },
  { name: 'the arena: 16 fights at once', warmUp: 13.5, ours: () => arena(stage) },
];
