import { announce } from '../../../core/GEventDispatcher';
import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import { ask } from '../../../models/ask';
import { EarlymorningModel } from '../../../models/EarlymorningModel';
import type { EarlymorningReportVo } from '../../../models/EarlymorningReportVo';
import { GameLoop } from '../../../models/GameLoop';
import { TimeUtils } from '../../../models/TimeUtils';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { RuleRecords } from '../../../rules/records';
import { Alert } from '../../../ui/alerts/Alert';
import { itemGood } from '../../../ui/controls/goods';
import type { PictureFrame } from '../../../ui/controls/PictureFrame';
import { UIEffectManager } from '../../../ui/effects/UIEffectManager';
import { UIEffectType } from '../../../ui/effects/UIEffectType';
import { EarlyMorningEventType } from '../EarlyMorningEventType';
import { EarlyMorningManager as Court, fill } from '../EarlyMorningManager';

/** What is said while memorials wait, and while none do. */
const [WAITING, QUIET, IDLE] = [2, 1, 25];
const OFFICIALS = 7;

/** The morning court: the player hears his officials, asks them for advice, and declares war on the wild forces. */
export class EarlyMorningScene extends Scene {
  declare roleName: Label;
  declare officeGen: Picture;
  declare officeName: Label;
  declare eventTxt: Label;
  declare eventNum: Label;
  declare evenCon: Group;
  declare evenIcon: Button;
  declare runCon: Group;
  declare effCon: Group;
  declare imgProp: PictureFrame;
  declare genCon: Group;
  declare genHead: PictureFrame;
  declare genName: Label;
  declare _list: List<RuleRecords['earlymorning_officers']>;
  declare _npclist: List<RuleRecords['earlymorning_autowar']>;
  declare btnCity: Button;
  declare btnBack: Button;
  declare btnSure: Button;
  declare btnClose: Button;
  /** The line of advice that is read, -1 while none is. */
  private guideId = -1;
  /** A memorial was approved: it stays to be read. */
  private isRequest = false;
  private isOpening = false;
  /** The line tells when the next attack comes. */
  private isCounting = false;

  protected override initView(): void {
    this._list.dataProvider = Object.values(Ini_Rules.ruleEarlymorningOfficers).filter((rule) => rule !== undefined);
    this._list.on('itemTap', (e) => this.hear(e.data!.index));
    this._npclist.selectable = false;
    this._npclist.on('itemTap', (e) => this.onWarSet(Number(e.data!.item.strLevel)));
    this.btnClose.on('tap', this.goBack, this);
    this.btnBack.on('tap', () => (this.guideId < 0 ? this.goBack() : this.endAdvice()));
    this.btnSure.on('tap', () => (this.guideId < 0 ? this.onEvent() : this.showAdvice(this.guideId + 1)));
    this.evenIcon.on('tap', this.onEvent, this);
    this.listen(EarlyMorningEventType.NET_COMM_MORNING_EVENT_INFO_REPLAY, this.onInfoReplay);
    this.listen(EarlyMorningEventType.NET_COMM_MORNING_EVENT_REPORT_REPLAY, this.showReport);
    this.listen(EarlyMorningEventType.NET_EARLYMORNING_WAR_REPLAY, this.initWarInfo);
    this.listen(EarlyMorningEventType.NET_EARLYMORNING_WAR_SETUP_REPLAY, () => {
      this.initWarInfo();
      this.showWarTxt();
    });
    this.listen(UIEffectType.INIT_GOLDEFF, () => UIEffectManager.instance.goldEff(this.effCon));
    this.on('added', () => GameLoop.addFunction(this.tick));
    this.on('removed', () => GameLoop.deleteFunction(this.tick));
  }

  protected override updateWindow(): void {
    Object.assign(this, { guideId: -1, isRequest: false, isOpening: false, isCounting: false });
    this.imgProp.visible = this.genCon.visible = false;
    this.roleName.text = UserInfoModel.strNickName;
    this.initWarInfo();
    this.onInfoReplay();
    ask('NET_COMM_MORNING_EVENT_INFO');
  }

  private goBack(): void {
    WndOpenUtils.showLastScene();
    announce(EarlyMorningEventType.NET_COMM_MORNING_EVENT_INFO_REPLAY, EarlymorningModel.instance);
  }

  private onInfoReplay(): void {
    const { curNum, maxNum } = EarlymorningModel.instance;
    this.isOpening = false;
    this.eventNum.text = `${curNum}/${maxNum}`;
    this.evenCon.visible = curNum > 0;
    this.runCon.visible = curNum < maxNum;
    if (!this.isRequest && this.guideId < 0) this.greet();
    this.initBtnState();
  }

  private initBtnState(): void {
    const advised = this.guideId >= 0;
    this.btnBack.label = sentence(advised ? 'command_38' : 'earlymorning_3');
    this.btnSure.label = sentence(advised ? 'earlymorning_4' : 'earlymorning_2');
    this.btnSure.visible = advised || EarlymorningModel.instance.curNum > 0;
  }

  /** Somebody says how things stand. */
  private greet(): void {
    const { curNum, autowarLevel } = EarlymorningModel.instance;
    if (!curNum && autowarLevel > 0 && Math.random() > 0.6) return this.showWarTxt();
    const rule = Ini_Rules.ruleEarlymorningEvents[curNum ? WAITING : Math.random() < 0.5 ? QUIET : IDLE];
    if (rule) this.speak(rule.officerId, rule.strName, rule.desc);
  }

  private speak(official: number, name: string, text: string): void {
    this.isCounting = false;
    const picture = `earlymorning_officer_${Ini_Rules.ruleEarlymorningOfficers[official]?.nPic}`;
    this._list.selectedIndex = official - 1;
    this.present(picture, name, text);
  }

  /** Whoever speaks steps forward. */
  private present(picture: string, name: string, text: string): void {
    if (this.officeGen.source !== picture) this.officeGen.element.animate([{ translate: '-80px 0', opacity: 0 }, {}], { duration: 200, easing: 'ease-out' });
    this.officeGen.source = picture;
    this.officeName.text = name;
    this.eventTxt.text = text;
  }

  /** The next memorial unfolds; another waits until this one has been heard. */
  private onEvent(): void {
    if (this.isOpening) return;
    this.isOpening = this.isRequest = true;
    this.endAdvice();
    const unfold = this.evenIcon.element.animate([{}, { translate: '-240px 20px', scale: 1.3, opacity: 0 }], { duration: 240, easing: 'ease-in' });
    unfold.onfinish = () => ask('NET_COMM_MORNING_EVENT_REPORT');
  }

  private showReport(report: EarlymorningReportVo): void {
    const rule = Ini_Rules.ruleEarlymorningEvents[report.nEvent];
    this.imgProp.visible = Court.GEMS.includes(report.nEvent);
    this.genCon.visible = report.nEvent === Court.NEW_GENERAL && report.nGen > 0;
    if (!rule) return;
    const text = Court.getEarlyMorningDesc(report);
    const official = report.nEvent === Court.ADVICE ? 1 + Math.floor(OFFICIALS * Math.random()) : rule.officerId;
    this.speak(official, report.nEvent === Court.ADVICE ? (Ini_Rules.ruleEarlymorningOfficers[official]?.strName ?? '') : rule.strName, text);
    if (report.nEvent === Court.PRINCESS_GIFT) this.present(`princess_npc_${Ini_Rules.rulePrincessDic[report.nPrincess]?.nPic ?? 4}`, report.princessName, text);
    this.imgProp.good = { ...itemGood(report.nProp, ''), quality: 4 };
    const general = Ini_Rules.ruleGeneralDict[report.nGen];
    this.genHead.source = general ? `head_${general.nHeadPic}` : '';
    this.genName.text = report.genName;
    this.eventTxt.element.animate([{ clipPath: 'inset(0 100% 0 0)' }, { clipPath: 'inset(0)' }], 240);
  }

  private hear(index: number): void {
    this._list.selectedIndex = index;
    this.isRequest = false;
    this.imgProp.visible = this.genCon.visible = false;
    this.showAdvice(0);
  }

  private showAdvice(line: number): void {
    const { nId, strName, nGuide } = this._list.selectedItem!;
    this.guideId = line < nGuide.length ? line : 0;
    this.speak(Number(nId), strName, nGuide[this.guideId] ?? '');
    this.initBtnState();
  }

  private endAdvice(): void {
    if (this.guideId < 0) return;
    this.guideId = -1;
    if (!this.isRequest) this.greet();
    this.initBtnState();
  }

  private initWarInfo(): void {
    this.btnCity.label = EarlymorningModel.instance.getAutoCityName();
    this._npclist.dataProvider = Court.getNPCArr();
  }

  private showWarTxt(): void {
    const rule = Ini_Rules.ruleEarlymorningEvents[Court.WAR];
    if (rule) this.speak(rule.officerId, rule.strName, '');
    this.isCounting = true;
    this.tick();
  }

  private readonly tick = (): void => {
    const { autowarLevel, lastMorningNpcAttackTime } = EarlymorningModel.instance;
    const enemy = Ini_Rules.ruleEarlymorningAutoWar[autowarLevel];
    if (!this.isCounting || !enemy) return;
    const facts = [['AA', enemy.strNPC], ['XX', TimeUtils.getLen(lastMorningNpcAttackTime)], ['BB', EarlymorningModel.instance.getAutoCityName()]] as const;
    this.eventTxt.text = fill(Ini_Rules.ruleEarlymorningEvents[Court.WAR]?.desc ?? '', facts);
  };

  private onWarSet(nWarLevel: number): void {
    const { autowarLevel, autowarCity } = EarlymorningModel.instance;
    if (nWarLevel === autowarLevel && autowarCity === UserInfoModel.objCity.nId) return this.showWarTxt();
    Alert.confirm(sentence('autowar_6'), () => ask('NET_COMM_EARLYMORNING_EVENT_WAR_SETUP', { level: nWarLevel }));
  }
}
