import { announce } from '../../../core/GEventDispatcher';
import { listen } from '../../../core/listen';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { PrincessData } from '../../../models/PrincessData';
import { PrincessModel } from '../../../models/PrincessModel';
import { PrincessTalkUtils } from '../../../models/PrincessTalkUtils';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { TextRow } from '../../../ui/controls/TextRow';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessWinType } from '../PrincessWinType';
import type { Widget_PrincessLuck } from './Widget_PrincessLuck';

const EXPECTING = 1;
/** How a date is paid: the first with a gift box, every other with an ingot. */
const [INGOT, BOX] = [1, 6];

/** What a princess gives every general in one attribute. */
export class Boon extends TextRow<{ kind: string; much: string }> {
  protected readonly texts = { kind: 'kind', much: 'much' } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    this.element.classList.toggle('none', this.data.much === '+0');
  }
}

/** A name on the tray from which the player chooses whom to see. */
export class Widget_PrincessSeeItem extends ItemRenderer<PrincessData> {
  declare slip: Picture;
  declare labelDisplay: Label;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      const house = PrincessModel.instance;
      if (this.data.type === house.currentSeePrincess) return;
      house.currentSeePrincess = this.data.type;
      announce(PrincessEventType.PRINCESS_WIDGETMASTER_SEE);
    });
  }

  protected override dataChanged(): void {
    this.labelDisplay.text = this.data.name;
    this.element.classList.toggle('expecting', this.data.state === EXPECTING);
    this.slip.source = this.data.type === PrincessModel.instance.currentSeePrincess ? 'princess_slip_on' : 'princess_slip';
  }
}

/** A princess in her chamber: who she is, what she gives, and what can be done for her. */
export class Widget_PrincessSeeView extends Component {
  declare npc: Picture;
  declare desc: Label;
  declare nameLab: Label;
  declare txtLevel: Label;
  declare txtPositon: Label;
  declare txtChild: Label;
  declare txtSkill: Label;
  declare affection: ProgressBar;
  declare boons: List<{ kind: string; much: string }>;
  declare princesslist: List<PrincessData>;
  declare btnLuck: Button;
  declare btnGive: Button;
  declare luck: Widget_PrincessLuck;

  protected override childrenCreated(): void {
    this.affection.labelFunction = (value, most) => (most ? `${value}/${most}` : String(value));
    this.btnLuck.on('tap', () => this.askOut());
    this.btnGive.on('tap', () => WndUtils.openByEvent(PrincessEventType.OPEN_PRINCESS, PrincessWinType.PrincessJewel_Wnd, { widget_type: 2, princessType: this.princess.type }));
    listen(this, PrincessEventType.MSG_PRINCESS_SHOW_UPGRADE, () => this.describe());
    listen(this, PrincessEventType.MSG_PRINCESS_SHOW_JEWEL_GIVE, () => this.describe());
    listen(this, PrincessEventType.MSG_PRINCESS_SHOW_LUCK, (date) => {
      this.describe();
      this.luck.update(date);
    });
  }

  private get princess(): PrincessData {
    const { princessInfoDic, princessInfoArr, currentSeePrincess } = PrincessModel.instance;
    return princessInfoDic[currentSeePrincess] ?? princessInfoArr[0];
  }

  update(): void {
    this.luck.visible = false;
    this.desc.text = PrincessTalkUtils.getPrincessRandTalk();
    this.npc.source = `princess_whole_${Ini_Rules.rulePrincessDic[this.princess.type]?.nPic}`;
    this.describe();
  }

  private describe(): void {
    const { princess } = this;
    this.nameLab.text = princess.name;
    this.txtLevel.text = princess.level;
    this.txtPositon.text = princess.position;
    this.txtChild.text = Ini_Rules.rulePrincessChildDic[princess.child]?.strName ?? sentence('princess_see7');
    this.txtSkill.text = princess.skill;
    this.affection.maximum = PrincessModel.instance.feelForNextTitle(princess.type) ?? 0;
    this.affection.value = princess.feel;
    const { addForce, addWit, addPower, addCommand, addSpeed } = princess;
    this.boons.dataProvider = Object.entries({ gen_3: addForce, gen_4: addWit, gen_5: addPower, gen_6: addCommand, command_48: addSpeed }).map(([kind, much]) => ({ kind: sentence(kind), much }));
    const { princessInfoArr } = PrincessModel.instance;
    this.princesslist.dataProvider = princessInfoArr;
    this.princesslist.selectedIndex = princessInfoArr.indexOf(princess);
    this.princesslist.getElementAt(this.princesslist.selectedIndex)?.element.scrollIntoView({ block: 'nearest', inline: 'nearest' });
  }

  /** From the second evening on it costs an ingot. */
  private askOut(): void {
    const { luck: dates, type: nType } = this.princess;
    if (dates) Alert.confirm(sentence('princess_msg8'), () => this.goOut(nType), { title: sentence('princess_msg9') });
    else this.goOut(nType);
  }

  private goOut(nType: number): void {
    const house = PrincessModel.instance;
    if (house.isLuckHasChild(nType) || !house.isLuckPropEnough(nType) || !house.isLuckHasTiLi()) return;
    const nPayType = house.getLuckNumByType(nType) ? INGOT : BOX;
    ask('NET_COMM_PRINCESS_LUCK', { nType, nPayType, nPropType: house.giftBox?.type ?? 0 });
  }
}
