import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import type { Handed, WinType } from '../../../core/UIParam';
import { WndUtils } from '../../../core/WndUtils';
import type { GeneralData } from '../../../models/GeneralData';
import { GeneralStarUtils } from '../../../models/GeneralStarUtils';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import type { StarList } from '../../../ui/controls/stars';
import type { StrengthStar } from '../../../ui/controls/StrengthStar';
import type { Champion } from '../../../ui/formation/Champion';
import type { GeneralEquipItem, GeneralGhostEquipItem, GeneralHorseItem } from '../../../ui/gear';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { AwakeEventType } from '../../awake/AwakeEventType';
import { AwakeWinType } from '../../awake/AwakeWinType';
import { PracticeEventType } from '../../practice/PracticeEventType';
import { PracticeWinType } from '../../practice/PracticeWinType';
import { VeinEventType } from '../../vein/VeinEventType';
import { VeinWinType } from '../../vein/VeinWinType';
import { advance, ascensionOf, changeSides, dismiss, dismissFromPost, fly, flyToHeaven, train } from '../actions';
import { currentGeneral } from '../currentGeneral';
import { GeneralEventType } from '../GeneralEventType';
import { GeneralWinType } from '../GeneralWinType';
import { levelCostOf } from '../levelUp';
import { nameWithLevel } from '../nameWithLevel';
import type { GeneralPractice } from './GeneralPractice';
import type { WantedItem } from './WantedItem';

const colon = (key: string): string => `${sentence(key)}：`;

/** One general: his strengths, his gear, his soldiers, and all that can be done with him. */
export class GeneralWnd extends NormalWnd {
  declare _weapon: GeneralEquipItem;
  declare _book: GeneralEquipItem;
  declare _grocery: GeneralEquipItem;
  declare _armor: GeneralEquipItem;
  declare _shoes: GeneralEquipItem;
  declare _wing: GeneralGhostEquipItem;
  declare _horse: GeneralHorseItem;
  declare champion: Champion;
  declare lblArm: Label;
  declare btnRest: Button;
  declare btnDismiss: Button;
  declare head: HeadImage;
  declare lblName: Label;
  declare btnName: Button;
  declare strengths: StrengthStar;
  declare lblStarTip: Label;
  declare stars: StarList;
  declare lblSoulTip: Label;
  declare lblSoul: Label;
  declare lblCostTip: Label;
  declare lblCost: Label;
  declare btnStar: Button;
  declare needs: Group;
  declare lblTime: Label;
  declare lblGold: Label;
  declare lblPropTip: Label;
  declare lblProp: WantedItem;
  declare lblProp2: WantedItem;
  declare waiting: Group;
  declare lblUpTip: Label;
  declare lblRest: Label;
  declare lblNote: Label;
  declare lblExp: Label;
  declare exp: ProgressBar;
  declare btnLevel: Button;
  declare btnFly: Button;
  declare btnSky: Button;
  declare btnSkill: Button;
  declare btnVein: Button;
  declare btnTitle: Button;
  declare btnAdjutant: Button;
  declare practice: GeneralPractice;
  declare btnAwake: Button;
  declare btnMatch: Button;

  protected override initView(): void {
    super.initView();
    this.lblStarTip.text = colon('GenStarUpgrade_StarLv');
    this.lblSoulTip.text = colon('GenStarUpgrade_GenSoul');
    this.lblCostTip.text = colon('GenStarUpgrade_UpStarCost');
    this.lblUpTip.text = colon('Union_Science_lblTip5');
    this.does(this.btnLevel, train);
    this.does(this.btnFly, fly);
    this.does(this.btnSky, flyToHeaven);
    this.does(this.btnStar, advance);
    this.does(this.btnRest, (general) => {
      changeSides(general);
      this.close();
    });
    this.does(this.btnDismiss, (general) => dismiss(general, () => this.close()));
    this.does(this.btnName, ({ nId: genId, strName: name }) =>
      this.open(GeneralWinType.Rename_Wnd, { kind: C.PROP_WUJIANGMINGPIAN, name, event: 'NET_COMM_GENERALRENAME', param: { genId, name: '' } }));
    this.does(this.btnSkill, () => this.open(GeneralWinType.GeneralSkill_Wnd));
    this.does(this.btnTitle, () => this.open(GeneralWinType.General_Title_Wnd));
    this.does(this.btnMatch, ({ nId: genId }) => this.open(GeneralWinType.GeneralMatch_Wnd, { genId }));
    this.does(this.btnVein, ({ nAdjutantFlag, nState }) => {
      if (nAdjutantFlag === 1) hint('CommandingRoomUI_adjutant_vein');
      else if (nState >= C.GEN_STATE_CAMPAIGN) hint('CommandingRoomUI_Vein');
      else WndUtils.openByEvent(VeinEventType.OPEN_VEIN, VeinWinType.Vein_Wnd);
    });
    this.does(this.btnAdjutant, (general) => {
      const serves = general.nAdjutantFlag === 1;
      if (general.nPos < 0 && !serves) hint('generalvice9');
      else if (general.nPos >= 0 && serves) dismissFromPost(general);
      else this.open(GeneralWinType.GeneralAdjutant_Wnd);
    });
    this.does(this.practice, (gen) => this.leaveFor(PracticeEventType.OPEN_PRACTICE, PracticeWinType.Practice_Scene, { gen }));
    this.does(this.btnAwake, (gen) => this.leaveFor(AwakeEventType.OPEN_AWAKE, AwakeWinType.Awake_Scene, { gen }));

    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, this.refreshView);
    this.listen(GeneralEventType.REFRESH_GENERAL_EQUIP, this.refreshView);
    whenStocksChange(this, this.refreshView);
    this.listen(GeneralEventType.UPDATE_GENERAL_TITLE_ITEM, this.showExperience);
    this.listen(GeneralEventType.NET_COMM_GENERAL_STANDBY_EXCHANGE_REPLAY, () => this.close());
  }

  protected override updateWindow(): void {
    this.refreshView();
    this.practice.disPlay();
  }

  /** The star is as large as the silk leaves it. */
  override adjustPosition(x?: number, y?: number): void {
    super.adjustPosition(x, y);
    this.strengths.fit();
  }

  private does(button: Button, action: (general: GeneralData) => void): void {
    button.on('tap', () => {
      const general = currentGeneral();
      if (general) action(general);
    });
  }

  private open<W extends WinType>(winType: W, ...handed: Handed<W>): void {
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, winType, ...handed);
  }

  private leaveFor<W extends WinType>(event: string, winType: W, ...handed: Handed<W>): void {
    WndUtils.openByEvent(event, winType, ...handed);
    this.close();
  }

  private refreshView(): void {
    const general = currentGeneral();
    const rule = general && Ini_Rules.ruleGeneralDict[general.nType];
    if (!rule) return;
    const { nArmType, nArmsNum } = general;
    this.champion.show(general);
    this.lblArm.text = nArmType ? `${Ini_Rules.ruleArmyDict[nArmType]?.strName}${nArmsNum}` : sentence('command_36');
    this.head.imgSource(`head_${rule.nHeadPic}`);
    this.lblName.textFlow = nameWithLevel(general.strName, general.nLevel);
    this.strengths.show(general.stats);
    this.showStars(general);
    this.showGear(general);
    this.showTraining(general);
    this.showDoors(general);
    this.showExperience();
  }

  private showStars({ nId, nType, nStar, nState, awakeLevel }: GeneralData): void {
    const need = GeneralStarUtils.getUpgradeNeedSoul(nStar);
    this.stars.updateList(nStar, awakeLevel);
    this.lblSoul.text = GeneralStarUtils.getGenSoulNum(nType);
    this.lblSoul.style = need < 0 || GeneralStarUtils.ownEnoughSoul(nId) ? 'defaultsy_28' : 'defaultsy_17';
    this.lblCost.text = need < 0 ? '--' : `${need}${sentence('GenStarUpgrade_GenSoul')}`;
    this.btnStar.enabled = need > 0 && nState < C.GEN_STATE_CAMPAIGN;
  }

  private showGear({ nState, nAdjutantFlag, nEquipWeapon, nEquipBook, nEquipGrocery, nEquipArmor, nEquipShoes, nWing, nHorse }: GeneralData): void {
    const worn = [
      [this._weapon, C.EQUIP_ATK, nEquipWeapon], [this._book, C.EQUIP_WIT, nEquipBook], [this._grocery, C.EQUIP_POW, nEquipGrocery], [this._armor, C.EQUIP_DEF, nEquipArmor],
      [this._shoes, C.EQUIP_QUICK, nEquipShoes], [this._wing, C.EQUIP_GENERAL_WING, nWing], [this._horse, 0, nHorse],
    ] as const;
    for (const [slot, kind, id] of worn) {
      slot.refreshItem(kind, nState, nAdjutantFlag === 1);
      if (id > 0) slot.addShow(id);
    }
  }

  /** What the next level takes, or how long it still lasts, or why there is none. */
  private showTraining(general: GeneralData): void {
    const { nState, nLevel, nType } = general;
    const trains = nState === C.GEN_STATE_UPGRADE;
    const isMax = nLevel >= Number(Ini_Rules.ruleGeneralDict[nType]?.nTopLv);
    const cost = nState === C.GEN_STATE_NOR && !general.strEndTime ? levelCostOf(general) : undefined;
    this.needs.visible = !!cost;
    this.waiting.visible = trains;
    this.lblNote.text = trains ? '' : isMax ? sentence('Widget_GeneralCondiction_lblTip4') : nState >= C.GEN_STATE_CAMPAIGN ? sentence('CommandingRoomUI_lblCampaign') : '';
    this.btnLevel.label = sentence(trains ? 'CommandingRoomUI_btnUp_1' : 'CommandingRoomUI_btnUp');
    this.btnLevel.visible = trains || !isMax;
    if (cost) {
      this.lblTime.text = TimeUtils.getTimeFromInt(cost.seconds);
      this.lblGold.text = cost.gold;
      this.lblGold.style = cost.gold > UserInfoModel.objCity.nGold ? 'defaultsy_33' : 'defaultsy_10';
      this.lblPropTip.visible = cost.items.length > 0;
      [this.lblProp, this.lblProp2].forEach((wanted, i) => wanted.show(cost.items[i]));
    } else for (const wanted of [this.lblProp, this.lblProp2]) wanted.show();
    everySecond(this, () => trains && this.countDown());
  }

  private countDown(): boolean {
    const general = currentGeneral();
    if (!general) return false;
    this.lblRest.text = TimeUtils.getTimeFromInt(general.nRestTime);
    this.showExperience();
    return general.nRestTime > 0;
  }

  private showExperience(): void {
    const general = currentGeneral();
    if (!general) return;
    this.lblExp.text = Math.floor(general.nExp);
    this.exp.maximum = general.nTotalExp;
    this.exp.value = general.nExp;
  }

  private showDoors(general: GeneralData): void {
    const { nPos, nState, nAdjutantFlag } = general;
    const away = nState >= C.GEN_STATE_CAMPAIGN;
    const serves = nAdjutantFlag === 1;
    const rises = ascensionOf(general);
    this.btnRest.label = sentence(nPos >= 0 ? 'generalvice3' : 'Dlg_Campaign_lblTitle1');
    this.btnAdjutant.label = sentence(nPos >= 0 && serves ? 'Generl_Main_Info_3' : 'Comm_adjutant');
    this.btnFly.visible = rises === 'fly';
    this.btnSky.visible = rises === 'sky';
    for (const button of [this.btnLevel, this.btnTitle, this.btnVein, this.btnSkill, this.btnRest]) button.enabled = !away;
    // Whoever serves another general has to leave his post first.
    for (const button of [this.btnMatch, this.btnDismiss, this.btnFly]) button.enabled = !away && !serves;
  }
}
