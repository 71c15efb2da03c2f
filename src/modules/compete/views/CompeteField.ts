import { WndUtils } from '../../../core/WndUtils';
import type { Group } from '../../../platform/controls/Group';
import { Component } from '../../../platform/display/Component';
import { Tween } from '../../../platform/tween';
import { hint } from '../../../ui/alerts/hints';
import { MusicAsc } from '../../../ui/sound/MusicAsc';
import { playOnce } from '../../../ui/sound/playOnce';
import type { FieldGates } from '../../../ui/field/FieldGates';
import { TweenMove } from '../../../ui/field/TweenMove';
import { arena } from '../arena';
import type { CompeteNode } from '../CompeteNode';
import type { Contest } from '../contest';
import type { Entrant, Winner } from '../ContestDataCache';
import { makeNodes, nodesOf, roundsBefore } from '../knockout';
import type { CompeteVictoryLogo } from './CompeteVictoryLogo';
import type { KnockoutTree } from './KnockoutTree';
import type { OrderControler } from './OrderControler';
import { SportsArmy } from './SportsArmy';

const CELL = 80;
/** Units a frame on the way from the waiting place into the tree. */
const PACE = 9;
/** Seconds: from the tree to the count-down, from the first result to the first fight, of every fight, from its end to the next speech. */
const [GATES, FIRST_FIGHT, ROUND, PAUSE] = [11.8, 10, 60, 2.5];
const LAST_ROUND = 5;
/** The ranking need not wait where nobody fights any more. */
const EARLY_END = 3000;

/** The ground of a knockout: armies wait on it, march into the tree, and fight their way to its centre. */
export class CompeteField extends Component {
  declare tree: KnockoutTree;
  declare ui: Group;
  declare gates: FieldGates;
  declare _victory: CompeteVictoryLogo;
  declare controller: OrderControler;
  protected readonly contest: Contest = arena;

  /** The round that is fought, from 1, the last 32, to 5, the final; 0 before. */
  time = 0;
  watchSports = false;
  /** The armies by the names of their lords. */
  readonly teamDic = new Map<string, SportsArmy>();
  /** Who stands on each waiting place, and behind them those who find none. */
  private _fieldData: (Entrant | undefined)[] = [];
  private centerNode?: CompeteNode<SportsArmy>;
  /** Who wins the present round and has not gone on yet; who wins it; who fought in it. */
  private arr: string[] = [];
  private middParamArr: string[] = [];
  private preArr: string[] = [];
  private isStartFight = false;
  private selfDead = false;
  /** Owns the speech that is still to come. */
  private readonly speech = {};

  protected override childrenCreated(): void {
    Object.assign(this.gates, { crossing: 2, upper: [-580, 1000], lower: [1313, 0], cryAfter: 0.8 });
    this.on('removed', this.clear, this);
  }

  private get ownArmy(): SportsArmy | undefined {
    return this.teamDic.get(this.contest.cache.ownName);
  }

  /** A contest begins anew with those who have come so far. */
  setFieldData(list: readonly Entrant[]): void {
    this.clear();
    this._fieldData = [...list];
    this.element.classList.add('gathering');
    const { rows, cols } = this.contest.grid;
    const own = list.findIndex(({ strName }) => this.contest.cache.isOwn(strName));
    // The player always finds a place.
    if (own >= rows * cols) {
      const place = Math.floor(Math.random() * rows * cols);
      [this._fieldData[own], this._fieldData[place]] = [this._fieldData[place], this._fieldData[own]];
    }
    this._fieldData.forEach((entrant, i) => entrant && this.addArmy(entrant, i));
    this.controller.visible = this.mayCommand;
  }

  private addArmy(entrant: Entrant, place: number): SportsArmy {
    const { cache, grid: { rows, cols, toLeft, toTop } } = this.contest;
    const army = new SportsArmy();
    army.muster(entrant, cache.shortName(entrant.strName), cache.isOwn(entrant.strName));
    this.teamDic.set(entrant.strName, army);
    this.ui.addChild(army);
    army.moving = true;
    army.visible = place < rows * cols;
    army.stepped = (place % cols) % 2 === 1;
    army.stand(army.visible ? { x: toLeft + CELL * (place % cols), y: toTop + CELL * Math.floor(place / cols) } : { x: Math.random() < 0.5 ? -100 : 1010, y: 100 + 400 * Math.random() });
    return army;
  }

  joinField(entrant: Entrant): void {
    if (this.teamDic.has(entrant.strName)) return;
    const { rows, cols } = this.contest.grid;
    const free = Array.from({ length: rows * cols }, (_, i) => i).find((i) => !this._fieldData[i]) ?? Math.max(this._fieldData.length, rows * cols);
    this._fieldData[free] = entrant;
    this.addArmy(entrant, free).shine();
  }

  leaveField(name: string): void {
    const army = this.teamDic.get(name);
    if (!army) return;
    const place = this._fieldData.findIndex((entrant) => entrant?.strName === name);
    if (place >= 0) this._fieldData[place] = undefined;
    // Whoever stood against him has won.
    const rival = this.isStartFight && army.node?.parent?.children.map(({ obj }) => obj).find((other) => other && this.arr.includes(other.strName));
    if (!rival) return this.remove(army);
    army.isDied = true;
    const rest = (names: string[]): string[] => names.filter((other) => other !== rival.strName);
    this.arr = rest(this.arr);
    if (rival === army) this.middParamArr = rest(this.middParamArr);
    this.contest.cache.showRankDelay = EARLY_END;
    this.settle(rival);
  }

  private remove(army: SportsArmy): void {
    army.node = undefined;
    army.removeFromParent();
    this.teamDic.delete(army.strName);
  }

  /** Who has been drawn takes his place in the tree, at once if that was long ago; the others go. False when the player is one of them. */
  competeTeam(names: readonly string[], isLate = false): boolean {
    const { cache } = this.contest;
    const hadOwn = !!this.ownArmy;
    for (const [name, army] of [...this.teamDic]) if (!names.includes(name)) this.remove(army);
    cache.isInTeams = names.includes(cache.ownName);
    const isOut = hadOwn && !cache.isInTeams;
    if (isOut) hint('competeModule_35');
    this.arr = this.preArr = names.filter(Boolean);
    this.time = roundsBefore(names.length);
    if (!this.watchSports) this.controller.myArmy = this.ownArmy;
    this.controller.visible = this.mayCommand;

    this.centerNode = makeNodes(names.length);
    this.tree.draw(this.centerNode);
    this.element.classList.remove('gathering');
    const leaves = nodesOf(this.centerNode).filter(({ children }) => !children.length);
    leaves.forEach((leaf, i) => {
      const name = names[i];
      if (!name) return;
      const army = this.teamDic.get(name) ?? this.addArmy({ strName: name, nType: 1, nArms: 0 }, Infinity);
      army.visible = true;
      army.node = leaf;
      if (isLate) return army.stand(leaf);
      army.element.classList.add('running');
      army.element.style.zIndex = String(leaf.y);
      TweenMove.arrive(army, PACE, { x: leaf.x, y: leaf.y - 10, onComplete: () => army.element.classList.remove('running') });
    });
    if (!isLate) {
      Tween.call(GATES, () => this.gates.countDown(1), this);
      this.speak([0, 2 * this.time + 1], [5, 6]);
    }
    return !isOut;
  }

  /** A round is fought, since so many seconds; these will win it. */
  fieldBattle(winners: readonly Winner[], late = 0): void {
    if (!this.centerNode) return;
    const isFirst = !this.isStartFight;
    this.isStartFight = true;
    this.time++;
    Tween.kill(this.speech);
    if (!isFirst) {
      // What was still to come of the last round is over.
      Tween.kill(this);
      if (!late) this.speak([2 * this.time - 1], [6]);
      this.preArr = this.middParamArr;
      // Whoever is still on his way from the last round is there now.
      for (const name of this.arr) this.settle(this.teamDic.get(name), true);
      for (const army of this.teamDic.values()) if (army.single) this.onSingleComplete(army, true);
    }
    this.arr = winners.map(({ strName }) => strName);
    // Where fewer than half are left, a result was lost on its way: whoever wins now has won there, too.
    for (let pairs = this.preArr.length / 2; this.arr.length && this.arr.length < pairs; pairs /= 2) {
      this.time++;
      for (const [name, army] of this.teamDic) if (this.arr.includes(name)) this.settle(army, true); else army.isWinner(false);
    }
    this.middParamArr = [...this.arr];
    for (const { strName, nArms } of winners) Object.assign(this.teamDic.get(strName) ?? {}, { currentNum: nArms });
    if (this.preArr.includes(this.contest.cache.ownName) && !this.arr.includes(this.contest.cache.ownName)) this.selfDead = true;
    const [begin, end] = [isFirst ? FIRST_FIGHT : 0, ROUND].map((seconds) => Math.max(seconds - late, 0));
    if (begin) Tween.call(begin, () => this.onCompeteFight(end - begin), this);
    else this.onCompeteFight(end);
  }

  private onCompeteFight(seconds: number): void {
    for (const army of this.teamDic.values()) TweenMove.killTweensOf(army, true);
    this.controller.visible = false;
    const [only, ...others] = this.arr;
    if (!others.length && this.preArr.length > 2) {
      this.contest.cache.showRankDelay = EARLY_END;
      return this.runUp(this.teamDic.get(only));
    }
    Tween.call(seconds, () => this.onAllComplete(), this);
    playOnce(MusicAsc.SHOUT);
    for (const name of [...this.arr]) {
      const node = this.teamDic.get(name)?.node;
      if (!node?.parent) continue;
      const { parent } = node;
      const [leader, other] = parent.children.flatMap(({ obj }) => obj ?? []);
      if (other) this.pit(leader, other);
      else this.goAlone(leader, name);
    }
  }

  /** Two march to the place that only one can have, and fight for it. */
  private pit(leader: SportsArmy, other: SportsArmy): void {
    leader.brother = other;
    for (const army of [leader, other]) {
      army.isMoving = true;
      army.march([[{ x: army.gapToParent.x, y: army.node!.y }, 1]], () => army.zhe(() => {
        army.charge();
        if (army.brother) Tween.call(0.5, () => army.push(), army);
      }));
    }
  }

  /** Nobody stands against him. */
  private goAlone(army: SportsArmy, name: string): void {
    army.single = army.isMoving = true;
    this.arr = this.arr.filter((other) => other !== name);
    army.march([[{ x: army.node!.parent!.x, y: army.node!.y }, 1]], () => this.onSingleComplete(army));
  }

  onSingleComplete(army: SportsArmy, isInstant = false): void {
    army.single = false;
    this.settle(army, isInstant);
  }

  /** The last who is left runs to the centre. */
  private runUp(army: SportsArmy | undefined): void {
    const node = army?.node;
    if (!army || !node?.parent) return;
    const { parent } = node;
    army.isWinner(true);
    this.tree.lay(node, 0.8);
    army.march([[{ x: parent.x, y: node.y }, 0.4], [parent, 0.4]], () => {
      army.node = parent;
      this.crown(army);
      this.runUp(army);
    });
  }

  private onAllComplete(): void {
    this.controller.visible = this.mayCommand;
    if (this.time < LAST_ROUND && this.middParamArr.length > 1) Tween.call(PAUSE, () => this.speak([2 * this.time], [6]), this.speech);
    const names = this.arr;
    this.arr = [];
    for (const name of names) this.settle(this.teamDic.get(name));
  }

  protected get mayCommand(): boolean {
    return !this.watchSports && this.contest.cache.joinSports && !this.selfDead && !!this.ownArmy;
  }

  /** A fight is over: the winner goes on, the other goes back. */
  private settle(winner: SportsArmy | undefined, isInstant = false): void {
    const node = winner?.node;
    if (!winner || !node?.parent) return;
    const { parent } = node;
    const armies = parent.children.flatMap(({ obj }) => obj ?? []);
    for (const army of armies) army.halt();
    for (const army of armies) {
      army.isWinner(army === winner);
      if (army.isDied) this.remove(army);
      else if (army === winner) this.goOn(army, node, isInstant);
      else this.goBack(army, isInstant);
    }
  }

  private goOn(army: SportsArmy, from: CompeteNode<SportsArmy>, isInstant: boolean): void {
    const parent = from.parent!;
    this.tree.lay(from, isInstant ? 0 : 0.9);
    army.node = parent;
    if (isInstant) army.stand(parent);
    else army.march([[parent, 0.9]]);
    this.crown(army);
  }

  /** The beaten go back to where they came from, the later ones past the place for which they fought. */
  private goBack(army: SportsArmy, isInstant: boolean): void {
    const node = army.node!;
    const { parent } = node;
    army.node = node;
    const { home } = army;
    if (isInstant) return army.stand(home);
    const isFar = this.time > 1 && !!parent?.parent;
    army.onReverse();
    army.march(isFar ? [[{ x: parent.x, y: node.y }, 1], [home, 2]] : [[home, 2]], () => (army.node = node));
  }

  private crown(army: SportsArmy): void {
    const isChampion = army.node === this.centerNode;
    army.element.classList.toggle('champion', isChampion);
    if (isChampion) this.element.classList.add('crowned');
  }

  competeOwnerSupply(added: number): void {
    this.controller.isSupply = true;
    if (this.ownArmy) this.competeSupply(this.contest.cache.ownName, this.ownArmy.currentNum + added);
  }

  competeSupply(name: string, total: number): void {
    const army = this.teamDic.get(name);
    if (!army) return;
    const added = total - army.currentNum;
    army.totalNum = total;
    if (added > 0) army.showSupplyEff(added);
  }

  /** The champion's banner. Whatever is still fought is over, also a last fight of which nobody has told. */
  showQB(champion: string): void {
    this._victory.setVictor(champion);
    if (this.middParamArr.length > 1) this.fieldBattle([{ strName: champion, nArms: this.teamDic.get(champion)?.currentNum ?? 0 }], ROUND);
    for (const name of this.arr) this.settle(this.teamDic.get(name), true);
    this.arr = [];
    this._victory.visible = true;
  }

  clear(): void {
    for (const owner of [this, this.speech]) Tween.kill(owner);
    this.gates.reset();
    this.tree.clear();
    this.ui.removeChildren();
    this.teamDic.clear();
    this.element.classList.remove('crowned', 'gathering');
    this._victory.visible = this.controller.visible = false;
    this.controller.myArmy = undefined;
    this.controller.isSupply = false;
    this._fieldData = [];
    this.arr = this.middParamArr = this.preArr = [];
    this.centerNode = undefined;
    this.time = 0;
    this.isStartFight = this.selfDead = false;
  }

  /** The commentators say some of their lines, each for so many seconds. */
  private speak(indexArr: number[], gapsArr: number[]): void {
    const { open, speech } = this.contest.windows;
    WndUtils.openByEvent(open, speech, { indexArr, gapsArr }, { isModal: false, yOffset: 200, touchClose: false });
  }
}
