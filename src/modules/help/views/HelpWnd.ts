import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { Component } from '../../../platform/display/Component';
import { sentence } from '../../../rules/LangPack2';
import { offerTurns } from '../../../ui/utils/Pages';
import { HelpDataCache } from '../HelpDataCache';
import { HelpEventType } from '../HelpEventType';
import * as pages from './pages';

type Topic = readonly [name: string, picture: number, view: new () => Component];

/** In the order of their numbers, which begin with 1. */
const topics: readonly Topic[] = [
  ['helpPushMap_6', 26, pages.PushMapView], ['helpPushMap_24', 28, pages.UniqueView], ['help1', 1, pages.DevelopCityView],
  ['help2', 2, pages.FightView], ['upBuilding', 22, pages.GuideView], ['catchGen', 24, pages.Guide2View], ['rob', 25, pages.Guide3View],
  ['DominModule_9', 29, pages.DominView], ['help3', 3, pages.RecruitingView], ['help4', 4, pages.TrainingView],
  ['zhuangbeishengji', 23, pages.EquipUpView], ['Dlg_Help7', 5, pages.UnionWarView], ['help5', 6, pages.GenSkillView],
  ['help6', 7, pages.BattleView], ['Dlg_Help6', 8, pages.CompeteView], ['help7', 9, pages.CityWinsView],
  ['helpPushMap_23', 27, pages.AdjutantView], ['help8', 10, pages.TreasureWinsView], ['help9', 11, pages.TechnologyView],
  ['help10', 12, pages.EquipmentView], ['Dlg_Help1', 13, pages.FieldView], ['help11', 14, pages.RefineryEquipmentView],
  ['help12', 15, pages.PetView], ['noSecond', 16, pages.WushuangView], ['Dlg_Help5', 17, pages.HorseView], ['Dlg_Help2', 18, pages.VeinView],
  ['Dlg_Help3', 19, pages.BronzenView], ['Dlg_Help4', 20, pages.GodView], ['demon_fight', 21, pages.DemonView],
];
const ROWS = 8;

/** The help book: a list of topics, and the page of the one that is chosen. */
export class HelpWnd extends NormalWnd {
  declare _listTitle: List<Topic>;
  declare prebtn: Button;
  declare nextbtn: Button;
  declare lblPage: Label;
  declare _scroller: Scroller;
  /** The page of the list, from 1. */
  private _page = 1;
  /** The topics' pages, each made when it is first read. */
  private readonly views = new Map<Topic, Component>();

  protected override initView(): void {
    super.initView();
    this._listTitle.on('itemTap', (e) => this.choose(e.data!.index));
    this.prebtn.on('tap', () => this.turn(-1));
    this.nextbtn.on('tap', () => this.turn(1));
    this.listen(HelpEventType.REFRESH_VIEW, this.refreshView);
    HelpDataCache.instance.currentType ||= HelpDataCache.HELP_PUSHMAP;
    this.turn(0);
    this.refreshView();
  }

  private turn(by: number): void {
    const last = Math.ceil(topics.length / ROWS);
    this._page = Math.min(Math.max(this._page + by, 1), last);
    this._listTitle.dataProvider = topics.slice((this._page - 1) * ROWS, this._page * ROWS);
    this.lblPage.text = `${this._page}/${last}`;
    offerTurns(this.prebtn, this.nextbtn, this._page, last);
    this.mark();
  }

  /** Only the row of the present topic is marked, and only on its page of the list. */
  private mark(): void {
    const row = HelpDataCache.instance.currentType - 1 - (this._page - 1) * ROWS;
    this._listTitle.selectedIndex = row < ROWS ? row : -1;
  }

  private choose(row: number): void {
    HelpDataCache.instance.currentType = (this._page - 1) * ROWS + row + 1;
    this.refreshView();
  }

  private refreshView(): void {
    const topic = topics[HelpDataCache.instance.currentType - 1];
    this.mark();
    if (!topic) {
      this._scroller.viewport = undefined;
      return;
    }
    const [name, , View] = topic;
    if (!this.views.has(topic)) this.views.set(topic, new View());
    this._scroller.viewport = this.views.get(topic);
    this._scroller.scrollV = 0;
    this._title!.text = sentence(name);
  }
}

export class HelpBtnItem extends ItemRenderer<Topic> {
  declare _lblName: Label;
  declare _imgHelp: Picture;

  protected override dataChanged(): void {
    const [name, picture] = this.data;
    this._lblName.text = sentence(name);
    this._imgHelp.source = `help_help${picture}`;
  }
}
