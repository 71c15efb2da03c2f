import { WorldTimer } from '../../core/WorldTimer';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { ask } from '../ask';
import { EquipmentDictModel } from '../EquipmentDictModel';
import { HorseArrModel } from '../HorseArrModel';
import { HorseData } from '../HorseData';
import { readNumbers, toNumber, withNumbers } from '../numbers';
import { UserInfoModel } from '../UserInfoModel';
import { WingEquipDictModel } from '../WingEquipDictModel';
import { specialEquipTieUp, updateHorseEquipments } from './gear';
import { dismount, HORSE_STATE_CAMPAIGN, HORSE_STATE_NORMAL, HORSE_STATE_TRAINING, knownHorse } from './horse';

export { HORSE_STATE_ANGRY, HORSE_STATE_CAMPAIGN, HORSE_STATE_NORMAL, HORSE_STATE_TRAINING } from './horse';

const NUMBERS = [
  'nId', 'nGenId', 'nType', 'nLevel', 'fPower', 'fForce', 'fWit', 'fCommand', 'fQuick', 'nUpTime', 'nState', 'bUpgrade', 'nWaterTime', 'nPos',
] as const;

/** A horse as the server lists it: `nUpTime` seconds of its training have passed, its water ends at the moment `nWaterTime`. */
export interface HorseRecord extends Record<(typeof NUMBERS)[number], number> {
  strName: string;
}

/** Takes the server's list of horses and puts on them whatever gear is tied to them. */
export function updateHorse(list: readonly HorseRecord[]): void {
  for (const reply of list) {
    const entry = withNumbers(`horse ${reply.nId}`, reply, NUMBERS);
    if (!entry) continue;
    const known = HorseArrModel.getHorseById(entry.nId);
    const horse = known ?? new HorseData();
    const training = entry.bUpgrade === 1;
    horse.clearGear();
    horse.setData(
      entry.nId, entry.nGenId, entry.nType, entry.strName, entry.nLevel,
      entry.fPower, entry.fForce, entry.fWit, entry.fCommand, entry.fQuick,
      WorldTimer.secondsUntil(entry.nWaterTime), entry.nState, training,
      training ? trainingTime(entry.nType, entry.nLevel) - entry.nUpTime : 0, entry.nPos,
    );
    if (!known) HorseArrModel.pushHorse(horse);
    if (training) UserInfoModel.dictTimerHorse[horse.nId] = horse;
  }

  updateHorseEquipments();
  for (const equip of [WingEquipDictModel.dictHorseWing, WingEquipDictModel.dictWing].flatMap((dict) => Object.values(dict))) {
    if (HorseArrModel.getHorseById(equip.nTieHorse)) specialEquipTieUp(equip.nTieHorse, equip.nId);
    if (equip.nDelay > 0) UserInfoModel.dictTimerHorseSpecialEquip[equip.nId] = equip;
  }
}

/** Seconds that the training from this level to the next takes. */
function trainingTime(type: number, level: number): number {
  const time = toNumber(Ini_Rules.ruleHorseExpDict[level + 1]?.nTime, `nTime of horse level ${level + 1}`);
  return Math.trunc(time) * toNumber(Ini_Rules.ruleHorseDict[type]?.fUpgrade, `fUpgrade of horse type ${type}`, 1);
}

/** The player gets a horse: idle, without a rider. Its water ends at a moment, if it has drunk. */
export function newHorse(id: number, type: number, waterEnd = 0, level = 1): void {
  const rule = Ini_Rules.ruleHorseDict[type];
  const first = readNumbers(`rule of horse type ${type}`, rule, 'nPower', 'nForce', 'nWit', 'nCommand', 'nSpeed');
  const growth = readNumbers(`rule of horse type ${type}`, rule, 'fPowerAdd', 'fForceAdd', 'fWitAdd', 'fCommAdd', 'fSpeedAdd');
  if (!first || !growth) return;
  const [power, force, wit, command, quick] = first.map((value, i) => value + (level - 1) * growth[i]);
  const horse = new HorseData();
  horse.setData(id, -1, type, rule!.strName, level, power, force, wit, command, quick, WorldTimer.secondsUntil(waterEnd), HORSE_STATE_NORMAL, false, 0, 0);
  HorseArrModel.pushHorse(horse);
}

export function horseTrain(id: number, rest: number): void {
  const horse = knownHorse(id, rest);
  if (!horse) return;
  horse.nRestTime = rest;
  horse.nState = HORSE_STATE_TRAINING;
  horse.bAutoUp = true;
  UserInfoModel.dictTimerHorse[id] = horse;
}

export function speedUpTrain(id: number, rest: number): void {
  const horse = knownHorse(id, rest);
  if (horse) horse.nRestTime = rest;
}

export function horseTrainComplete(id: number): void {
  const horse = knownHorse(id);
  const growth = horse && readNumbers(`rule of horse type ${horse.nType}`, Ini_Rules.ruleHorseDict[horse.nType], 'fForceAdd', 'fWitAdd', 'fPowerAdd', 'fCommAdd', 'fSpeedAdd');
  if (!growth) return;
  const [force, wit, power, command, quick] = growth.map(Math.floor);
  horse.nLevel++;
  horse.nState = HORSE_STATE_NORMAL;
  horse.bAutoUp = false;
  horse.fForce += force;
  horse.fWit += wit;
  horse.fPower += power;
  horse.fCommand += command;
  horse.fQuick += quick;
  horse.fSpeed++;
}

/** The server says that the training lasts so many seconds more. */
export function horseTrainFail(id: number, rest: number): void {
  const horse = knownHorse(id, rest);
  if (!horse) return;
  horse.nRestTime = rest;
  UserInfoModel.dictTimerHorse[id] = horse;
}

export function horseRename(id: number, name: string): void {
  const horse = knownHorse(id);
  if (horse) horse.strName = name;
}

/** A horse that is to train on its own goes on with it once somebody rides it. */
export function rideHorse(horse: HorseData): void {
  if (horse.bAutoUp && horse.nState === HORSE_STATE_NORMAL) horse.nState = HORSE_STATE_TRAINING;
}

/** The horses of these generals go on with their training; gives the ids of those that have some left. */
export function updatePos(generals: readonly { nId: number }[]): number[] {
  const horses = horsesOf(generals.map((general) => general.nId));
  horses.forEach(rideHorse);
  return horses.filter((horse) => horse.nRestTime > 0).map((horse) => horse.nId);
}

/** A general goes to the rest house without his horse. Not for a horse that is taken off him: `horseTieOffResult` does all of that. */
export function removeHorse(generalId: number): void {
  horsesOf([generalId]).forEach(dismount);
}

export function horseCampaign(generalIds: readonly number[]): void {
  for (const horse of horsesOf(generalIds)) horse.nState = HORSE_STATE_CAMPAIGN;
}

/** They are back. How far those have come that trained when they left, the server knows. */
export function horseWithdraw(generalIds: readonly number[]): void {
  generalIds.forEach(horseLeave);
  if (horsesOf(generalIds).some(({ bAutoUp }) => bAutoUp)) ask('NET_COMM_HORSEINFO');
}

export function horseLeave(generalId: number): void {
  for (const horse of horsesOf([generalId])) horse.nState = horse.bAutoUp ? HORSE_STATE_TRAINING : HORSE_STATE_NORMAL;
}

/** The horse of each general, where he has one. */
function horsesOf(generalIds: readonly number[]): HorseData[] {
  return generalIds.filter((id) => id !== -1).map((id) => HorseArrModel.getHorseByGen(id)).filter((horse) => horse !== null);
}

/** The horse drank water for so many seconds. */
export function horseDrink(id: number, water: number): void {
  const horse = knownHorse(id, water);
  if (!horse) return;
  horse.bWater = true;
  horse.nWaterTime += water;
}

/** A horse leaves the player without its rider and its gear. */
export function horseDismantle(id: number): void {
  const horse = knownHorse(id);
  if (horse) dismount(horse);
  const { dictWing, dictHorseWing } = WingEquipDictModel;
  for (const piece of [EquipmentDictModel.dictHorseEquip, dictWing, dictHorseWing].flatMap<{ nTieHorse: number }>(Object.values)) if (piece.nTieHorse === id) piece.nTieHorse = -1;
  delete UserInfoModel.dictTimerHorse[id];
  HorseArrModel.deleteHorse(id);
}
