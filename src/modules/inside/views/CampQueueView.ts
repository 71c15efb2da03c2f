import { listen } from '../../../core/listen';
import { ask } from '../../../models/ask';
import type { EnlistData } from '../../../models/EnlistData';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import { Component } from '../../../platform/display/Component';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { ArmyEventType } from '../../army/ArmyEventType';
import { placesOf, QueueItem, type Place } from './QueueItem';

/** The batches of soldiers that the camp trains. */
export class CampQueueView extends Component {
  declare _list: List<Place<EnlistData>>;

  protected override childrenCreated(): void {
    this._list.selectable = false;
    this.on('added', this.refreshView, this);
    const changes = [
      ArmyEventType.NET_COMM_CAMPQUEUE_REPLAY, ArmyEventType.NET_COMM_CAMPENLISTRWQUEST_REPLAY, ArmyEventType.NET_COMM_CAMPENLISTCOMPLETE_REPLAY,
      ArmyEventType.NET_COMM_CAMPCANCEL_REPLAY, ArmyEventType.NET_COMM_CAMPSPEEDUP_REPLAY,
    ];
    for (const event of changes) listen(this, event, () => this.refreshView());
  }

  refreshView(): void {
    this._list.dataProvider = placesOf(UserInfoModel.arrTimerEnlist.filter(({ nState }) => nState > 0));
  }
}

export class CampQueueItem extends QueueItem<EnlistData> {
  declare men: Group;
  declare flag: Picture;
  declare _txtName: Label;
  protected readonly speedUp = { command: 'NET_COMM_CAMPSPEEDUP' } as const;

  protected override dataChanged(): void {
    super.dataChanged();
    const { job } = this.data;
    this.flag.visible = !job;
    this.men.visible = !!job;
    this._txtName.text = job ? `${Ini_Rules.ruleArmyDict[job.nType]?.strName ?? ''} ${job.nNum}` : '';
    this.men.element.classList.toggle('drilling', this.itemIndex === 0);
    if (job) for (const man of this.men.children as Picture[]) man.source = `army_${job.nType}_1`;
  }

  protected cancel({ nDBId: DBId }: EnlistData): void {
    ask('NET_COMM_CAMPCANCEL', { DBId });
  }
}
