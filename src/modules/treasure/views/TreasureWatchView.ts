/*
 * Plays a short wait and then asks the server who holds a treasure. After open, one timer moves
 * the dots and another starts search, which needs a talisman in the player's bag. The names come
 * back as an event and are written by tell, as long as the view is still open. The field treasure
 * is 0 while the view is closed.
 */
import { listen } from '../../../core/listen';
import { TimerManager } from '../../../core/TimerManager';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { LangPack2, sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { TreasureDataCache } from '../TreasureDataCache';
import { TreasureEventType } from '../TreasureEventType';

const MOST_DOTS = 5;

/** Asks around who holds a treasure. */
export class TreasureWatchView extends Component {
  declare _title: Label;
  declare _name: Label;
  declare _text: Label;
  declare _btnClose: Button;
  private treasure = 0;
  private dots = 0;

  protected override childrenCreated(): void {
    this._btnClose.on('tap', this.close, this);
    // An answer that arrives after closing finds treasure at 0 and is ignored.
    listen(this, TreasureEventType.UPDATE_TREASURE_WATCH, ({ arr }) => this.treasure && this.tell(arr));
  }

  open(): void {
    this.treasure = TreasureDataCache.instance.openType;
    this._title.text = sentence('booty_module6');
    this._name.text = itemName(this.treasure);
    this._text.text = sentence('booty_module7');
    this.dots = 0;
    this.visible = true;
    TimerManager.instance.doLoop(300, this.walk, this);
    // The question goes out after three seconds, while the dots move every 300 milliseconds.
    // Closing before that stops both timers, and nothing is sent.
    TimerManager.instance.doOnce(3000, this.search, this);
  }

  /** Who leaves before the messenger has gone keeps his talisman. */
  close(): void {
    this.visible = false;
    this.treasure = 0;
    // A timer is found by its method and owner, so these must be the same pair that was given when
    // it was started.
    TimerManager.instance.clearTimer(this.walk, this);
    TimerManager.instance.clearTimer(this.search, this);
  }

  private walk(): void {
    // Runs 1, 2, 3, 4, 5 and then 1 again, since 5 % 5 + 1 is 1.
    this.dots = (this.dots % MOST_DOTS) + 1;
    this._text.text = sentence('booty_module7') + '.'.repeat(this.dots);
  }

  private search(): void {
    TimerManager.instance.clearTimer(this.walk, this);
    // Without a talisman no request is sent, and the texts below tell the player so.
    if (PropDictModel.bHavePorpByType(C.PROP_CHUANYINFU)) {
      return ask('NET_COMM_TREASURE_SEARCH', { type: this.treasure });
    }
    this._title.text = sentence('booty_module8');
    this._text.text = sentence('booty_module9');
  }

  private tell(lords: string[]): void {
    const name = Ini_Rules.rulePropDict[this.treasure]?.strName;
    this._title.text = sentence('booty_module5');
    // One lord is written per line. With nobody to name, a coloured sentence with the treasure's
    // name appears, or nothing if the rules do not know the treasure.
    if (lords.length) this._text.text = `${sentence('booty_module10', '')}：\n${lords.join('\n')}`;
    else this._text.textFlow = name ? LangPack2.sentenceTextFlow('booty_module11', `<font color='#ff0000'>${name}</font>`) : [];
  }
}
