import { AlertNoticeType as Notice } from '../../../core/AlertNoticeType';
import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { StageManager } from '../../../core/StageManager';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { FirstChargeModel } from '../../../models/FirstChargeModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { Backdrop } from '../../../platform/controls/Backdrop';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import type { FirstChargeCardView } from '../../../ui/controls/FirstChargeCardView';
import { FirstchargeEventType } from '../../firstcharge/FirstchargeEventType';
import { consolation } from '../awards';
import { KingCityEventType } from '../KingCityEventType';
import { KingCityModel } from '../KingCityModel';
import { KingCityWinType } from '../KingCityWinType';

type Drawn = Reply<'NET_COMM_KINGCITY_BUILD_REFRESH'>;

/** By kind: its cards, what earns the free draw, and the questions before one draw and ten, which can be switched off. */
const HALLS: Readonly<Record<number, readonly [cards: number, task: string, one: Notice, ten: Notice]>> = {
  [KingCityModel.REFRESH_SKY_KIND]: [FirstChargeModel.FIRSTCHARGE_SKY, 'kingcity_free5', Notice.KINGCITY_SKY_ONE, Notice.KINGCITY_SKY_TEN],
  [KingCityModel.REFRESH_EQUIP_KIND]: [FirstChargeModel.FIRSTCHARGE_EQUIP, 'kingcity_free2', Notice.KINGCITY_EQUIP_ONE, Notice.KINGCITY_EQUIP_TEN],
  [KingCityModel.REFRESH_FLY_KIND]: [FirstChargeModel.FIRSTCHARGE_FLY, 'kingcity_free1', Notice.KINGCITY_FLY_ONE, Notice.KINGCITY_FLY_TEN],
  [KingCityModel.REFRESH_HORSE_KIND]: [FirstChargeModel.FIRSTCHARGE_HORSE, 'kingcity_free3', Notice.KINGCITY_HORSE_ONE, Notice.KINGCITY_HORSE_TEN],
  [KingCityModel.REFRESH_PET_KIND]: [FirstChargeModel.FIRSTCHARGE_PET, 'kingcity_free4', Notice.KINGCITY_PET_ONE, Notice.KINGCITY_PET_TEN],
};

/** A hall of the king city in which something is drawn, for ingots or with a free pass. What is best comes as a card out of ten. */
export abstract class KingCityDrawWnd extends NormalWnd {
  protected static override readonly css: string = 'd t c scene';
  declare protected _imgBg: Backdrop;
  declare cardWin: FirstChargeCardView;
  declare cv1: Group;
  declare lblTitle: Label;
  declare label1: Label;
  declare lblInfo: Label;
  declare lblOnce: Label;
  declare lblTen: Label;
  declare btnFree: Button;
  declare btnOnce: Button;
  declare btnTen: Button;
  declare btnCharge: Button;
  declare btnClose: Button;
  protected override _isFullScreen = true;

  protected abstract readonly currentKind: number;
  /** What came while a card was being revealed. */
  private readonly waiting: Drawn[] = [];
  private isRevealing = false;

  protected override initView(): void {
    super.initView();
    const [, task, one, ten] = HALLS[this.currentKind];
    const { nOneMoney = 0, nTenMoney = 0 } = Ini_Rules.ruleKingCityAwardDic[this.currentKind] ?? {};
    const ingots = sentence('command_40');
    this._imgBg.source = `king_heavens${this.currentKind}`;
    this.lblTitle.text = sentence(`kingcity_hall${this.currentKind}`);
    this.lblInfo.text = sentence(task);
    this.lblOnce.text = nOneMoney + ingots;
    this.lblTen.text = nTenMoney + ingots;

    this.btnClose.on('tap', () => this.close());
    this.btnCharge.on('tap', () => announce(FirstchargeEventType.OPEN_CHARGE));
    this.btnFree.on('tap', () => this.draw(KingCityModel.instance.nFreeNum > 0 ? KingCityModel.REFRESH_FREE : KingCityModel.REFRESH_VIP));
    this.btnOnce.on('tap', () => this.ask('kingcity_cost1', nOneMoney, one, KingCityModel.REFRESH_ONE));
    this.btnTen.on('tap', () => this.ask('kingcity_cost2', nTenMoney, ten, KingCityModel.REFRESH_TEN));
    this.listen(KingCityEventType.NET_COMM_KINGCITY_BUILD_INFO_REPLAY, () => this.showPasses());
    this.listen(KingCityEventType.NET_COMM_KINGCITY_BUILD_REFRESH_REPLAY, (reply) => this.present(reply));
    this.listen(FirstchargeEventType.MSG_ANIMATE_END, () => {
      this.lay();
      const next = this.waiting.shift();
      if (next) this.present(next);
    });
  }

  protected override updateWindow(): void {
    this.waiting.length = 0;
    this.lay();
  }

  /** It fills the stage, as the court behind it does. */
  protected override $onResize(): void {
    super.$onResize();
    this.width = StageManager.instance.stageWidth;
    this.adjustPosition();
  }

  /** The ten cards lie there, ready for a draw. */
  private lay(): void {
    this.closeTalk();
    this.isRevealing = false;
    this.cv1.visible = true;
    this.cardWin.show(HALLS[this.currentKind][0]);
    this.showPasses();
  }

  private showPasses(): void {
    const { nFreeNum, nVipNum } = KingCityModel.instance;
    this.label1.text = `${sentence('kingcity_2')}：${nFreeNum + nVipNum}`;
    this.btnFree.enabled = KingCityModel.instance.canFreeRefresh(this.currentKind);
  }

  private ask(question: string, price: number, noticeType: Notice, type: number): void {
    Alert.confirm(sentence(question, price), () => this.draw(type), { noticeType });
  }

  private draw(refreshKind: number): void {
    ask('NET_COMM_KINGCITY_BUILD_REFRESH', { buildKind: this.currentKind, refreshKind });
  }

  private present(drawn: Drawn): void {
    const { nKind, arr } = drawn;
    this.showPasses();
    if (this.isRevealing) return void this.waiting.push(drawn);
    const best = KingCityModel.instance.getAwardBest(nKind, arr);
    if (!best) return WndUtils.openByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_talkWnd, { msg: consolation(nKind, arr), arr, kind: nKind });
    this.closeTalk();
    this.isRevealing = true;
    this.cv1.visible = false;
    // It may have been drawn in another hall, which the player has left since.
    if (nKind !== this.currentKind) this.cardWin.show(HALLS[nKind][0]);
    this.cardWin.startAnimate(best.nAwardType, best.nAwardPos);
  }

  private closeTalk(): void {
    WndUtils.closeByEvent(KingCityEventType.OPEN_KINGCITY, KingCityWinType.KingCity_talkWnd);
  }
}

export class KingCitySkyWnd extends KingCityDrawWnd {
  protected readonly currentKind = KingCityModel.REFRESH_SKY_KIND;
}

export class KingCityEquipWnd extends KingCityDrawWnd {
  protected readonly currentKind = KingCityModel.REFRESH_EQUIP_KIND;
}

export class KingCityFlyWnd extends KingCityDrawWnd {
  protected readonly currentKind = KingCityModel.REFRESH_FLY_KIND;
}

export class KingCityHorseWnd extends KingCityDrawWnd {
  protected readonly currentKind = KingCityModel.REFRESH_HORSE_KIND;
}

export class KingCityPetWnd extends KingCityDrawWnd {
  protected readonly currentKind = KingCityModel.REFRESH_PET_KIND;
}
