/*
 * Lets the player pick one of the entrants that data.type allows and joins the match with him. The
 * list is rebuilt when the window updates and when armies change. The choice goes through choose
 * into HorseDataCache as an index, and onJoin reads it back, so that index has meaning only for
 * the present entrants array.
 */
import { NormalWnd } from '../../../core/NormalWnd';
import type { Button } from '../../../platform/controls/Button';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { whenArmiesChange } from '../../../ui/utils/whenArmiesChange';
import { joinMatch, MATCH_HORSE } from '../../general/match';
import { entrantsFor, noneFor, type Entrant } from '../entrants';
import { HorseDataCache } from '../HorseDataCache';

/** The player chooses who goes to a match, or which horse to the race. */
export class MathGenSelectWnd extends NormalWnd<{ type: number }> {
  declare _picture: Picture;
  declare _btnOK: Button;
  declare _list: List<Entrant>;
  private entrants: Entrant[] = [];

  protected override initView(): void {
    super.initView();
    this._list.on('change', () => this.choose(this._list.selectedIndex));
    this._btnOK.on('tap', this.onJoin, this);
    whenArmiesChange(this, this.list);
  }

  protected override updateWindow(): void {
    this._title!.text = sentence(this.question);
    // Forgets the former choice: list then finds no id to keep and selects the first entrant.
    this.entrants = [];
    this.list();
  }

  /** Whoever is chosen stays so as long as he can go. */
  private list(): void {
    // Read before the array is replaced, since the old index points into the old array.
    const chosen = this.entrants[this._list.selectedIndex]?.nId;
    this._list.none = sentence(noneFor(this.data.type));
    this._list.dataProvider = this.entrants = entrantsFor(this.data.type);
    // Matched by id because positions shift: an entrant who moves from 2 to 1 stays chosen at 1.
    // One who is gone gives -1, which is raised to 0.
    this._list.selectedIndex = Math.max(this.entrants.findIndex(({ nId }) => nId === chosen), 0);
    this.choose(this._list.selectedIndex);
  }

  private get question(): string {
    return this.data.type === MATCH_HORSE ? 'Dlg_MatchGenSelect_Horse' : 'Dlg_MatchGenSelect_Gen';
  }

  private choose(index: number): void {
    HorseDataCache.instance.matchSelectedIndex = index;
    this._picture.source = this.entrants[index]?.picture ?? '';
  }

  private onJoin(): void {
    const chosen = this.entrants[HorseDataCache.instance.matchSelectedIndex];
    if (!chosen) return hint(this.question);
    joinMatch(this.data.type, chosen.nGenId, () => this.close());
  }
}
