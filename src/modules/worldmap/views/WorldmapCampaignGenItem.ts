import { announce } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import type { GeneralData } from '../../../models/GeneralData';
import type { SkillData } from '../../../models/SkillData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { Button, CheckBox, RadioButton } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { TouchPoint } from '../../../platform/display/events';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import { GeneralDataCache } from '../../general/GeneralDataCache';
import { GeneralEventType } from '../../general/GeneralEventType';
import { GeneralWinType } from '../../general/GeneralWinType';
import { WorldmapCampaignUtils } from '../WorldmapCampaignUtils';
import { WorldmapDataCache } from '../WorldmapDataCache';
import { WorldmapEventType } from '../WorldmapEventType';

/** Campaigns on which one general goes alone. */
export const ALONE: readonly number[] = [C.CAMPAIGN_TYPE_SPY, C.CAMPAIGN_TYPE_TRANSPORT, C.CAMPAIGN_TYPE_SOLDIER];

/** A general who can go: what he is worth, whom he leads, which of his skills and beasts are ready. */
export class WorldmapCampaignGenItem extends TextRow<GeneralData> {
  declare _radio: RadioButton;
  declare _checkBox: CheckBox;
  declare _label11: Label;
  declare _label12: Label;
  declare _label13: Label;
  declare _label14: Label;
  declare btnCheck: Button;
  protected readonly texts: Texts<GeneralData> = {
    _label2: 'strName',
    _label3: 'nLevel',
    _label4: ({ nForce }) => Math.floor(nForce),
    _label5: ({ nWit }) => Math.floor(nWit),
    _label6: ({ nPower }) => Math.floor(nPower),
    _label7: ({ nCommand }) => Math.floor(nCommand),
    _label8: ({ nQuick }) => Math.floor(nQuick),
    _label9: ({ nArmType }) => Ini_Rules.ruleArmyDict[nArmType]?.strName ?? '',
    _label10: 'nArmsNum',
  };

  protected override childrenCreated(): void {
    this.on('tap', (e) => !this.btnCheck.contains((e as TouchPoint).target) && this.choose());
    this.btnCheck.on('tap', () => {
      GeneralDataCache.instance.addCurrentGeneral(this.data.nId, this.data.nPos);
      WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.General_Wnd);
    });
    listen(this, WorldmapEventType.MSG_CHECK_ALL, this.mark);
    listen(this, WorldmapEventType.MSG_CAMPAIGNGENITEM_SELECTED, this.mark);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { strName, arrSkill = [], arrPet = [] } = this.data;
    this._radio.hint = this._checkBox.hint = strName;
    show([this._label11, this._label12], arrSkill.map((id) => SkillDictModel.dictSkill[id]), Ini_Rules.ruleSkillDict);
    show([this._label13, this._label14], arrPet.map((id) => SkillDictModel.dictPet[id]), Ini_Rules.rulePetDict);
    this.mark();
  }

  private get alone(): boolean {
    return ALONE.includes(WorldmapDataCache.instance.comboType);
  }

  private mark(): void {
    this._radio.included = this.alone;
    this._checkBox.included = !this.alone;
    this._radio.selected = WorldmapCampaignUtils.isRadioSelected(this.data.nId);
    this._checkBox.selected = WorldmapCampaignUtils.isItemSelected(this.data.nId);
  }

  private choose(): void {
    const { nId: gId, nPos: pos } = this.data;
    const selected = this.alone || !WorldmapCampaignUtils.isItemSelected(gId);
    if (this.alone) WorldmapCampaignUtils.setRadioSeleted(gId);
    else WorldmapCampaignUtils.setItemSeleted(gId, selected);
    announce(WorldmapEventType.MSG_CAMPAIGNGENITEM_SELECTED, { from: 1, gId, pos, selected });
  }
}

/** The first skill and the last: green when it is ready, red while it rests. */
function show([first, last]: readonly Label[], skills: readonly (SkillData | undefined)[], rules: Readonly<Record<number, { strName: string } | undefined>>): void {
  for (const [label, skill] of [[first, skills[0]], [last, skills.length > 1 ? skills.at(-1) : undefined]] as const) {
    skill?.updateTime(WorldTimer.getTime());
    label.text = (skill && rules[skill.nType]?.strName) ?? '';
    label.textColor = skill && skill.nDelay > 0 ? 0xff0000 : 0x008000;
  }
}
