import { PrincessModel } from '../../../models/PrincessModel';
import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { EVENINGS, wordsAfter } from '../evenings';
import type { PrincessDate } from '../PrincessEventType';

/** After a date: her words and a fan that keeps the memory, then what it brought. Each tap leads on, the last one out. */
export class Widget_PrincessLuck extends Component {
  declare npc: Picture;
  declare memory: Picture;
  declare nameLab: Label;
  declare desc: Label;
  private words: string[] = [];

  protected override childrenCreated(): void {
    this.touchEnabled = true;
    this.on('tap', () => (this.words.length ? this.tell() : (this.visible = false)));
  }

  update(date: PrincessDate): void {
    const rule = Ini_Rules.rulePrincessDic[date.nType];
    const evening = Math.floor(Math.random() * EVENINGS);
    this.npc.source = `princess_npc_${rule?.nPic}`;
    this.memory.source = `princess_memory_${evening + 1}`;
    this.nameLab.text = rule?.strName ?? '';
    this.words = wordsAfter(evening, date, PrincessModel.instance.getLuckNumByType(date.nType));
    this.visible = true;
    this.tell();
  }

  private tell(): void {
    this.desc.text = this.words.shift()!;
  }
}
