/*
 * Shows the meridians of the current general under tabs, with one more tab for making bronze men.
 * updateWindow takes the general, builds the tabs and chooses the newest meridian; choose() then
 * switches between the chart and the making view, and refreshView fills the chart for
 * selectedIndex. Replies to upgrades and won battles come back through refreshView, since progress
 * is read anew there each time. The tab marked in the bar and the meridian shown are kept apart,
 * and may differ after a new tab appears.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { TabBar } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { GeneralDataCache } from '../../general/GeneralDataCache';
import { HelpDataCache } from '../../help/HelpDataCache';
import { HelpUtils } from '../../help/HelpUtils';
import { bonusText, meridians, openMeridians, POINTS, progressOf, within } from '../meridians';
import { VeinEventType } from '../VeinEventType';
import type { BronzeMakeView } from './BronzeMakeView';
import { VeinComponent } from './VeinComponent';

/** A general looks into himself: his meridians, and the bronze men that light them. */
export class VeinWnd extends NormalWnd {
  declare _lblName: Label;
  declare _veinBg: Picture;
  declare _attrTab: TabBar;
  declare _btnHelp: Button;
  declare sitter: Picture;
  declare chart: Group;
  declare scroll: Group;
  declare lblTitle: Label;
  declare lblAbout: Label;
  declare lblGives: Label;
  declare lblNow: Label;
  declare bronzeMakeView: BronzeMakeView;
  private readonly view = new VeinComponent();
  private genId = 0;
  /** The place of the meridian shown. */
  private selectedIndex = 0;
  /** How many meridians have a tab. */
  private open = 0;

  protected override initView(): void {
    super.initView();
    this.chart.addChild(this.view);
    this._btnHelp.on('tap', () => HelpUtils.open(HelpDataCache.HELP_VIEN));
    this._attrTab.on('itemTap', (e) => this.choose(e.data!.index));
    this.listen(VeinEventType.NET_COMM_VEIN_UPGRADE_REPLAY, ({ vein }) => {
      this.refreshView();
      hint('VeinModule17', Ini_Rules.ruleVeinDict[vein]?.strName ?? '');
    });
    // A lost battle changes nothing here. After a won one the chart is redrawn first, and then a
    // tab is added if another meridian has opened.
    this.listen(VeinEventType.NET_COMM_VEIN_WAR_REPLAY, ({ win }) => {
      if (!win) return;
      this.refreshView();
      this.buildTabs();
    });
  }

  protected override updateWindow(): void {
    const general = GeneralArrModel.getGeneralById(GeneralDataCache.instance.currentGenId);
    // Without a general the id falls back to 0, and the name and the sitter stay empty.
    this.genId = general?.nId ?? 0;
    this._lblName.text = general?.strName ?? '';
    this.sitter.source = general ? `practice_sit_${Ini_Rules.ruleGeneralDict[general.nType]?.nGenPic}` : '';
    // The count is cleared because buildTabs does nothing when it is unchanged; otherwise the tabs
    // would keep the mark of the last visit when two generals have equally many open.
    this.open = 0;
    this.buildTabs();
    this.choose(this.open - 1);
  }

  /** A tab for each meridian that is open, and the bronze men behind them. A new one is marked; the view stays until it is touched. */
  private buildTabs(): void {
    const open = openMeridians(progressOf(this.genId));
    if (open === this.open) return;
    this.open = open;
    // With 3 open meridians the tabs 0 to 2 are theirs and tab 3 is the making of bronze men.
    // choose() relies on that last place.
    this._attrTab.dataProvider = [...meridians.slice(0, open).map(({ title }) => title), 'VeinModule5'].map((title) => sentence(title));
    this._attrTab.selectedIndex = open - 1;
  }

  private choose(tab: number): void {
    const isMaking = tab >= this.open;
    // The making tab leaves selectedIndex alone, so a reply that comes in meanwhile still
    // refreshes a real meridian.
    if (!isMaking) this.selectedIndex = tab;
    this.bronzeMakeView.visible = isMaking;
    this.scroll.visible = this.chart.parent!.visible = !isMaking;
    if (isMaking) this.bronzeMakeView.initView();
    else this.refreshView();
  }

  private refreshView(): void {
    const { title, about, gives, kind } = meridians[this.selectedIndex];
    const progress = progressOf(this.genId);
    // Whole means that at least POINTS acupoints are lit; it changes both the background and the
    // look of the sitter.
    const isWhole = within(progress, this.selectedIndex).lit >= POINTS;
    this._veinBg.source = isWhole ? 'vein_veinLightBg' : 'vein_veinBg';
    this.sitter.element.classList.toggle('lit', isWhole);
    this.lblTitle.text = sentence(title);
    this.lblAbout.text = sentence(about);
    this.lblGives.text = gives.map((key) => sentence(key)).join('');
    this.lblNow.text = bonusText(progress, kind);
    this.view.show(this.selectedIndex, this.genId);
  }
}
