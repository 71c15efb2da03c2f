import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { PracticeModel } from '../../../models/PracticeModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button, ToggleButton } from '../../../platform/controls/Button';
import { hand } from '../../../platform/hand';
import { AwakeEventType } from '../../awake/AwakeEventType';
import { AwakeWinType } from '../../awake/AwakeWinType';
import { GeneralEventType } from '../../general/GeneralEventType';
import { GeneralWinType } from '../../general/GeneralWinType';
import { WorldmapEventType } from '../../worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../worldmap/WorldmapWinType';
import { PracticeEventType } from '../PracticeEventType';
import { learnSkill } from '../talents';
import type { PracticeHeadView } from './PracticeHeadView';
import type { PracticeInfoView } from './PracticeInfoView';
import type { PracticeLevelView } from './PracticeLevelView';
import type { PracticeStatusView } from './PracticeStatusView';

/** The training ground: the generals of the city rise through the realms. */
export class PracticeScene extends Scene<{ gen?: GeneralData } | undefined> {
  declare btnClose: Button;
  declare btnBack: Button;
  declare btnAwake: Button;
  declare btnMain: ToggleButton;
  declare btnSecond: ToggleButton;
  declare headView: PracticeHeadView;
  declare statusView: PracticeStatusView;
  declare levelView: PracticeLevelView;
  declare infoView: PracticeInfoView;
  private gen?: GeneralData;
  private fromGenScene = false;

  protected override initView(): void {
    this.btnMain.on('tap', () => this.list(false, PracticeModel.instance.getMainGenDataArr()[0]));
    this.btnSecond.on('tap', () => this.list(true, PracticeModel.instance.getSecondGenDataArr()[0]));
    this.btnClose.on('tap', () => WndOpenUtils.showLastScene());
    this.btnBack.on('tap', () => {
      if (this.fromGenScene) WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.General_Scene);
      else WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_SCENE);
    });
    this.btnAwake.on('tap', () => WndUtils.openByEvent(AwakeEventType.OPEN_AWAKE, AwakeWinType.Awake_Scene, { gen: this.gen }));

    this.listen(PracticeEventType.NET_COMM_PRACTICE_SKILL_TIEUP_REQUEST, learnSkill);
    this.listen(GeneralEventType.REFRESH_GENERAL_SKILL_VIEW, () => this.switchGen(this.gen));
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, () => this.gen && this.infoView.display(this.gen));
    this.listen(PracticeEventType.MSG_SELECT_GEN, this.switchGen);
    this.listen(GeneralEventType.NET_COMM_WINEBAREMPLOY_REPLAY, () => this.gen || this.updateWindow(undefined));
    this.listen(PracticeEventType.MSG_REFRESH_DISPLAY, ({ nGenId }) => {
      const general = GeneralArrModel.getGeneralById(nGenId);
      if (general && isHere(general)) this.list(general.nPos < 0, general);
    });
    this.listen(PracticeEventType.MSG_CUITI_SUCCESS_DISPLAY, ({ nGenId, isAwake }) => {
      if (this.gen?.nId !== nGenId) return;
      this.statusView.cuitySuccess(this.gen, isAwake);
      this.infoView.display(this.gen);
      this.infoView.startShine();
    });
  }

  /** Each city has its own ground, which may be empty. */
  protected override updateWindow(data: { gen?: GeneralData } | undefined): void {
    this.fromGenScene = !!data?.gen;
    const model = PracticeModel.instance;
    const general = data?.gen && isHere(data.gen) ? data.gen : (model.getMainGenDataArr()[0] ?? model.getSecondGenDataArr()[0]);
    this.list((general?.nPos ?? 0) < 0, general);
  }

  protected override comeBack(): void {
    const general = GeneralArrModel.getGeneralById(this.gen?.nId ?? 0);
    if (general) this.list(general.nPos < 0, general);
  }

  private list(atRest: boolean, general: GeneralData | undefined): void {
    const model = PracticeModel.instance;
    this.headView.setData(atRest ? model.getSecondGenDataArr() : model.getMainGenDataArr());
    this.btnMain.selected = !atRest;
    this.btnSecond.selected = atRest;
    this.switchGen(general);
  }

  private switchGen(general: GeneralData | undefined): void {
    // Whose step has just ended comes by himself, and takes the place of the one who was to be paid for.
    if (general?.nId !== this.gen?.nId) hand.lose(this.element, true);
    this.gen = general?.practiceData && general;
    this.headView.switchGen(general);
    this.statusView.display(this.gen);
    this.element.classList.toggle('storm', this.statusView.isStormy);
    this.infoView.visible = this.levelView.visible = !!this.gen;
    if (!this.gen) return;
    this.levelView.display(this.gen);
    this.infoView.display(this.gen);
  }
}

const isHere = ({ nCity }: GeneralData): boolean => nCity === UserInfoModel.objCity.nId;
