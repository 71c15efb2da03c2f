import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { isResource, resourceName } from '../../../models/drops';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { resources } from '../../../platform/resources';
import { itemName } from '../../../rules/names';
import { itemGood } from '../../../ui/controls/goods';
import { PushmapDataCache } from '../PushmapDataCache';
import { PushmapFieldEnemyVo } from '../PushmapFieldEnemyVo';

export interface Drop {
  dropType: number;
  dropEquip: number;
  resourceNum: number;
}

/** So long nobody attacks an army again. */
const REST = 5;

/** The men of a kind under their flag; beasts of legend come alone. */
function troopOf(kind: number, isOwn: boolean): string {
  const troop = `field_arms${kind}${isOwn ? '' : '_2'}`;
  return resources.urlOf(troop) ? troop : `unionWar_armys${kind}_1`;
}

/** An army on the field, the player's own among them; once it is beaten, what it left. */
export class PushEnemyItem extends Component {
  declare _txtName: Label;
  declare _txtDelay: Label;
  declare _imgProp: Picture;
  declare _imgEnemy1: Picture;
  declare _rect: Group;
  isFail = false;
  isSpeak = false;
  /** Seconds until it can be attacked again. */
  delayTime = 0;
  dropObj?: Drop;
  record = new PushmapFieldEnemyVo();

  get isIdle(): boolean {
    return !this.isFail && this.delayTime <= 0;
  }

  protected override childrenCreated(): void {
    this._rect.on('tap', this.attack, this);
    this.on('removed', () => TimerManager.instance.clearAllTimer(this));
  }

  display(record: PushmapFieldEnemyVo): void {
    TimerManager.instance.clearAllTimer(this);
    const isOwn = !record.nId;
    Object.assign(this, { isFail: false, isSpeak: false, delayTime: 0, dropObj: undefined, record });
    this._txtName.text = record.strName;
    this._txtName.style = isOwn ? 'defaulth5_93' : record.isBoss ? 'defaulth5_33' : 'defaulth5_4';
    this._txtDelay.text = '';
    this._imgProp.visible = false;
    this._imgEnemy1.source = troopOf(record.nType, isOwn);
    this._imgEnemy1.visible = true;
    this._rect.touchEnabled = !isOwn;
    for (const [look, on] of Object.entries({ mine: isOwn, boss: record.isBoss, fighting: false, spoils: false })) this.element.classList.toggle(look, on);
  }

  /** Nobody attacks an army that is beaten or still fights, or once the field is to end. */
  attack(): void {
    if (PushmapDataCache.instance.isEndWar || this.isFail || this.delayTime > 0) return;
    ask('NET_COMM_PUSHMAP_ATTACK', { enemy: this.record.nId });
  }

  startDelay(): void {
    this.delayTime = REST;
    this._txtDelay.text = REST;
    this.element.classList.add('fighting');
    TimerManager.instance.doLoop(1000, this.countDown, this);
  }

  fail(dropType: number, dropEquip: number, resourceNum: number): void {
    this.isFail = true;
    this.dropObj = { dropType, dropEquip, resourceNum };
    if (this.delayTime <= 0) this.showDrop();
  }

  private countDown(): void {
    this._txtDelay.text = --this.delayTime || '';
    if (this.delayTime > 0) return;
    TimerManager.instance.clearTimer(this.countDown, this);
    this.element.classList.remove('fighting');
    if (this.isFail) this.showDrop();
  }

  private showDrop(): void {
    const { dropType } = this.dropObj!;
    TimerManager.instance.clearAllTimer(this);
    this._imgEnemy1.visible = false;
    this._imgProp.source = PushmapDataCache.instance.getPropSource(dropType) || itemGood(dropType).picture;
    this._imgProp.visible = true;
    this._txtName.text = isResource(dropType) ? resourceName(dropType) : itemName(dropType);
    this._txtName.style = 'defaulth5_4';
    this.element.classList.add('spoils');
  }
}
