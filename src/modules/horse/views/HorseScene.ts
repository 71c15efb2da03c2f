/*
 * Fills the stalls from the generals of the current city and offers repair and training for all
 * their horses at once. Every notice of change runs the same refreshItem, which empties all stalls
 * and fills them anew from the models, so nothing is patched in place. A tap on a stall puts the
 * chosen horse into HorseDataCache and then opens the window, which finds its horse there.
 */
import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { TouchPoint } from '../../../platform/display/events';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { CongratulationIntroWnd } from '../../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../../ui/alerts/hints';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { MusicPlayer } from '../../../ui/sound/MusicPlayer';
import { ShopUtils } from '../../shop/ShopUtils';
import { UserInfoEventType } from '../../userinfo/UserInfoEventType';
import { HorseDataCache } from '../HorseDataCache';
import { HorseEventType } from '../HorseEventType';
import { HorseWinType } from '../HorseWinType';
import { brokenHorseGear, readyToTrain } from '../stable';
import { HorsePositionItem } from './HorsePositionItem';

/** Six horses stand in each of two rows. */
const PLACES = Array.from({ length: ConstantGlobal.CITY_GEN_ACTIVE_NUM }, (_, i) => ({ x: 216 + (i % 6) * 128, y: i < 6 ? 334 : 524 }));
/** What somebody says at home; other lines are cries of battle. */
const AT_HOME = 100;

/** The stable of the current city, with the horses of the generals at their posts, and the groom. */
export class HorseScene extends Scene {
  declare stalls: Group;
  declare _imgGen: Group;
  declare _lblSpeech: Label;
  declare _btnSup: Button;
  declare _btnLvUp: Button;
  declare _btnClose: Button;
  private readonly items: HorsePositionItem[] = [];
  private introduced = false;

  protected override initView(): void {
    // Items are pushed in the order of PLACES, so an index in items is also a post number. Post 7,
    // for example, is the second in the lower row, at x = 216 + 1 * 128 = 344 and y = 524.
    for (const place of PLACES) this.items.push(Object.assign(this.stalls.addChild(new HorsePositionItem()), place));
    this.stalls.on('tap', this.open, this);
    this._imgGen.touchEnabled = true;
    this._imgGen.on('tap', this.speak, this);
    this._btnSup.on('tap', this.onSupply, this);
    this._btnLvUp.on('tap', this.onLvUp, this);
    this._btnClose.on('tap', () => WndOpenUtils.showLastScene());
    for (const event of HorseEventType.CHANGES) this.listen(event, this.refreshItem);
    this.listen(UserInfoEventType.REFRESH_USER_CITY_SCENE, this.refreshItem);
  }

  protected override updateWindow(): void {
    MusicPlayer.playBGM(MusicAsc.HORSEROOM);
    this._lblSpeech.visible = false;
    this.refreshItem();
    // The introduction needs a login count below 3 and comes at most once for this scene object,
    // since the flag is set on the first update whether it was shown or not.
    if (UserInfoModel.nLogCount < 3 && !this.introduced) CongratulationIntroWnd.show(9, sentence('HorseRoom_addIntro_1'));
    this.introduced = true;
  }

  private refreshItem(): void {
    for (const item of this.items) item.clearItem();
    const state = HorseDataCache.instance;
    // Raised before the loop, because updateItem lowers it as soon as it finds a horse. Raised
    // afterwards, it would hide both buttons even in a full stable.
    state.noHorseStatus = true;
    // A post without a stall gives undefined, and the optional call skips that general.
    for (const { nId, nPos } of GeneralArrModel.getCurrentCityActionGens()) this.items[nPos]?.updateItem(nId, nPos);
    this._btnSup.visible = this._btnLvUp.visible = !state.noHorseStatus;
  }

  private open({ target }: TouchPoint): void {
    // Taps on the group between the stalls end here.
    if (!(target instanceof HorsePositionItem) || !target.horse) return;
    // Must come before the window opens, since the window looks up its horse through the cache.
    HorseDataCache.instance.addCurrentHorse(target.genId, target.horse.nId, target.pos);
    WndUtils.openByEvent(HorseEventType.OPEN_HORSE, HorseWinType.Horse_Wnd);
  }

  private speak(): void {
    const lines = Ini_Rules.ruleGenSpeechXml.filter(({ nType }) => Number(nType) === AT_HOME);
    // Without this return an empty list would give undefined below, and reading strContent would
    // throw.
    if (!lines.length) return;
    this._lblSpeech.text = lines[Math.floor(Math.random() * lines.length)].strContent;
    this._lblSpeech.visible = true;
  }

  private onSupply(): void {
    const count = brokenHorseGear();
    if (!count) return hint('CommandingRoom_onSupply_1');
    // One item is needed for each broken piece: with 3 broken pieces the check asks for 3, and the
    // shop opens if they are not there.
    if (!PropDictModel.bHavePorpByType(ConstantGlobal.PROP_XIULIBANSHOU, count)) {
      return ShopUtils.show(sentence('HorseRoom_onSupply_1', count), ConstantGlobal.SHOP_ZUOQIZHUANGBEI, ConstantGlobal.PROP_BANSHOUBAO);
    }
    Alert.confirm(sentence('HorseRoom_onSupply', count, count), () => ask('NET_COMM_HORSEEQUIP_ALLREPAIR', { assist: 0 }));
  }

  private onLvUp(): void {
    const ready = readyToTrain();
    if (!ready.length) hint('HorseRoom_lvUp');
    // Sends a separate request for each horse; with none ready the loop does nothing, so the hint
    // above needs no return.
    for (const { nId: id } of ready) ask('NET_COMM_HORSE_UPGRADE', { id });
  }
}
