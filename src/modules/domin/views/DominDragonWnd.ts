import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Reply } from '../../../net/messages';
import type { ProgressBar } from '../../../platform/controls/bars';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { easing, Tween } from '../../../platform/tween';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { ComFireView } from '../../../ui/effects/Fire';
import { DominEventType } from '../DominEventType';

const MAXCONTRIBUTE = 100;
const OFFERS = [5, 10, 50, 100] as const;
const STATS = [['nPower', 'gen_5'], ['nForce', 'gen_3'], ['nWit', 'gen_4'], ['nCommand', 'gen_6'], ['nSpeed', 'command_48']] as const;
/** The dragon's gift in battle. */
const MAGIC = 6;
/** The mouth of the dragon, where his pearl burns. */
const PEARL = { x: 424, y: 42 };

/** The altar of the golden dragon, who takes the souls of generals, and may follow one lord. */
export class DominDragonWnd extends NormalWnd {
  declare dragon: Group;
  declare flare: Picture;
  declare bowls: Group;
  declare lblProperty: Label;
  declare lblSkill: Label;
  declare lblDragon: Label;
  declare lblContribute: ProgressBar;
  declare btnFiveSoul: Button;
  declare btnTenSoul: Button;
  declare btnFiftySoul: Button;
  declare btnHundrenSoul: Button;
  private readonly fire = new ComFireView(948, 524);
  /** The size of the offering that is on its way. */
  private offered = 0;

  private get btnArr(): Button[] {
    return [this.btnFiveSoul, this.btnTenSoul, this.btnFiftySoul, this.btnHundrenSoul];
  }

  protected override initView(): void {
    super.initView();
    const rule = Ini_Rules.ruleHorseDict[C.GODHORSE_HUANGJINGLONG];
    this.lblProperty.text = STATS.filter(([stat]) => Number(rule?.[stat]) > 0).map(([stat, name]) => `${sentence(name)}+${rule![stat]}`).join(' ');
    this.lblSkill.text = `${sentence('Widget_EqiupSkillItem')}：${Ini_Rules.ruleSkillDict[MAGIC]?.strName ?? ''}`;
    this.btnArr.forEach((button, i) => {
      button.label = sentence('goddragon_5', OFFERS[i], OFFERS[i]);
      button.on('tap', () => this.offer(OFFERS[i]));
    });
    this.lblContribute.labelFunction = (souls) => sentence('goddragon_15', souls);
    this.addChild(this.fire).look = 'dragon-won';
    this.fire.on('tap', () => (this.dragon.visible = true));
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_DOMIN_DRAGON_INFO'));
    this.listen(DominEventType.NET_COMM_DOMIN_DRAGON_INFO_REPLAY, (reply) => this.upInfo(reply));
    this.listen(DominEventType.NET_COMM_DOMIN_DRAGON_CONTRIBUTE_REPLAY, (reply) => this.upContribute(reply));
  }

  protected override updateWindow(): void {
    this.fire.dispose();
    this.dragon.visible = true;
    ask('NET_COMM_DOMIN_DRAGON_INFO');
  }

  private upInfo({ nStock, nContribute }: { nStock: number; nContribute: number }): void {
    this.lblDragon.text = sentence('goddragon_6', nStock > 0 ? 0 : 1);
    this.lblContribute.value = nContribute;
    this.btnArr.forEach((button, i) => (button.enabled = OFFERS[i] <= MAXCONTRIBUTE - nContribute));
  }

  private offer(souls: number): void {
    if (PropDictModel.getSoulNum(false) < souls) return hint('practice_5');
    this.offered = souls;
    ask('NET_COMM_DOMIN_DRAGON_CONTRIBUTE', { nNum: souls });
  }

  private upContribute(reply: Reply<'NET_COMM_DOMIN_DRAGON_CONTRIBUTE'>): void {
    this.upInfo(reply);
    this.burn(OFFERS.indexOf(this.offered as (typeof OFFERS)[number]));
    if (reply.nHorseid <= 0 || reply.nHorsetype <= 0) return;
    // He leaves his sky and comes through the fire.
    this.dragon.visible = false;
    this.fire.display('realm_dragon', 1.2);
  }

  /** The souls rise from their bowl into the pearl, and the dragon answers. */
  private burn(offer: number): void {
    const bowl = this.bowls.children[offer];
    if (!bowl) return;
    const count = 3 + 2 * offer;
    for (let i = 0; i < count; i++) {
      const soul = this.bowls.addChild(Object.assign(new Picture(), { source: 'dragon_soul', look: 'soul-flame', moving: true, x: bowl.x + 34 + ((i * 23) % 30), y: bowl.y + 10 }));
      Tween.to(soul, 0.9, { ...PEARL, alpha: 0.4 }, { delay: i * 0.09, ease: easing.cubic.in, onComplete: () => soul.removeFromParent() });
    }
    const start = 900;
    this.flare.element.animate([{ opacity: 0, transform: 'scale(.3)' }, { opacity: 1, transform: 'scale(1.25)', offset: 0.3 }, { opacity: 0, transform: 'scale(1.6)' }], { delay: start, duration: 1500, easing: 'ease-out' });
    this.dragon.element.animate([{ transform: 'none' }, { transform: 'translate(-10px, -16px) rotate(-3deg) scale(1.04)', offset: 0.25 }, { transform: 'translate(8px, 4px) rotate(1.5deg)', offset: 0.6 }, { transform: 'none' }], { delay: start, duration: 1600, easing: 'ease-in-out' });
  }
}
