import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { generalName } from '../../../rules/names';
import type { ComboBox } from '../../../ui/controls/ComboBox';
import { TownNpc } from './TownNpc';
import type { TownView4 } from './TownView4';

const portrait = (number: number): string => `general_general_${number}_1`;

/** Three capitals: their name is that of a battle, and who stands there is a general by his type or has a name by its key. */
const CAPITALS: readonly { battle: number; ground: string; people: readonly (readonly [img: string, name: number | string, id: number])[] }[] = [
  { battle: 1, ground: 'king_court4', people: [[portrait(1), 222, 1], [portrait(20), 247, 2], [portrait(5), 243, 3], [portrait(11), 250, 4], ['town_smith', 'Equitment_Master_9', 5]] },
  {
    battle: 6, ground: 'king_court2',
    people: [
      [portrait(21), 246, 6], [portrait(1), 232, 7], [portrait(11), 211, 8], ['town_stranger', 'Entrance1', 9],
      [portrait(6), 'sprite_search_title', 10], ['town_jeweller', 'sceneEntrance_11', 17],
    ],
  },
  {
    battle: 15, ground: 'king_court3',
    people: [
      [portrait(28), 244, 11], [portrait(9), 'SceneCtrl_wangyun', 12], [portrait(6), 210, 13], ['town_scholar', 'sceneEntrance_8', 14],
      ['town_tamer', 'sceneEntrance_9', 15], [portrait(17), 'sceneEntrance_1', 16],
    ],
  },
];
const TEMPLE = CAPITALS.length;
const PITCH = 150;

/** The people of the three capitals, and behind them the temple. */
export class TownScene extends Scene<{ selectIndex?: number } | undefined> {
  declare bgImg: Backdrop;
  declare people: Group;
  declare capital: Group;
  declare temple: TownView4;
  declare _combo: ComboBox;
  declare btnClose: Button;

  protected override initView(): void {
    this._combo.dataProvider = [...CAPITALS.map(({ battle }) => ({ label: Ini_Rules.ruleTaskForceDict[battle]?.strName ?? '' })), { label: sentence('SceneCtrl_scene4') }];
    this._combo.on('change', () => this.turnTo(this._combo.selectedIndex));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
  }

  protected override updateWindow(data?: { selectIndex?: number }): void {
    this.turnTo(data?.selectIndex ?? 0);
  }

  protected override comeBack(): void {
    this.turnTo(this._combo.selectedIndex);
  }

  private turnTo(page: number): void {
    this._combo.selectedIndex = page;
    this._combo.visible = page !== TEMPLE;
    this.capital.included = page !== TEMPLE;
    this.temple.included = page === TEMPLE;
    if (page === TEMPLE) return this.temple.turnTo(0);
    const { ground, people } = CAPITALS[page];
    this.bgImg.source = ground;
    this.people.removeChildren();
    people.forEach(([img, name, id], i) => {
      const npc = this.people.addChild(new TownNpc());
      npc.create();
      npc.x = 500 + PITCH * (i - people.length / 2);
      npc.setData({ img, name: typeof name === 'number' ? generalName(name) : sentence(name), id });
    });
  }
}
