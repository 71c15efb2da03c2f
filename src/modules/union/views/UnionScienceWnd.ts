import { NormalWnd } from '../../../core/NormalWnd';
import { everySecond } from '../../../core/everySecond';
import { ask } from '../../../models/ask';
import { TimeUtils } from '../../../models/TimeUtils';
import { UnionScinceDictModel } from '../../../models/UnionScinceDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import type { InsideFrame } from '../../../ui/controls/InsideFrame';
import { TextRow } from '../../../ui/controls/TextRow';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { maxDonation } from '../donations';
import { UnionDataCache } from '../UnionDataCache';
import { UnionEventType } from '../UnionEventType';
import { UnionUtils } from '../UnionUtils';
import { writeTo } from './UnionMemberListWnd';

type Donor = Reply<'NET_COMM_UNIONSCIENCEDONATELIST'>['arr'][number];
interface Science {
  type: number;
  name: string;
}

/** The sciences of the alliance: who has given for them, and what they still need. */
export class UnionScienceWnd extends NormalWnd {
  declare protected _basePart: InsideFrame;
  declare listScience: List<Science>;
  declare _list: List<Donor>;
  declare imgScience: Picture;
  declare lblName: Label;
  declare lblIntro: Label;
  declare lblLv: Label;
  declare cavDonate: Group;
  declare lblNeed: Label;
  declare lblDonated: Label;
  declare lblTime: Label;
  declare txtDonate: VirtualTextInput;
  declare btnMax: Button;
  declare btnDonate: Button;
  declare cavUpgrade: Group;
  declare lblEndTime: Label;
  declare lblRestTime: Label;
  declare lblTip8: Label;
  private donated = 0;

  protected override initView(): void {
    super.initView();
    this._basePart.building = ConstantGlobal.BUILDING_RESERACH;
    this._basePart.person = Ini_Rules.ruleBuilding[ConstantGlobal.BUILDING_RESERACH]?.nGenPic ?? 0;
    this.listScience.on('itemTap', (e) => this.choose((e.data!.item as Science).type));
    this.btnMax.on('tap', () => (this.txtDonate.text = String(this.most)));
    this.txtDonate.on('change', this.limit, this).on('enter', this.donate, this);
    this.btnDonate.on('tap', this.donate, this);
    this.listen(UnionEventType.REFRESH_UNION_SCIENCE_DONATE_LIST, ({ nType, nGold, arr }) => {
      if (nType !== this.chosen) return;
      this._list.dataProvider = arr;
      this._list.selectedIndex = 0;
      this.donated = nGold;
      this.showDetail();
    });
    this.listen(UnionEventType.REFRESH_UNION_SCIENCE_DETAIL, (change) => {
      if (change.nType !== this.chosen) return;
      if ('nGold' in change) this.donated = change.nGold;
      // The next level begins with nothing given.
      else this.askDonors();
      this.showDetail();
    });
  }

  private get chosen(): number {
    return UnionDataCache.instance.currentSelectScienceType;
  }

  private get rule() {
    return Ini_Rules.ruleUnionScienceXml.find(({ nType }) => Number(nType) === this.chosen);
  }

  private get level(): number {
    return UnionScinceDictModel.dictUnionSciences[this.chosen]?.nLevel ?? 0;
  }

  private get most(): number {
    return maxDonation(UserInfoModel.objCity.nGold, Number(this.rule?.arrRule[this.level]?.nGold ?? 0), this.donated);
  }

  protected override updateWindow(): void {
    const sciences = Ini_Rules.ruleUnionScienceXml.map(({ nType, strName }): Science => ({ type: Number(nType), name: strName }));
    this.listScience.dataProvider = sciences;
    this.listScience.selectedIndex = 0;
    UnionDataCache.instance.currentSelectScienceType = sciences[0].type;
    this.begin();
  }

  private choose(type: number): void {
    if (type === this.chosen) return;
    UnionDataCache.instance.currentSelectScienceType = type;
    this.begin();
  }

  /** Until the server has answered, nothing is said of gifts. */
  private begin(): void {
    this.donated = 0;
    this._list.dataProvider = [];
    this.txtDonate.text = '';
    this.showDetail();
    this.askDonors();
  }

  private askDonors(): void {
    ask('NET_COMM_UNIONSCIENCEDONATELIST', { type: this.chosen });
  }

  private showDetail(): void {
    const { rule, level } = this;
    if (!rule) return;
    const science = UnionScinceDictModel.dictUnionSciences[this.chosen];
    const next = rule.arrRule[level];
    const running = !!science?.nState;
    const highest = level >= Number(rule.nTopLv);
    this.imgScience.source = `union_science_${this.chosen}`;
    this.lblName.text = rule.strName;
    this.lblIntro.text = rule.strIntro;
    this.lblLv.text = sentence('command_34_1', level);
    this.cavUpgrade.visible = running;
    this.cavDonate.visible = !running && !highest;
    this.lblTip8.visible = !running && highest;
    if (running) {
      this.lblEndTime.text = science.strEndTime;
      everySecond(this, this.countDown);
    } else if (next) {
      this.lblNeed.text = Number(next.nGold);
      this.lblDonated.text = this.donated;
      this.lblTime.text = TimeUtils.getLen(Number(next.nTime));
    }
  }

  private countDown(): boolean {
    const rest = UnionScinceDictModel.dictUnionSciences[this.chosen]?.nRestTime ?? 0;
    this.lblRestTime.text = TimeUtils.getLen(rest);
    return rest > 0;
  }

  /** An emptied field stays empty, so that another number can be typed. */
  private limit(): void {
    const wanted = parseInt(this.txtDonate.text, 10);
    this.txtDonate.text = Number.isNaN(wanted) ? '' : String(Math.min(wanted, this.most));
  }

  private donate(): void {
    const num = parseInt(this.txtDonate.text, 10);
    if (!(num > 0)) return;
    if (UserInfoModel.objCity.nGold < num) return hint('Union_Science_onDonate');
    ask('NET_COMM_UNIONSCIENCETODONATE', { type: this.chosen, num });
    this.txtDonate.text = '';
  }
}

export class UnionScienceItem extends ItemRenderer<Science> {
  declare back: Picture;
  declare scienceLabel: Label;

  protected override dataChanged(): void {
    this.back.source = `union_science_${this.data.type}`;
    this.scienceLabel.text = this.data.name;
  }
}

export class UnionScienceDonateItem extends TextRow<Donor> {
  declare btnMail: Button;
  protected readonly texts = {
    colName: 'strName', colUnionLv: ({ nLevel }: Donor) => UnionUtils.getRankName(nLevel), colMark: ({ nMark }: Donor) => Math.floor(nMark), colCity: 'nCity', colDonated: 'nDonated',
  } as const;

  protected override childrenCreated(): void {
    this.btnMail.on('tap', () => writeTo(this.data.strName));
  }
}
