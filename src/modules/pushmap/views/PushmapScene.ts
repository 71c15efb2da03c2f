import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { muster } from '../../worldmap/muster';
import { PushmapDataCache } from '../PushmapDataCache';
import { PushmapEventType } from '../PushmapEventType';
import { PushmapWinType } from '../PushmapWinType';
import { difficultyName, stageName } from '../stages';

/** The harder, the darker it gets over the land. */
const DIFFICULTIES = [['defaultsy_71', 0], ['defaultsy_2', 0.2], ['defaulth5_54', 0.4], ['defaultsy_33', 0.6]] as const;
const PER_PAGE = 9;
const GUIDE = 8;

/** A stage on its map. One that is not open yet lies in the clouds. */
export class PushNpcItem extends Component {
  declare _label1: Label;
  declare _img: Picture;
  declare flag: Picture;
  declare lblStage: Label;
  private level = 0;

  protected override childrenCreated(): void {
    for (const part of [this._img, this._label1]) part.on('tap', this.attack, this);
  }

  display(level: number): void {
    const { nMaxLevel } = PushmapDataCache.instance;
    const isOpen = level <= nMaxLevel;
    this.level = level;
    this._label1.text = stageName(level).replace(/^\d+\./, '');
    this._img.source = isOpen ? `pushMap_${level}` : 'pushMap_unKown';
    this.flag.source = isOpen ? 'levels_flag' : 'levels_flag_0';
    this.lblStage.text = level;
    this._img.touchEnabled = this._label1.touchEnabled = isOpen;
    this.element.classList.toggle('closed', !isOpen);
    this.element.classList.toggle('newest', level === nMaxLevel);
  }

  private attack(): void {
    muster('NET_COMM_PUSHMAP_BEGIN', { difficul: PushmapDataCache.instance.nDifficulty, level: this.level });
  }
}

/** A map of nine stages. */
abstract class StagePage extends Component {
  declare _difficulView: Group;
  protected abstract readonly first: number;

  display(): void {
    for (let i = 0; i < PER_PAGE; i++) this.partNamed<PushNpcItem>(`_npc${this.first + i}`).display(this.first + i);
  }
}
export class PushmapView1 extends StagePage {
  protected readonly first = 1;
}
export class PushmapView2 extends StagePage {
  protected readonly first = 10;
}

/** The stages of the campaign on two maps. */
export class PushmapScene extends Scene {
  declare _tb: TabBar;
  declare _txtDifficul: Label;
  declare _view1: PushmapView1;
  declare _view2: PushmapView2;
  declare btnLeft: Button;
  declare btnRight: Button;
  declare index1: Group;
  declare index2: Group;
  declare btnClose: Button;
  private introduced = false;

  protected override initView(): void {
    this._tb.dataProvider = DIFFICULTIES.map((_, i) => difficultyName(i + 1));
    this._tb.on('change', () => this.choose(this._tb.selectedIndex + 1));
    this.btnLeft.on('tap', () => this.turn(1));
    this.btnRight.on('tap', () => this.turn(2));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.listen(PushmapEventType.NET_COMM_PUSH_MAP_REPLAY, this.showStages);
    this.listen(PushmapEventType.NET_COMM_PUSHMAP_BEGIN_REPLAY, ({ nLv }) =>
      WndUtils.openByEvent(PushmapEventType.OPEN_PUSHMAP, PushmapWinType.Pushmap_FieldScene, { level: nLv }));
  }

  protected override updateWindow(): void {
    this.turn(1);
    this.choose(1);
    ask('NET_COMM_PUSH_MAP');
    if (UserInfoModel.nLogCount < 3 && !this.introduced) {
      this.introduced = true;
      CongratulationIntroWnd.show(GUIDE, sentence('Dlg_PushMap_addIntro'));
    }
  }

  protected override comeBack(): void {
    ask('NET_COMM_PUSH_MAP');
  }

  private turn(page: 1 | 2): void {
    this._view1.visible = this.index1.visible = this.btnRight.visible = page === 1;
    this._view2.visible = this.index2.visible = this.btnLeft.visible = page === 2;
    this.showStages();
  }

  private showStages(): void {
    for (const page of [this._view1, this._view2]) if (page.visible) page.display();
  }

  private choose(difficulty: number): void {
    const [style, dusk] = DIFFICULTIES[difficulty - 1];
    PushmapDataCache.instance.nDifficulty = difficulty;
    this._tb.selectedIndex = difficulty - 1;
    this._txtDifficul.text = difficultyName(difficulty);
    this._txtDifficul.style = style;
    this._view1._difficulView.alpha = this._view2._difficulView.alpha = dusk;
  }
}
