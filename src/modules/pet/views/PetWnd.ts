import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import { WndUtils } from '../../../core/WndUtils';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import type { TouchPoint } from '../../../platform/display/events';
import { sentence } from '../../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { GeneralEventType } from '../../general/GeneralEventType';
import { HelpDataCache } from '../../help/HelpDataCache';
import { HelpUtils } from '../../help/HelpUtils';
import { PetDataCache } from '../PetDataCache';
import { PetEventType } from '../PetEventType';
import { PetWinType } from '../PetWinType';
import { PetPositionItem } from './PetPositionItem';
import type { PetTipView } from './PetTipView';

/** The feet of the beast of each position: the front army stands nearest, the rear army far off and small. */
const RANKS = [{ y: 538, left: 176, apart: 230, size: 1 }, { y: 394, left: 206, apart: 204, size: 0.84 }, { y: 272, left: 236, apart: 178, size: 0.7 }];
const GUIDE = 6;
const TIP_GAP = 96;

/** The meadow on which the beasts of the city's generals graze. They turn to whoever comes. */
export class PetWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c scene';
  protected override _isFullScreen = true;
  declare cav: DisplayObject;
  declare _petView: PetTipView;
  declare lblNone: Label;
  declare _btnFirst: ToggleButton;
  declare _btnSecond: ToggleButton;
  declare _btnHelp: Button;
  declare _btnPetPot: Button;
  declare btnClose: Button;
  private items!: PetPositionItem[];
  private hasIntroduced = false;

  protected override initView(): void {
    super.initView();
    this.items = Array.from({ length: 12 }, (_, pos) => {
      const { y, left, apart, size } = RANKS[pos >> 2];
      // Each rank begins a place further on, so that few of them do not stand in a row.
      const column = (pos + (pos >> 2)) & 3;
      return new PetPositionItem(left + column * apart, y, size);
    });
    for (const item of this.items.toReversed()) this.cav.addChild(item);
    this._btnFirst.on('tap', () => this.showPets(0));
    this._btnSecond.on('tap', () => this.showPets(1));
    this._btnHelp.on('tap', () => HelpUtils.open(HelpDataCache.HELP_PET));
    this._btnPetPot.on('tap', () => this.openPot());
    this.btnClose.on('tap', () => this.close());
    for (const sign of ['hover', 'begin'] as const) this.on(sign, ({ stageX }: TouchPoint) => this.items.forEach((item) => item.lookTo(stageX)));
    this.listen(PetEventType.OPEN_PET_VIEW, this.showTip);
    this.listen(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW, () => {
      for (const item of this.items) item.describe();
      this.refreshTip();
    });
    whenStocksChange(this, this.refreshTip);
  }

  protected override updateWindow(): void {
    if (!this.showPets(0)) this.openPot();
    if (UserInfoModel.nLogCount >= 3 || this.hasIntroduced) return;
    this.hasIntroduced = true;
    CongratulationIntroWnd.show(GUIDE, sentence('Dlg_Pet_addIntro'));
  }

  /** Every general has a first and a second beast. Whether one is to be seen. */
  private showPets(index: number): boolean {
    this._btnFirst.selected = index === 0;
    this._btnSecond.selected = index === 1;
    this._petView.visible = false;
    const generals = GeneralArrModel.getCurrentCityActionGens();
    const isGrazing = this.items.map((item, pos) => item.update(generals.find(({ nPos }) => nPos === pos), index, pos)).includes(true);
    this.lblNone.visible = !isGrazing;
    return isGrazing;
  }

  private openPot(): void {
    WndUtils.openByEvent(PetEventType.OPEN_PET, PetWinType.Pet_Pot_Wnd);
  }

  private refreshTip(): void {
    if (this._petView.visible) this._petView.refreshView();
  }

  /** Beside the beast, on the side where there is room. */
  private showTip(): void {
    const { currentPetX, currentPetY } = PetDataCache.instance;
    const tip = this._petView;
    tip.x = currentPetX < this.cav.width / 2 ? currentPetX + TIP_GAP : currentPetX - TIP_GAP - tip.width;
    tip.y = Math.max(24, Math.min(currentPetY - 200, StageManager.instance.gameViewSize[1] - tip.height - 24));
    tip.visible = true;
    tip.refreshView();
  }
}
