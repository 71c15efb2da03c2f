/*
 * Fills the shared rules and models with 32 buildings, then measures InsideView twice: the time it
 * takes to open, and the frames it keeps up while 40 people walk. Each measurement has a
 * counterpart built from plain elements by byHand. The models must be filled by settle before an
 * InsideView is made, which both the list of comparisons and populate see to.
 */
import { BuildingArrModel } from '../../src/models/BuildingArrModel';
import { BuildingLandData } from '../../src/models/BuildingLandData';
import { BlinkMoveManager } from '../../src/modules/inside/views/BlinkMoveManager';
import { InsideView } from '../../src/modules/inside/views/InsideView';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import { Resource } from '../../src/rules/Resource';
import type { Bench, Motion } from './bench';

const RESIDENTS = 40;
const LANDS = 32;
/**
 * Types run from 16 to 47, and the index in this list serves as the land's id, so land 0 carries
 * type 16.
 */
const types = Array.from({ length: LANDS }, (_, land) => 16 + land);

/** A building on every land. */
function settle(): void {
  Resource.saveRes('building_condition', { rulebuildings: { building: types.map((nType) => ({ nType, strName: '太学院', nTopLv: 50, nAnimate: nType % 12 })) } });
  Resource.saveRes('general_condition', { generals: { general: [{ nID: 1, strName: '诸葛亮', nSex: 1 }, { nID: 2, strName: '黄月英', nSex: 2 }] } });
  const model = BuildingArrModel.getInstance();
  // The model is one shared instance and settle runs again with each populate, so it is emptied
  // before the 32 buildings are pushed.
  model.clear();
  types.forEach((nBuildingType, nLandId) => model.pushBuilding(Object.assign(new BuildingLandData(), { nDBId: nLandId + 1, nLandId, nBuildingType, nLevel: nLandId + 1 })));
}

/** The same city without the client: pictures, names, and diamonds to be touched. */
function byHand(stage: DisplayObject): HTMLElement {
  const city = document.createElement('div');
  city.className = 'd';
  const show = (parent: Element, file: string, x: number, y: number): void => {
    const picture = Object.assign(document.createElement('img'), { className: 'd pic', src: `resource/pictures/${file}.svg` });
    Object.assign(picture.style, { left: `${x}px`, top: `${y}px` });
    parent.append(picture);
  };
  // The ground goes in first and the front last, because among equals a later element is painted
  // over an earlier one.
  show(city, 'cityground/inside_ground', 0, 0);
  // Eight buildings to a row, 150 pixels apart: number 10 stands at 300, 150.
  types.forEach((type, i) => show(city, `buildings/building_${type}_1`, (i % 8) * 150, Math.floor(i / 8) * 150));
  show(city, 'cityground/inside_front', 0, 0);
  types.forEach((_, i) => {
    const veil = document.createElement('div');
    veil.className = 'd overland';
    Object.assign(veil.style, { left: `${(i % 8) * 150}px`, top: `${Math.floor(i / 8) * 150 + 100}px`, width: '200px', height: '100px' });
    // A fill with opacity 0 cannot be seen but still counts as painted when a touch is looked up,
    // which a fill of none would not.
    veil.innerHTML = '<div class="d t shape"><svg><path d="M0 50L100 0L200 50L100 100Z" fill="#000" fill-opacity="0"/></svg></div><div class="d label name">太学院<span>12</span></div>';
    city.append(veil);
  });
  stage.element.append(city);
  return city;
}

export default (stage: DisplayObject): Bench[] => {
  settle();
  return [
    {
      name: 'the inner city opens (ms)',
      limit: 2,
      ours: () => {
        const view = stage.addChild(new InsideView());
        // Reading offsetHeight forces the browser to lay the page out now, so that this work falls
        // within the measured time and not after it.
        void view.element.offsetHeight;
        return () => view.removeFromParent();
      },
      byHand: () => {
        const city = byHand(stage);
        void city.offsetHeight;
        return () => city.remove();
      },
    },
  ];
};

/** So many people set out at once. Gives back what ends it. */
export function populate(stage: DisplayObject, people: number): () => void {
  settle();
  const view = stage.addChild(new InsideView());
  const walks = BlinkMoveManager.instance;
  // getPer is replaced on the shared instance, so the order matters: it gives -1 while the loop
  // below calls triggerTime, and 2 to whoever asks later.
  walks.getPer = () => -1;
  for (let i = 0; i < people; i++) view.triggerTime();
  walks.getPer = () => 2;
  return () => {
    // The walks belong to the shared manager and not to this view, so they are stopped on their
    // own, before the view goes.
    walks.stopAllEff();
    view.removeFromParent();
  };
}

export const moving = (stage: DisplayObject): Motion[] => {
  return [
    {
      name: `${RESIDENTS} people on the streets`,
      warmUp: 3,
      ours: () => populate(stage, RESIDENTS),
      byHand: () => {
        const city = byHand(stage);
        const people = Array.from({ length: RESIDENTS }, (_, i) => {
          const person = Object.assign(document.createElement('div'), { className: 'd resident' });
          person.innerHTML = '<div class="d label">诸葛亮</div><div class="d"></div>';
          Object.assign((person.lastChild as HTMLElement).style, { width: '85px', height: '85px', background: `url(resource/pictures/townsfolk/resident${1 + (i % 11)}.svg)` });
          person.style.willChange = 'transform';
          city.append(person);
          return person;
        });
        let frame = requestAnimationFrame(function tick(now): void {
          people.forEach((person, i) => {
            // Across, 90 pixels at 50 milliseconds each take 4.5 seconds, and down, 45 pixels at
            // 100 milliseconds take the same, so both jump back together and the path stays a
            // straight slope.
            person.style.transform = `translate(${100 + (i % 8) * 100 + ((now / 50) % 90)}px,${100 + i * 10 + ((now / 100) % 45)}px)`;
            // Eight pictures of 85 pixels lie side by side and change every 250 milliseconds: at
            // 1000 it is the fifth, at -340px.
            (person.lastChild as HTMLElement).style.backgroundPosition = `${-85 * (Math.floor(now / 250) % 8)}px 0`;
          });
          frame = requestAnimationFrame(tick);
        });
        return () => {
          cancelAnimationFrame(frame);
          city.remove();
        };
      },
    },
  ];
};
