import type { EventName } from '../../core/GEventDispatcher';
import type { RequestWith } from '../../net/messages';
import type { RoomDataCache } from './RoomDataCache';
import type { RoomMember } from './RoomMember';

/** What the rooms of one kind call their own. */
export interface RoomKind<M extends RoomMember = RoomMember> {
  readonly cache: RoomDataCache<M>;
  readonly member: new () => M;
  /** What the captain asks for, and how the others leave. */
  readonly begin: RequestWith<object>;
  readonly invite: RequestWith<object>;
  readonly disband: RequestWith<object>;
  readonly kick: RequestWith<{ name: string }>;
  readonly leave: RequestWith<object>;
  /** What is announced when somebody comes, goes or changes his place. */
  readonly news: readonly EventName[];
  /** For which kind of war its members can inspire their generals; 0 for none. */
  readonly war: number;
  /** Opens what can be known of a member. */
  showMember(member: M): void;
  /** Opens the map from which one comes to these rooms. */
  showMap(): void;
}
