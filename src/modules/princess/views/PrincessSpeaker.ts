import type { Label } from '../../../platform/controls/Label';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';

/** A lady who stands in the garden and says something. She can be touched anywhere. */
export class PrincessSpeaker extends Component {
  declare npc: Picture;
  declare desc: Label;
  declare nameLab: Label;
  declare nameCon: DisplayObject;

  constructor() {
    super();
    this.touchEnabled = true;
  }

  /** Who has no name to be told stands there without one. */
  speak(pic: number, text: string, name = ''): void {
    this.npc.source = `princess_whole_${pic}`;
    this.desc.text = text;
    this.nameLab.text = name;
    this.nameCon.visible = !!name;
  }

  /** One of those who keep the household says a message of hers. The plate at her feet tells what a touch on her does. */
  say(message: number, plate = ''): void {
    const { strNpc, strDesc } = Ini_Rules.rulePrincessMsgDic[message]!;
    this.speak(Number(strNpc), strDesc, plate);
  }
}
