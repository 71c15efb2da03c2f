import type { EventName } from '../../core/GEventDispatcher';

/** The playback of battles. */
export class FightEventType {
  static readonly OPEN_FIGHT = 'open_fight';
  static readonly NET_COMM_NOTIFY_WARREPORT_REPLAY: EventName<[]> = 'NET_COMM_NOTIFY_WARREPORT_REPLAY';
  /** The player has seen a battle and is back where he was. */
  static readonly BATTLE_SEEN: EventName<[]> = 'battle_seen';
  /** Plays a report, whose text has double quotes by now. */
  static readonly PLAY_REPORT: EventName<[text: string]> = 'play_report';
  /** Fetches a report by its id, to play it. */
  static readonly FETCH_REPORT: EventName<[id: number]> = 'fetch_report';
}
