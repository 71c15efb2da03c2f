import { announce } from '../../../core/GEventDispatcher';
import type { GeneralData } from '../../../models/GeneralData';
import { ToggleButton } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { WorldmapCampaignUtils } from '../WorldmapCampaignUtils';
import { WorldmapEventType } from '../WorldmapEventType';
import type { Candidate } from '../WorldmapStragetyUtils';

/** A place of the formation with the general who stands there. */
export class Post extends ToggleButton {
  protected static override readonly css: string = 'd t post';
  private readonly spirit = this.addChild(new Picture());
  private _general?: GeneralData;

  constructor() {
    super();
    this.spirit.look = 'spirit';
  }

  get general(): GeneralData | undefined {
    return this._general;
  }

  set general(general: GeneralData | undefined) {
    this._general = general;
    this.element.classList.toggle('empty', !general);
    // What does not fit goes on below, after his title or four signs.
    this.label = general?.strName.replace(/^([^·]*·|[^·]{4})/, '$1\u200b') ?? '';
    this.hint = general ? '' : sentence('army_2');
    this.icon = general ? `head_${Ini_Rules.ruleGeneralDict[general.nType]?.nHeadPic ?? 0}` : '';
    this.enabled = !!general && isAble(general);
  }

  set inspired(icon: string) {
    this.spirit.source = this.enabled ? icon : '';
  }

  protected override choose(): void {
    super.choose();
    const { nId: gId, nPos: pos } = this.general!;
    WorldmapCampaignUtils.setItemSeleted(gId, this.selected);
    announce(WorldmapEventType.MSG_CAMPAIGNGENITEM_SELECTED, { from: 2, gId, pos, selected: this.selected });
  }
}

/** Neither out already nor in the service of another. */
export const isAble = ({ nState, nAdjutantFlag }: GeneralData): boolean => nState < 2 && nAdjutantFlag === 0;

/** The twelve places of the city's formation: front, middle and rear. Those who go are ticked. */
export class FormationBoard extends Component {
  declare lblTitle: Label;
  private posts: Post[] = [];

  protected override childrenCreated(): void {
    // It stands upright, where a colon has no place.
    this.lblTitle.text = sentence('Dlg_Campaign_Embattle1').replace(/：$/, '');
    this.posts = Array.from({ length: 12 }, (_, pos) => this.partNamed<Post>(`btnGen${pos + 1}`));
  }

  set generals(generals: readonly GeneralData[]) {
    this.posts.forEach((post, pos) => (post.general = generals.find(({ nPos }) => nPos === pos)));
    this.mark();
  }

  /** Shows who is ticked. */
  mark(): void {
    for (const post of this.posts) post.selected = post.enabled && WorldmapCampaignUtils.isItemSelected(post.general!.nId);
  }

  /** Those who are ticked, in the order of their places. */
  get chosen(): GeneralData[] {
    return this.posts.filter(({ selected }) => selected).map(({ general }) => general!);
  }

  /** All twelve places, with whoever stands there. */
  get candidates(): Candidate[] {
    return this.posts.map(({ selected, general }) => ({ selected, data: general }));
  }

  /** What raises the spirit of those who can go. */
  set inspired(icon: string) {
    for (const post of this.posts) post.inspired = icon;
  }
}
