import { TimerManager } from '../../../core/TimerManager';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import type { Good } from '../../../ui/controls/goods';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { BattleDataCache } from '../../battle/BattleDataCache';
import { standardOf } from '../announcements';
import { FightDataCache } from '../FightDataCache';
import { FightDirector, wasFought } from '../FightDirector';
import type { FightVo } from '../FightVo';
import { creditText, outcomeOf, prizeGood } from '../outcome';
import { heroPicture } from '../pictures';

/** How long it stays by itself, in seconds. */
const STAY = 10;

/** What a battle brought, on a scroll beside the general who led it. It goes by itself, so that the next battle can begin. */
export class FightResultWnd extends Component {
  protected static override readonly css: string = 'd t c result';
  declare _result: Picture;
  declare rays: Picture;
  declare myHarm: Label;
  declare youHarm: Label;
  declare txfCredit: Label;
  declare prizes: List<Good>;
  declare victor: Picture;
  declare standard: Picture;
  declare sign: Label;
  declare rePlay: Button;
  declare btnback: Button;
  private hideTime = STAY;

  /** Connects the buttons; doing so again changes nothing. Who leaves in another way has left it too. */
  addEvents(): void {
    this.create();
    this.on('removed', this.close, this);
    this.rePlay.on('tap', this.replay, this);
    this.btnback.on('tap', this.goBack, this);
  }

  setData(fights: readonly FightVo[]): void {
    const outcome = outcomeOf(fights, FightDataCache.instance.currentType);
    const { result, losses, prizes, leader } = outcome;
    this._result.source = result;
    this.rays.visible = result === 'fight_shengli';
    this.element.classList.toggle('defeat', result === 'fight_zhanbai');
    MusicPlayer.playEffect('strike04');
    [this.myHarm.text, this.youHarm.text] = losses.map(String);
    this.rePlay.included = fights.some(wasFought);
    this.txfCredit.markup = creditText(outcome);
    this.prizes.dataProvider = prizes.slice(0, 4).map(prizeGood);
    this.victor.source = leader ? heroPicture(leader.genId) : '';
    // Over a city that nobody defended flies the flag of its lord.
    this.standard.source = !leader || leader.dir === -1 ? 'war_standard2' : 'war_standard';
    this.sign.text = standardOf(leader?.name ?? UserInfoModel.strNickName);
    TimerManager.instance.doLoop(1000, this.countDown, this);
    this.btnback.element.focus({ preventScroll: true });
  }

  private countDown(): void {
    if (--this.hideTime < 0) this.goBack();
  }

  private close(): void {
    this.visible = false;
    this.hideTime = STAY;
    TimerManager.instance.clearTimer(this.countDown, this);
  }

  private replay(): void {
    this.close();
    FightDirector.instance.replay();
  }

  /** In somebody else's battle room only the latest of the waiting reports is worth seeing. */
  private goBack(): void {
    this.close();
    FightDirector.instance.leave();
    const cache = FightDataCache.instance;
    const { isBattleEntrance, isOwner } = BattleDataCache.instance;
    if (isBattleEntrance && !isOwner) cache.arrFights = cache.arrFights.slice(-1);
    if (!cache.isGetNewFight) cache.onGetNewFight();
  }
}
