import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Reply } from '../../../net/messages';
import { TOURNAMENT_PLACES } from '../../../rules/contests';
import { ArmyField } from '../../../ui/field/ArmyField';
import type { FieldArms } from '../../../ui/field/FieldArms';
import type { Lines } from '../../../ui/field/lines';
import { FreeFightModel } from '../FreeFightModel';

type Fighter = Reply<'NET_COMM_FREEFIGHT_OTHER_JOIN'>;

const ROWS = 4;
/** Seconds in which a newcomer or a turncoat takes his place. */
const MARCH = 1.2;

/** The field of the tournament: two sides of twenty armies. Who wants to the other side waits until there is room, or swaps with another who does. */
export class FreeFightField extends ArmyField {
  protected readonly lines: Lines = { leftBase: 390, rightBase: 510, toTop: 215, colGap: 95, rowGap: 84, slant: 4, approach: 35, clash: [57, 25] };
  protected readonly CDTime = 45;
  protected readonly attackRequest = 'NET_COMM_FREEFIGHT_ATTACK';
  /** Those who wait for a place on the other side, the first first. */
  private waitList: string[] = [];

  setFieldData(fighters: readonly Fighter[]): void {
    this.clear();
    for (const fighter of fighters) this.place(fighter, 0);
  }

  joinFieldReplay(fighter: Fighter): void {
    this.leaveFieldReplay(fighter.strName);
    this.place(fighter, MARCH);
  }

  leaveFieldReplay(name: string): void {
    this.removeArmy(name);
    this.waitList = this.waitList.filter((waiting) => waiting !== name);
  }

  override clear(): void {
    super.clear();
    this.waitList = [];
  }

  private armiesOf(side: number): FieldArms[] {
    return [...this.teamDic.values()].filter(({ nSide }) => nSide === side);
  }

  /** The first free place of a side, from the front row back; nothing when all are taken. */
  private freePost(side: number): { col: number; row: number } | undefined {
    const taken = new Set(this.armiesOf(side).map(({ col, row }) => ROWS * col + row));
    const place = Array.from({ length: TOURNAMENT_PLACES }, (_, i) => i).find((i) => !taken.has(i));
    return place === undefined ? undefined : { col: Math.floor(place / ROWS), row: place % ROWS };
  }

  private place({ nImage: nType, ...fighter }: Fighter, seconds: number): void {
    const post = this.freePost(fighter.nSide);
    if (!post) return;
    const army = this.addArmy({ ...fighter, nType });
    // He comes from his own camp.
    if (seconds) army.moveTo({ x: fighter.nSide === 1 ? -150 : 1050, y: 300 });
    this.post(army, fighter.nSide, post, seconds);
  }

  /** Whether the player can go over: there has to be room, and somebody has to stay behind. */
  get canChangeSide(): boolean {
    const own = this.ownArmy;
    if (!own) return false;
    const others = this.armiesOf(3 - own.nSide);
    return (others.length < TOURNAMENT_PLACES || others.some(({ isDead }) => isDead)) && this.armiesOf(own.nSide).length > 1;
  }

  changeSide(name: string): void {
    const army = this.teamDic.get(name);
    if (!army) return;
    const [from, to] = [army.nSide, 3 - army.nSide];
    const other = this.waitList.map((waiting) => this.teamDic.get(waiting)!).find(({ nSide }) => nSide === to);
    const [own, free] = [{ col: army.col, row: army.row }, other ? { col: other.col, row: other.row } : this.freePost(to)];
    if (!free) {
      if (!this.waitList.includes(name)) this.waitList.push(name);
      return;
    }
    this.post(army, to, free, MARCH);
    if (!other) return;
    this.post(other, from, own, MARCH);
    this.waitList = this.waitList.filter((waiting) => waiting !== other.strName);
  }

  override fieldBattle(name1: string, arms1: number, name2: string, arms2: number): void {
    const [attacker, defender] = [this.teamDic.get(name1), this.teamDic.get(name2)];
    if (!attacker || !defender) return;
    const model = FreeFightModel.instance;
    model.saveArmKillData(name1, Math.max(defender.currentNum - arms2, 0));
    model.saveArmKillData(name2, Math.max(attacker.currentNum - arms1, 0));
    const [winner, loser] = arms1 <= 0 ? [name2, name1] : arms2 <= 0 ? [name1, name2] : [];
    if (winner) {
      model.saveArmStraightData(winner);
      model.resetArmStraightData(loser!);
    }
    super.fieldBattle(name1, arms1, name2, arms2);
  }

  /** New soldiers: whoever had fallen stands again. */
  onSupply(name: string, soldiers: number): void {
    const army = this.teamDic.get(name);
    if (!army) return;
    army.muster({ nArms: Math.max(army.currentNum, 0) + soldiers });
    if (name === UserInfoModel.strNickName) this.isFighting = false;
  }
}
