import { TimerManager } from '../../core/TimerManager';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { WingEquipData } from '../../models/WingEquipData';
import { WingEquipDictModel } from '../../models/WingEquipDictModel';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { WingRule } from '../../rules/records';
import { LinesTip, type TipLine } from './LinesTip';
import { qualityOf } from './quality';

const PEARL = 9;
const STATS = [
  ['nForce', 'fForceAdd', 'Widget_HorseTip_3', 'lblForce'],
  ['nWit', 'fWitAdd', 'Widget_HorseTip_3_1', 'lblWit'],
  ['nPower', 'fPowerAdd', 'Widget_HorseTip_3_2', 'lblPower'],
  ['nCommand', 'fCommAdd', 'Widget_HorseTip_3_3', 'lblCommand'],
  ['nSpeed', 'fSpeedAdd', 'Widget_HorseTip_3_6', 'lblQuick'],
] as const;

/** What a wing gives at its level, and how it grows, by the parts that show it. */
export const wingLines = ({ nLevel }: WingEquipData, rule: WingRule): { part: string; text: string; growth: number }[] =>
  STATS.map(([base, grows, caption, part]) => {
    const growth = Math.floor(rule[grows]);
    return { part, text: sentence(caption, Math.floor(rule[base]) + growth * (nLevel - 1)).trim(), growth };
  });

/** A wing of a general. While it is being upgraded, the time that is left runs down. */
export class WingTip extends LinesTip<{ equipId: number }> {
  constructor() {
    super();
    this.on('removed', () => TimerManager.instance.clearTimer(this.onUpLevelTimerChanged, this));
  }

  refresh(): void {
    const wing = WingEquipDictModel.dictWing[this._data.equipId];
    const rule = wing && Ini_Rules.ruleWingConditionDic[wing.nType];
    const item = wing && Ini_Rules.rulePropDict[wing.nType];
    if (!rule || !item) return;
    const wearer = GeneralArrModel.getGeneralById(wing.nTieGen);
    const upgrading = wing.nDelay > 0;
    this.fill(
      {
        name: sentence('Widget_HorseTip_4', item.strName, wing.nLevel),
        picture: `prop_${item.nPic}`,
        quality: qualityOf(Ini_Rules.ruleWingConditionDic, rule, ({ nMoney }) => nMoney),
        lines: [{ part: 'labBindGen', text: sentence('Widget_EquipInterfaceItem_wing_5') + (wearer?.strName ?? sentence('command_36')) }],
      },
      [
        { part: 'txtProp', text: sentence('Widget_HorseTip_2'), ink: 'cap', prose: true },
        ...wingLines(wing, rule).map(({ growth, ...line }) => ({ ...line, more: sentence('Widget_HorseTip_3_5') + growth })),
      ],
      [
        ...(upgrading ? [{ part: 'labTrainTime', text: sentence('CommandingRoomUI_lblTip') + TimeUtils.getLen(wing.nDelay), ink: 'warn' }] : []),
        { part: 'txt', text: sentence('Widget_HorseTip_5', item.strIntro), prose: true },
      ],
      wearer ? this.upgrade(wing, rule) : [],
    );
    if (upgrading) TimerManager.instance.doOnce(1000, this.onUpLevelTimerChanged, this);
  }

  private onUpLevelTimerChanged(): void {
    if (this.stage) this.refresh();
  }

  private upgrade(wing: WingEquipData, { nTopLV }: WingRule): TipLine[] {
    const cost = wing.outputMaterialsForUpgrade();
    if (wing.nLevel >= nTopLV || !cost) return [{ part: 'upgradeTxt', text: sentence('Widget_EquipInterfaceItem_wing_27'), ink: 'good', prose: true }];
    return [
      { part: 'upgradeTxt', text: `${sentence('Widget_BuiltCondition_fillAndCheck_1')}：`, ink: 'cap', prose: true },
      { part: 'upgradeTxt', text: sentence('Widget_ArmyCondiction_lblTip3') + cost.nWood, met: cost.nWood <= Math.floor(UserInfoModel.objCity.nWood) },
      { part: 'upgradeTxt', text: sentence('Widget_Unique_9') + cost.nPropNum, met: cost.nPropNum <= PropDictModel.bHavePorpNumByType(PEARL) },
      { part: 'upgradeTxt', text: sentence('Widget_ArmyCondiction_lblTip8'), more: TimeUtils.getLen(cost.nTime) },
    ];
  }
}
