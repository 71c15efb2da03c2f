import { ask } from '../../models/ask';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { RequestWith } from '../../net/messages';
import type { Group } from '../../platform/controls/Group';
import { Component } from '../../platform/display/Component';
import { hint } from '../alerts/hints';
import { MusicAsc } from '../sound/MusicAsc';
import { playOnce } from '../sound/playOnce';
import { FieldArms } from './FieldArms';
import { meetingOf, placeOf, type Lines, type Post } from './lines';

/** The longest name is so wide on a phone. */
const NAME = 111;

export interface Fighter {
  strName: string;
  nType: number;
  nArms: number;
  nSide?: number;
}

/** A field on which the armies of many players face each other. The player touches an enemy to attack him; the server tells how each fight ends. */
export abstract class ArmyField extends Component {
  declare armyGroup: Group;
  declare effGroup: Group;
  declare nameGroup: Group;
  /** The gates are open. */
  isStart = true;
  /** The player's own attack is under way. */
  isFighting = false;
  /** The armies by the names of their lords. */
  readonly teamDic = new Map<string, FieldArms>();
  protected abstract readonly lines: Lines;
  protected abstract readonly CDTime: number;
  protected abstract readonly attackRequest: RequestWith<{ name: string }>;

  protected get ownArmy(): FieldArms | undefined {
    return this.teamDic.get(UserInfoModel.strNickName);
  }

  protected addArmy(fighter: Fighter): FieldArms {
    const army = new FieldArms();
    army.CDTime = this.CDTime;
    army.muster(fighter);
    army.enterField(this.armyGroup, this.effGroup, this.nameGroup);
    army.on('tap', () => this.attack(army));
    const free = (): void => {
      if (army === this.ownArmy) this.isFighting = false;
    };
    army.on(FieldArms.USER_UNFIGHTING, free).on(FieldArms.ARMS_DIE, () => {
      free();
      this.onArmsDie(army);
    });
    this.teamDic.set(fighter.strName, army);
    return army;
  }

  protected onArmsDie(_army: FieldArms): void {}

  protected removeArmy(name: string): void {
    this.teamDic.get(name)?.removeFromParent();
    this.teamDic.delete(name);
  }

  /** Sends an army to its place in the line of a side. */
  protected post(army: FieldArms, nSide: number, { col, row }: Post, seconds = 0): void {
    army.muster({ nSide });
    Object.assign(army, { col, row, stepped: this.lines.colGap < NAME && col % 2 === 1 });
    army.moveTo(placeOf(this.lines, nSide, { col, row }), seconds);
  }

  clear(): void {
    for (const name of [...this.teamDic.keys()]) this.removeArmy(name);
    this.isFighting = false;
  }

  private attack({ strName, nSide, isDead }: FieldArms): void {
    const own = this.ownArmy;
    if (!this.isStart || !own?.nSide || own.isDead || isDead || nSide === own.nSide) return;
    if (this.isFighting) return void (own.isFighting && hint('FieldModule45'));
    this.isFighting = true;
    ask(this.attackRequest, { name: strName });
  }

  /** Plays a fight, given the soldiers that both have left. */
  fieldBattle(name1: string, arms1: number, name2: string, arms2: number): void {
    const [attacker, defender] = [this.teamDic.get(name1), this.teamDic.get(name2)];
    if (!attacker || !defender) return;
    attacker.startFight(arms1, meetingOf(this.lines, attacker.nSide, defender));
    defender.startFight(arms2);
    playOnce(MusicAsc.SHOUT);
  }
}
