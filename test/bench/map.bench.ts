/*
 * Measures MapLayer twice: the time to redraw the whole map for a new reply, and the frames kept
 * up while it is dragged with 20 marches on it. The replies come from views, which makes up two
 * sets of cells by arithmetic, so every run sees the same country. Each measurement has a
 * counterpart from byHand, which lays out the same cells as plain pictures.
 */
import { Data_ArmyEvents } from '../../src/models/Data_ArmyEvents';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { CellDictModel } from '../../src/modules/worldmap/CellDictModel';
import type { CellRecord } from '../../src/modules/worldmap/cells';
import { rhombusToTopleft } from '../../src/modules/worldmap/projection';
import { MapLayer } from '../../src/modules/worldmap/views/MapLayer';
import { TouchPoint } from '../../src/platform/display/events';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import type { Bench, Motion } from './bench';

const MARCHES = 20;
const grounds = ['land', 'lake', 'hill', 'tree', 'sand'];

/** Two neighbouring views of the same country: every cell changes from one to the other. */
function views(): CellRecord[][] {
  // The cells in dictCell are offsets from the centre, so the centre is set to 300, 300 and the
  // same 300 is added to each cell below.
  UserInfoModel.nXCenter = UserInfoModel.nYCenter = 300;
  return [0, 1].map((shift) =>
    Object.values(CellDictModel.dictCell).map((cell) => {
      const [x, y] = [cell!.x + 300, cell!.y + 300];
      // Gives 0 to 59, and less than 4 makes a city. At 300, 300 the sum is 96000, so the first
      // view has luck 0 and a city; with the shift it is 96621, so the second has 21 and plain
      // ground of type 2.
      const luck = Math.abs((x + shift) * 7 + (y + shift) * 13 + (x + shift) * (y + shift)) % 60;
      return {
        xPos: x, yPos: y, nType: 1 + (luck % 5), bIsCity: Number(luck < 4), nPicIndex: luck % 14, strCityName: `城${luck}`, strOwnerName: '', nSatrapLevel: luck * 100,
        nMark: 0, strUnionName: '', nUnionId: -1, nUnionRelation: luck, nState: 0, nNPCLv: 0, nFacade: 0, nCityGrade: 0,
      };
    }),
  );
}

/** The same cells without the client's map: a ground for each, and a town with its name on some. */
function byHand(stage: DisplayObject): { veil: HTMLElement; draw: (cells: CellRecord[]) => void } {
  const veil = document.createElement('div');
  veil.className = 'd map-veil map-names';
  veil.style.willChange = 'transform';
  const ground = Object.values(CellDictModel.dictCell).map((cell) => {
    const place = rhombusToTopleft(cell!.x, cell!.y);
    const picture = Object.assign(document.createElement('img'), { className: 'd pic' });
    Object.assign(picture.style, { left: `${place.x}px`, top: `${place.y - 64}px` });
    veil.append(picture);
    return { picture, place };
  });
  // The ground pictures stay from one draw to the next and only change their source, while towns
  // and names are removed and made anew, as their number differs between views.
  let towns: HTMLElement[] = [];
  stage.element.append(veil);
  return {
    veil,
    draw: (cells) => {
      for (const town of towns) town.remove();
      towns = [];
      cells.forEach(({ nType, nPicIndex, bIsCity, strCityName }, i) => {
        // The index joins a cell with its picture. This holds because views and byHand both go
        // through dictCell in the same order.
        const { picture, place } = ground[i];
        picture.src = bIsCity ? 'resource/pictures/terrain/map_background.svg' : `resource/pictures/terrain/map_${grounds[nType - 1]}${nPicIndex % 5}.svg`;
        if (!bIsCity) return;
        const town = Object.assign(document.createElement('img'), { className: 'd pic', src: 'resource/pictures/cities/map_city1.svg' });
        const name = Object.assign(document.createElement('div'), { className: 'd label', textContent: strCityName });
        for (const part of [town, name]) Object.assign(part.style, { left: `${place.x}px`, top: `${place.y + 36}px` });
        towns.push(town, name);
      });
      // Towns are collected and appended together at the end, so they come after all ground
      // pictures and lie over them.
      veil.append(...towns);
    },
  };
}

export default (stage: DisplayObject): Bench[] => {
  // The map and its counterpart are made once with the list and kept for all rounds, so what is
  // timed is a redraw and not the first building.
  const map = stage.addChild(new MapLayer());
  map.fit();
  const hand = byHand(stage);
  const [a, b] = views();
  let n = 0;
  return [
    {
      name: 'the whole map after a reply (ms)',
      limit: 1.5,
      ours: () => {
        map.forgetMap();
        // Only this side advances n, and the other then reads the new value. In the first round
        // this one draws b and the other a, in the next the reverse, so each gets a different view
        // from its last.
        map.updateMap({ arrayCell: n++ % 2 ? a : b });
        void map.element.offsetHeight;
      },
      byHand: () => {
        hand.draw(n % 2 ? a : b);
        void hand.veil.offsetHeight;
      },
    },
  ];
};

export const moving = (stage: DisplayObject): Motion[] => {
  const map = stage.addChild(new MapLayer());
  map.fit();
  const [cells] = views();
  const start = (): void => {
    // The list of events is shared by the whole client, so it is emptied first and just the
    // marches added below remain.
    UserInfoModel.arrTimerEvents = [];
    for (let i = 0; i < MARCHES; i++) {
      // A city's id packs two coordinates into one number, the second in the lower 12 bits, and so
      // must stay below 4096. March 3 goes from 297, 299 to 305, 303.
      const [source, target] = [(300 - (i % 5)) * 4096 + 296 + i, (302 + (i % 7)) * 4096 + 306 - i];
      Data_ArmyEvents.instance.updteEvent({
        nDBId: i, nType: 1, nStatus: 0, nSide: 0, nSrcCityId: source, strSrcCityName: '', nTarCityId: target, strTarCityName: '', strEnemyName: '',
        nBackTime: 200, nDelay: 150, nSoldierType: 1 + i,
      });
    }
    map.updateMap({ arrayCell: cells });
  };
  /** Moves something to and fro with every frame. */
  const drag = (move: (x: number, y: number) => void): (() => void) => {
    let frame = requestAnimationFrame(function tick(now): void {
      // The pull reaches 200 pixels to either side and 100 up and down, and both ways get the same
      // path from it.
      move(Math.sin(now / 400) * 200, Math.cos(now / 300) * 100);
      frame = requestAnimationFrame(tick);
    });
    return () => cancelAnimationFrame(frame);
  };
  return [
    {
      name: `the map dragged, with ${MARCHES} marches`,
      // The pictures of so many kinds of armies come first, which takes the slowed processor seconds.
      warmUp: 8,
      ours: () => {
        start();
        const veil = map.children[0];
        // The touch has to begin before it can move, and the moves keep its id 1 and count from
        // the same point, 500, 300.
        veil.dispatch(new TouchPoint('begin', 500, 300, 1));
        const end = drag((x, y) => veil.dispatch(new TouchPoint('move', 500 + x, 300 + y, 1)));
        return () => {
          end();
          map.removeFromParent();
        };
      },
      byHand: () => {
        const { veil, draw } = byHand(stage);
        draw(cells);
        const armies = Array.from({ length: MARCHES }, (_, i) => {
          const army = Object.assign(document.createElement('div'), { className: 'd' });
          Object.assign(army.style, { width: '96px', height: '80px', willChange: 'transform', background: `url(resource/pictures/marches/map_ctrl_army${i + 1}_3.svg)` });
          // The armies are children of the veil, so they travel with it when it is moved, and the
          // transform given to them below comes on top of that.
          veil.append(army);
          return army;
        });
        const end = drag((x, y) => {
          veil.style.transform = `translate(${x}px,${y}px)`;
          armies.forEach((army, i) => (army.style.transform = `translate(${i * 45 + x / 5}px,${200 + i * 10}px)`));
        });
        return () => {
          // The frames stop first, so nothing moves the veil once it is gone.
          end();
          veil.remove();
        };
      },
    },
  ];
};
