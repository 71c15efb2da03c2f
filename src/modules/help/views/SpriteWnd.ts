import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Scroller } from '../../../platform/controls/Scroller';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { hint } from '../../../ui/alerts/hints';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { getHelpTitles, mark, type Article, type Heading } from '../articles';
import { HelpDataCache } from '../HelpDataCache';
import { HelpEventType } from '../HelpEventType';
import { HelpProxy } from '../HelpProxy';

/** Help to read up: articles under headings, and a search through all of them. */
export class SpriteWnd extends NormalWnd {
  declare txtName: VirtualTextInput;
  declare btnSearch: Button;
  declare btnHome: Button;
  declare _scroller: Scroller;
  declare _listTitle: List<Heading>;
  declare _tascroller: Scroller;
  declare taContent: List<Article & { keyword: string }>;
  private _keyword = '';
  private readonly openSign = new Set<string>();

  protected override initView(): void {
    super.initView();
    this.txtName.followDistance = 0;
    this.txtName.on('enter', this.onSearchByKey, this);
    this.btnSearch.on('tap', this.onSearchByKey, this);
    this.btnHome.on('tap', this.onSearchByHome, this);
    this.listen(HelpEventType.MSG_OPEN_SPRITEITEM, this.openSprite);
    this.listen(HelpEventType.REFRESH_SPRITE_VIEW, this.onSearchById);
  }

  protected override updateWindow(): void {
    this.openSign.clear();
    this.showTitles();
    this.onSearchByHome();
  }

  private showTitles(): void {
    const place = this._scroller.scrollV;
    this._listTitle.dataProvider = getHelpTitles(this.openSign);
    this._scroller.scrollV = place;
  }

  private openSprite({ id }: { id: string }): void {
    if (!this.openSign.delete(id)) this.openSign.add(id);
    this.showTitles();
  }

  private onSearchByHome(): void {
    this.resetSearch();
    const articles = Object.values(Ini_Rules.ruleHelpSpriteHomeDict).flatMap((article) => article ?? []);
    this.fillArticle(articles.map(({ nTitle, nContent }) => ({ title: nTitle, content: nContent })));
  }

  private onSearchById(): void {
    this.resetSearch();
    void this.receive(HelpProxy.instance.getArticle(HelpDataCache.instance.openSpriteId));
  }

  private onSearchByKey(): void {
    const { text } = this.txtName;
    if (!text.trim()) return;
    this._keyword = text;
    void this.receive(HelpProxy.instance.search(text));
  }

  private resetSearch(): void {
    this._keyword = this.txtName.text = '';
  }

  private async receive(reply: Promise<Article[] | undefined>): Promise<void> {
    const articles = await reply;
    if (articles) this.fillArticle(articles);
    else hint('sprite_search_fault');
  }

  private fillArticle(articles: readonly Article[]): void {
    this.taContent.dataProvider = articles.map((article) => ({ ...article, keyword: this._keyword }));
    this._tascroller.scrollV = 0;
  }
}

/** An article under its own title. */
export class SpriteArticle extends ItemRenderer<Article & { keyword: string }> {
  declare lblTitle: Label;
  declare lblContent: Label;

  protected override dataChanged(): void {
    const { title, content, keyword } = this.data;
    this.lblTitle.textFlow = mark(title, keyword);
    this.lblContent.textFlow = mark(content, keyword);
  }
}
