/*
 * Fills the models with twelve generals, then measures how long GeneralScene takes to open and how
 * many frames it keeps up while one general is dragged about. Both go through muster, which must
 * write the generals and their rules before it makes the scene. The drag is played with made-up
 * pointer events.
 */
import { GeneralArrModel } from '../../src/models/GeneralArrModel';
import { GeneralData } from '../../src/models/GeneralData';
import { serveRules } from '../../src/models/testing/rules';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { GeneralScene } from '../../src/modules/general/views/GeneralScene';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import { Ini_Rules } from '../../src/rules/Ini_Rules';
import type { Bench, Motion } from './bench';

serveRules({ horse_condition: [], general_practice_condition: [{ nLevel: 0, strName: '练气境一阶' }] });

/** The drill ground with a general at each of its twelve positions. */
function muster(stage: DisplayObject): GeneralScene {
  UserInfoModel.nLogCount = 9;
  GeneralArrModel.arrGenerals = Array.from({ length: 12 }, (_, nPos) => {
    const nType = 9001 + nPos;
    // Each general has a type of its own, 9001 to 9012, and its rule is entered under that same
    // number.
    Object.assign(Ini_Rules.ruleGeneralDict, { [nType]: { nGenPic: 1 + nPos, nLengend: 1 } });
    return Object.assign(new GeneralData(), { nId: 1 + nPos, nCity: UserInfoModel.objCity.nId, nPos, nType, nLevel: 50 + nPos, nStar: 5, strName: '诸葛亮' });
  });
  return stage.addChild(new GeneralScene());
}

export default (stage: DisplayObject): Bench[] => [
  {
    name: 'the drill ground opens with twelve generals (ms)',
    limit: 100,
    ours: () => {
      const scene = muster(stage);
      void scene.element.offsetHeight;
      return () => scene.removeFromParent();
    },
  },
];

export const moving = (stage: DisplayObject): Motion[] => [
  {
    name: 'a general is carried over the drill ground',
    ours: () => {
      const scene = muster(stage);
      // The click comes before the search for a general to carry, and the search relies on at
      // least one element matching.
      scene.btnEmbattle.element.click();
      // All events carry pointerId 1, so they read as one gesture, and they bubble, so listeners
      // on elements further up hear them too.
      const point = (type: string, target: EventTarget, clientX: number, clientY: number): boolean =>
        target.dispatchEvent(new PointerEvent(type, { clientX, clientY, pointerId: 1, bubbles: true, button: 0 }));
      const man = scene.element.querySelector('.posted.front')!;
      const { x, y } = man.getBoundingClientRect();
      point('pointerdown', man, x + 40, y + 60);
      let frame = requestAnimationFrame(function carry(now) {
        // The pointer swings between 200 and 800 across and 200 and 500 down, at two different
        // paces, so it sweeps an area and not a single line.
        point('pointermove', scene.element, 500 + 300 * Math.sin(now / 400), 350 + 150 * Math.cos(now / 300));
        frame = requestAnimationFrame(carry);
      });
      return () => {
        cancelAnimationFrame(frame);
        // The pointer is let go after the last move is cancelled and while the scene still stands,
        // so the gesture ends before its elements are taken away.
        point('pointerup', scene.element, 0, 0);
        scene.removeFromParent();
      };
    },
  },
];
