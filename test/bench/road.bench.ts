/*
 * Supplies two animated scenes to the bench, a road of carts and a town street. Each entry builds
 * its scene on the stage it is given and hands back a function that takes the scene off again. The
 * view modules without a name are imported for what they do on loading.
 */
import '../../src/modules/escort/views/EscortRoleView';
import '../../src/modules/town/views/Crowd';
import '../../src/modules/town/views/TownNpc';
import '../../src/ui/controls';
import '../../src/ui/effects';
import { WorldTimer } from '../../src/core/WorldTimer';
import { DataCtrl_Escort } from '../../src/models/DataCtrl_Escort';
import { EscortData } from '../../src/modules/escort/EscortData';
import { EscortScene } from '../../src/modules/escort/views/EscortScene';
import { NewTownScene } from '../../src/modules/town/views/NewTownScene';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Motion } from './bench';

/** Twelve carts on the road. */
function road(stage: DisplayObject): () => void {
  // Filled before the scene is added, so that it finds its carts. The first has 0 attributes and
  // 450 seconds left, the last 11000 and 5400.
  DataCtrl_Escort.instance.escortArr = Array.from({ length: 12 }, (_, i) =>
    Object.assign(new EscortData(), { id: i + 1, name: `曹${i}`, pic: i + 1, totalAttr: 1000 * i, endTime: WorldTimer.seconds + 450 * (i + 1) }));
  const scene = stage.addChild(new EscortScene());
  return () => scene.removeFromParent();
}

function town(stage: DisplayObject): () => void {
  const scene = stage.addChild(new NewTownScene());
  return () => scene.removeFromParent();
}

export const moving = (stage: DisplayObject): Motion[] => [
  { name: 'a road with twelve carts', warmUp: 2, limit: 50, ours: () => road(stage) },
  { name: 'a street at nightfall', warmUp: 2, limit: 50, ours: () => town(stage) },
];
