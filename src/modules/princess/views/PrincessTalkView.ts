import { announce } from '../../../core/GEventDispatcher';
import { PrincessModel } from '../../../models/PrincessModel';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { greetings, HOST_CHILDREN } from '../greetings';
import { PrincessEventType } from '../PrincessEventType';
import { PrincessSpeaker } from './PrincessSpeaker';

/** Whoever greets the player when he comes: a keeper of the household, or one of his princesses. */
export class PrincessTalkView extends PrincessSpeaker {
  npcType = 0;

  protected override childrenCreated(): void {
    this.on('tap', () => {
      PrincessModel.instance.currentTalkNpc = this.npcType;
      announce(PrincessEventType.WIDGET_NPCTALK_JUMP);
    });
  }

  update(): void {
    const candidates = greetings(PrincessModel.instance);
    const { figure, strNpc, strDesc } = candidates[Math.floor(Math.random() * candidates.length)];
    this.npcType = figure;
    this.speak(Number(strNpc), strDesc, figure > HOST_CHILDREN ? Ini_Rules.rulePrincessDic[figure]?.strName : '');
  }
}
