import { GEvent } from '../../../core/GEvent';
import { announce } from '../../../core/GEventDispatcher';
import { TimerManager } from '../../../core/TimerManager';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { LandscapeScene } from '../../../ui/scenes/LandscapeScene';
import { FightDataCache } from '../../fight/FightDataCache';
import { FightEventType } from '../../fight/FightEventType';
import { HelpDataCache } from '../../help/HelpDataCache';
import { HelpEventType } from '../../help/HelpEventType';
import { HelpWinType } from '../../help/HelpWinType';
import { OperatorEventType } from '../../operator/OperatorEventType';
import { ShopEventType } from '../../shop/ShopEventType';
import { ShopWinType } from '../../shop/ShopWinType';
import { attackQuestion, buyAttack } from '../approach';
import { DominDataCache } from '../DominDataCache';
import { DominEventType as E } from '../DominEventType';
import { DominWinType as W } from '../DominWinType';
import type { DominCity } from './DominCity';

const CITIES = 40;
const MINUTE = 60_000;
/** He lies in the middle of what is seen first. */
const DRAGON = [1070, 705] as const;
/** On a screen that begins between these places, a city lies half under the title. */
const HALF_HIDDEN = [444, 600] as const;

/** The map of the world with its forty cities. */
export class DominScene extends LandscapeScene {
  declare lbAttNum: Label;
  declare btnFlag: Button;
  declare btnImage: Button;
  declare btndetail: Button;
  declare btnHelp: Button;
  declare btnClose: Button;
  declare btnAdd: Button;
  private readonly cityArr: DominCity[] = [];
  private isShowSoul = false;

  protected override get start(): [x: number, y: number] {
    const half = this._scroller.width / 2;
    const [from, to] = HALF_HIDDEN;
    const left = DRAGON[0] - half;
    const begin = left < from || left > to ? left : left - from < to - left ? from : to;
    return [begin + half, DRAGON[1]];
  }

  protected override initView(): void {
    super.initView();
    for (let i = 1; i <= CITIES; i++) {
      const city = this.partNamed<DominCity>(`city${i}`);
      city.create();
      city.nLevel = C.DOMIN_LEVEL_TO_INI + i;
      this.cityArr.push(city);
    }
    this.btnAdd.on('tap', () => buyAttack('DominModule_22'));
    this.btnImage.on('tap', this.onSoul, this);
    this.btndetail.on('tap', this.onDetail, this);
    this.btnFlag.on('tap', () => WndUtils.openByEvent(E.OPEN_DOMIN, W.Domin_FlagSettingWnd));
    this.btnHelp.on('tap', this.onHelp, this);
    this.btnClose.on('tap', this.onClose, this);
    this.listen(E.NET_COMM_DOMIN_MAP_REPLAY, this.setDominMap);
    this.listen(E.NET_COMM_DOMINATE_WORLD_WAR_ADD_REPLAY, this.showAttacks);
    this.listen(E.NET_COMM_DOMINATE_WORLD_SOUL_INFO_REPLAY, ({ arr }) => void (arr.length && WndUtils.openByEvent(E.OPEN_DOMIN, W.Domin_GenSoulWnd, { soulArr: arr })));
    this.listen(FightEventType.BATTLE_SEEN, this.plantFlags);
    this.listen(GEvent.MSG_SERVER_TIME_CROSS_DAY, () => ask('NET_COMM_DOMIN_MAP'));
    this.listen(ShopEventType.NET_COMM_NPCSHOP_ITEM_REPLAY, this.showMarket);
    ask('NET_COMM_DOMINATE_WORLD_RES_INFO');
  }

  protected override updateWindow(): void {
    super.updateWindow();
    ask('NET_COMM_DOMINATE_WORLD_SOUL_INFO');
    ask('NET_COMM_DOMIN_MAP');
  }

  protected override addEvents(): void {
    super.addEvents();
    TimerManager.instance.doLoop(MINUTE, this.passTime, this);
  }

  protected override removeEvents(): void {
    super.removeEvents();
    TimerManager.instance.clearTimer(this.passTime, this);
    // The answer about its garrison may still be on its way.
    DominDataCache.instance._duingCity = undefined;
  }

  private setDominMap({ mapInfoArr }: Reply<'NET_COMM_DOMIN_MAP'>): void {
    const known = new Map(mapInfoArr.map((city) => [city.nLevel, city]));
    this.cityArr.forEach((figure, i) => (figure.stateProvider = known.get(C.DOMIN_LEVEL_TO_INI + 1 + i)));
    this.showAttacks();
    this.showSouls();
    if (!FightDataCache.instance.isBusy() && !FightDataCache.instance.isGetNewFight) this.plantFlags();
  }

  /** The flag rises before the eyes of the victor, after his battle. */
  private plantFlags(): void {
    for (const city of this.cityArr) city.plant();
  }

  private passTime(): void {
    for (const city of this.cityArr) city.refreshView();
  }

  private showAttacks(): void {
    this.lbAttNum.text = DominDataCache.instance._nRestAttackNum ?? '';
    this.btnAdd.hint = attackQuestion();
  }

  private onSoul(): void {
    this.isShowSoul = !this.isShowSoul;
    this.showSouls();
  }

  private showSouls(): void {
    this.btnImage.label = sentence(this.isShowSoul ? 'DominModule_12' : 'DominModule_13');
    for (const city of this.cityArr) {
      if (this.isShowSoul) city.showSoul();
      else city.hideSoul();
    }
  }

  private onDetail(): void {
    WndUtils.openByEvent(E.OPEN_DOMIN, W.Domin_GridWnd);
    ask('NET_COMM_DOMIN_HISTORY');
  }

  private onHelp(): void {
    WndUtils.openByEvent(HelpEventType.OPEN_HELP, HelpWinType.Help_Wnd);
    HelpDataCache.instance.currentType = HelpDataCache.HELP_DOMIN;
    announce(HelpEventType.REFRESH_VIEW);
  }

  private onClose(): void {
    WndOpenUtils.showLastScene();
    announce(OperatorEventType.CLOSE_WINDOW_EVENT);
  }

  /** The player enters the market of one of his cities. */
  private showMarket(goods: Reply<'NET_COMM_NPCSHOP_ITEM'>): void {
    if (goods.nResult === -94) return hint('BattleModule_showShopTip');
    WndUtils.openByEvent(ShopEventType.OPEN_SHOP, ShopWinType.Shop_Wnd, { ...goods, shopType: C.SHOP_NPC_DOMIN });
  }
}
