import { announce } from '../../../core/GEventDispatcher';
import { NormalWnd } from '../../../core/NormalWnd';
import { ExMath } from '../../../core/utils/ExMath';
import { ask } from '../../../models/ask';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { TouchPoint } from '../../../platform/display/events';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { hint } from '../../../ui/alerts/hints';
import type { ButtonManager } from '../../../ui/controls/ButtonManager';
import { TextRow } from '../../../ui/controls/TextRow';
import type { VirtualTextInput } from '../../../ui/controls/VirtualTextInput';
import { canDeclare, RELATION_LIST, ROW_COUNT, rowsOf, stretchOf } from '../diplomacy';
import { UnionEventType, type RelationChoice } from '../UnionEventType';
import { UnionUtils } from '../UnionUtils';

/** An alliance of others; without a type there is no relation. */
type Neighbour = Reply<'NET_COMM_UNIONOTHERDIPLOMACYLIST'>['arr'][number] & { nType?: number };

const nameOf = (relation: number): string => UnionUtils.getRelationName(relation);

/** All alliances, first those to which the player's has a relation. */
export class UnionDiplomacyWnd extends NormalWnd {
  declare _list: List<Neighbour>;
  declare btnUp: Button;
  declare btnDown: Button;
  declare btnJump: Button;
  declare txtJump: VirtualTextInput;
  declare lblPage: Label;
  declare _groupBox: Group;
  declare _btnBox: ButtonManager;
  private relatedDiplomacyArray: Neighbour[] = [];
  private currentPage = 1;
  private totalPage = 0;
  /** Whom he has asked for friendship. */
  private courted?: RelationChoice;

  protected override initView(): void {
    super.initView();
    this.btnUp.on('tap', () => this.currentPage > 1 && this.load(this.currentPage - 1));
    this.btnDown.on('tap', () => this.currentPage < this.totalPage && this.load(this.currentPage + 1));
    this.btnJump.on('tap', this.jump, this);
    this.txtJump.on('enter', this.jump, this);
    this.listen(UnionEventType.REFRESH_UNION_DIPLOMACY_LIST, ({ arr }) => {
      // The envoy is on his way once the list shows it: a refusal has told why he is not.
      if (arr.some(({ nAllianceId, nType }) => nAllianceId === this.courted?.unionId && nType === C.UNION_RELATION_APPLY_FRIEND)) {
        hint('union_apply_friend_message', this.courted!.unionName);
        this.courted = undefined;
      }
      this.relatedDiplomacyArray = [...arr].sort((a, b) => b.nType - a.nType);
      this.load(this.currentPage);
    });
    this.listen(UnionEventType.REFRESH_UNION_OTHER_DIPLOMACY_LIST, ({ totalNum, arr }) => {
      this.totalPage = Math.ceil((totalNum + this.relatedDiplomacyArray.length) / ROW_COUNT);
      this._list.dataProvider = rowsOf(this.currentPage, this.relatedDiplomacyArray, arr);
      this._list.selectedIndex = 0;
      this.free(true);
    });
    this.listen(UnionEventType.SHOW_UNION_BUTTON_MANAGER, this.offer);
    this.listen(UnionEventType.CLOSE_UNION_BUTTON_MANAGER, () => (this._groupBox.visible = false));
    this.listen(UnionEventType.BUTTON_UNION_DIPLOMACY_ADD, this.declareRelation);
  }

  protected override updateWindow(): void {
    this.currentPage = 1;
    this.totalPage = 0;
    this._groupBox.visible = false;
    ask('NET_COMM_UNIONDIPLOMACYLIST');
  }

  private load(page: number): void {
    this.currentPage = page;
    this.txtJump.text = String(page);
    this.free(false);
    ask('NET_COMM_UNIONOTHERDIPLOMACYLIST', stretchOf(page, this.relatedDiplomacyArray.length));
  }

  private jump(): void {
    const page = parseInt(this.txtJump.text, 10);
    if (this.btnJump.enabled && (page === 1 || (page > 1 && page <= this.totalPage))) this.load(page);
  }

  /** Pages are turned one at a time. */
  private free(on: boolean): void {
    this.btnUp.enabled = on && this.currentPage > 1;
    this.btnDown.enabled = on && this.currentPage < this.totalPage;
    this.btnJump.enabled = on;
    this.lblPage.text = `${this.currentPage}/${this.totalPage}`;
  }

  /** The menu of relations comes beside the alliance that was touched. */
  private offer(choice: RelationChoice): void {
    const own = choice.unionId === UserInfoModel.nUnionId;
    this._btnBox.refreshButton([
      ...RELATION_LIST.map((relation) => ({
        label: nameOf(relation), enabled: canDeclare(relation, choice.oldRelation, own), event: UnionEventType.BUTTON_UNION_DIPLOMACY_ADD as string, param: { ...choice, relation },
      })),
      { label: sentence('command_1'), event: UnionEventType.CLOSE_UNION_BUTTON_MANAGER as string },
    ]);
    this._groupBox.visible = true;
    const { top } = this.getBounds();
    this._groupBox.y = ExMath.clamp((choice.stageY - top) / this.scaleY - this._btnBox.height / 2 - 20, 60, this.height - this._btnBox.height - 20);
  }

  private declareRelation(choice: RelationChoice & { relation: number }): void {
    const { unionId: id, unionName, oldRelation, relation } = choice;
    const changes = (RELATION_LIST as readonly number[]).includes(oldRelation);
    const question = changes
      ? sentence('union_change_diplomacy1', unionName, nameOf(oldRelation), nameOf(relation))
      : sentence('union_change_diplomacy2', unionName, nameOf(relation));
    Alert.confirm(question, () => {
      ask('NET_COMM_UNIONDIPLOMACYADD', { id, type: relation });
      this.courted = changes && relation === C.UNION_RELATION_FRIEND ? choice : undefined;
      this._groupBox.visible = false;
    });
  }
}

export class UnionDiplomacyItem extends TextRow<Neighbour> {
  declare colStatus: Label;
  declare btnDiplomacy: Button;
  declare btnOperate: Button;
  protected readonly texts = {
    colName: 'strName', colLeader: 'strLeader', colMemberNum: 'nMemberNum', colRank: 'nRank', colMark: ({ nMark }: Neighbour) => Math.floor(nMark),
    colStatus: ({ nType = 0 }: Neighbour) => nameOf(nType),
  } as const;

  private get relation(): number {
    return this.data.nType ?? C.UNION_RELATION_NONE;
  }

  protected override childrenCreated(): void {
    this.btnDiplomacy.on('tap', (e) => this.onDiplomacy(e));
    this.btnOperate.on('tap', this.onOperate, this);
  }

  protected override dataChanged(): void {
    super.dataChanged();
    const { relation } = this;
    const asked = relation === C.UNION_RELATION_REQUEST_FRIEND;
    this.colStatus.element.dataset.state = String(relation);
    this.btnDiplomacy.label = sentence(asked ? 'Union_Applied_btnApply' : 'union_diplomacy');
    this.btnOperate.visible = relation !== C.UNION_RELATION_NONE;
    this.btnOperate.label = sentence(asked ? 'Union_Applied_btnReject' : relation === C.UNION_RELATION_APPLY_FRIEND ? 'tipCancel' : 'union_diplomacy_relieve');
  }

  private answer(type: number): void {
    ask('NET_COMM_UNIONDIPLOMACYAPPLY', { id: this.data.nAllianceId, type });
  }

  private onDiplomacy({ stageY }: TouchPoint): void {
    const { nAllianceId: unionId, strName: unionName } = this.data;
    if (this.relation === C.UNION_RELATION_REQUEST_FRIEND) return this.answer(1);
    announce(UnionEventType.SHOW_UNION_BUTTON_MANAGER, { stageY, unionId, unionName, oldRelation: this.relation });
  }

  /** Ends the relation; one that is only asked for is taken back without a question. */
  private onOperate(): void {
    const { relation, data: { nAllianceId: id, strName } } = this;
    const end = (): void => ask('NET_COMM_UNIONDIPLOMACYDELETE', { id });
    if (relation === C.UNION_RELATION_REQUEST_FRIEND) return this.answer(0);
    if (relation === C.UNION_RELATION_APPLY_FRIEND) return end();
    Alert.confirm(sentence('union_change_diplomacy3', strName, nameOf(relation)), end);
  }
}
