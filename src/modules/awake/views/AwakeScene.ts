import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel } from '../../../models/PracticeModel';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { AdjutantEventType } from '../../adjutant/AdjutantEventType';
import { GeneralEventType } from '../../general/GeneralEventType';
import { GeneralWinType } from '../../general/GeneralWinType';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { OperatorWinType } from '../../operator/OperatorWinType';
import { PracticeEventType } from '../../practice/PracticeEventType';
import { PracticeWinType } from '../../practice/PracticeWinType';
import { AwakeEventType } from '../AwakeEventType';
import type { AwakeAdjutantView } from './AwakeAdjutantView';
import type { AwakeEquipView } from './AwakeEquipView';
import type { AwakeGenView } from './AwakeGenView';
import type { AwakeHeadView } from './AwakeHeadView';
import type { AwakeHorseView } from './AwakeHorseView';
import type { AwakeInfoView } from './AwakeInfoView';
import type { AwakeLevelView } from './AwakeLevelView';
import type { AwakeSuccessView } from './AwakeSuccessView';

/** The generals of the city awaken, and rise by stars. */
export class AwakeScene extends Scene<{ gen?: GeneralData } | undefined> {
  declare btnClose: Button;
  declare btnBack: Button;
  declare btnPractice: Button;
  declare btnMain: ToggleButton;
  declare btnSecond: ToggleButton;
  declare headView: AwakeHeadView;
  declare awakeGenView: AwakeGenView;
  declare levelView: AwakeLevelView;
  declare infoView: AwakeInfoView;
  declare equipView: AwakeEquipView;
  declare horseView: AwakeHorseView;
  declare adjutantView: AwakeAdjutantView;
  declare successView: AwakeSuccessView;
  private genId = 0;
  private fromGenScene = false;

  protected override initView(): void {
    this.btnMain.on('tap', () => this.list(false));
    this.btnSecond.on('tap', () => this.list(true));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.btnBack.on('tap', () => {
      if (this.fromGenScene) WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.General_Scene);
      else WndUtils.openByEvent(OperatorEventType.OPEN_OPERATOR, OperatorWinType.ZhengTing_WNd);
    });
    this.btnPractice.on('tap', () => WndUtils.openByEvent(PracticeEventType.OPEN_PRACTICE, PracticeWinType.Practice_Scene, { gen: this.gen }));

    this.listen(AwakeEventType.MSG_SELECT_GEN, this.switchGen);
    this.listen(AwakeEventType.NET_COMM_GENERAL_AWAKE_REPLAY, ({ isAwake, nGenId }) => {
      this.switchGen(GeneralArrModel.getGeneralById(nGenId));
      this.awakeGenView.displaySuccess();
      this.successView.display(isAwake);
    });
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, this.refreshGen);
    whenStocksChange(this, () => this.awakeGenView.displayStyle());
    this.listen(GeneralEventType.NET_COMM_GENERAL_UPGRADE_STAR_REPLAY, () => this.awakeGenView.upgradeStarReplay());
    this.listen(AdjutantEventType.REFRESH_ADJUTANT, () => this.gen && this.adjutantView.display(this.gen));
  }

  protected override updateWindow(data: { gen?: GeneralData } | undefined): void {
    this.fromGenScene = !!data?.gen;
    this.list((data?.gen?.nPos ?? 0) < 0, data?.gen);
  }

  protected override comeBack(): void {
    this.list(this.btnSecond.selected, this.gen);
  }

  private get gen(): GeneralData | undefined {
    return GeneralArrModel.getGeneralById(this.genId);
  }

  /** Those at their posts, or those who rest, and one of them: the first, unless another is wanted. */
  private list(atRest: boolean, general?: GeneralData): void {
    const model = PracticeModel.instance;
    const generals = atRest ? model.getSecondGenDataArr() : model.getMainGenDataArr();
    this.headView.setData(generals);
    this.btnMain.selected = !atRest;
    this.btnSecond.selected = atRest;
    this.switchGen(general ?? generals[0]);
  }

  private switchGen(general: GeneralData | undefined): void {
    this.successView.visible = false;
    this.genId = general?.nId ?? 0;
    if (!general) return;
    this.headView.switchGen(general);
    this.levelView.display(general);
    this.adjutantView.display(general);
    this.refreshGen();
  }

  private refreshGen(): void {
    this.successView.visible = false;
    const { gen } = this;
    if (!gen) return;
    this.awakeGenView.display(gen);
    this.infoView.display(gen);
    this.equipView.display(gen);
    this.horseView.display(gen);
  }
}
