/*
 * Checks the reckoning of acupoint states and the way VeinProxy changes the models on each answer.
 * The proxies are real and replies are fed to them as if from the server; the tests then read the
 * models, the requests that followed and the notices announced. Every test starts from the same
 * general and stocks, laid out in beforeEach.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { GEventDispatcher } from '../../core/GEventDispatcher';
import { GlobalMessage } from '../../core/GlobalMessage';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { PropDictModel } from '../../models/PropDictModel';
import { generalRecord, serveGeneralRules } from '../../models/testing/generals';
import { serveRules } from '../../models/testing/rules';
import { UserInfoModel } from '../../models/UserInfoModel';
import { VeinDictModel } from '../../models/VeinDictModel';
import { NetCmd } from '../../net/NetCmd';
import { Server } from '../../net/Server';
import { asked, reply } from '../../net/testing/server';
import { LangPack2 } from '../../rules/LangPack2';
import { GeneralProxy } from '../general/GeneralProxy';
import { holeStates, openMeridians } from './meridians';
import { VeinEventType } from './VeinEventType';
import { VeinProxy } from './VeinProxy';

const [GENERAL, STATUE, MAN] = [1, 129, 125];
// Texts come back as their own keys, so no language pack is needed.
vi.spyOn(LangPack2, 'sentence').mockImplementation((key) => key);
vi.spyOn(GlobalMessage.getInstance(), 'showText').mockReturnValue();
serveGeneralRules();
// Acupoint n gives 20 times n force and costs n bronze men, so totals and prices can be told apart
// by their numbers.
serveRules({ channel: [1, 2, 3].map((nSeq) => ({ nSeq, fForces: 20 * nSeq, fWit: 1, fPower: 2, fCommand: 3, fSpeed: 4, nProp: { _: MAN, $: { num: nSeq } } })) });
// Touching the instances creates the proxies, which register their answers; without them the
// replies below would change nothing.
void [GeneralProxy.instance, VeinProxy.instance];

beforeEach(() => {
  UserInfoModel.objCity.nId = 1;
  GeneralArrModel.clear();
  VeinDictModel.clear();
  PropDictModel.dictProp = { [STATUE]: 9, [MAN]: 9 };
  reply('NET_COMM_GENERALINFO', { arrayGeneral: [{ ...generalRecord(GENERAL), nIsUpgrade: 0, nHasAdjutant: 0, nAdjArr: [] } as never] });
  // Drops the requests noted during the set-up, so a test sees only its own.
  asked();
});

// 0 closed, 1 its demon waits, 2 broken through, 3 lit, 4 the next to be lit.
test.each([
  [{ vein: 0, war: 0 }, 1, '1000000000000000', '0000000000000000'],
  [{ vein: 3, war: 5 }, 1, '3334210000000000', '0000000000000000'],
  [{ vein: 10, war: 20 }, 2, '3333333333422222', '2222100000000000'],
  [{ vein: 16, war: 16 }, 2, '3333333333333333', '1000000000000000'],
  [{ vein: 80, war: 80 }, 5, '3333333333333333', '3333333333333333'],
])('%j opens %i meridians', (progress, open, first, second) => {
  // In the second row three are lit, so place 3 is next, 4 is broken through and the demon waits
  // at 5. In the third, 20 beaten demons less 16 leave four broken through on the second meridian.
  expect([openMeridians(progress), holeStates(progress, 0).join(''), holeStates(progress, 1).join('')]).toEqual([open, first, second]);
});

test('an acupoint that is lit strengthens its general in place of the one before, and takes its bronze men', () => {
  const force = (): number => GeneralArrModel.getGeneralById(GENERAL)!.stats[0];
  const bare = force();
  for (const nVein of [1, 2]) reply('NET_COMM_VEIN_UPGRADE', { nGen: GENERAL, nVein, nResult: 1 });
  reply('NET_COMM_VEIN_UPGRADE', { nGen: GENERAL, nVein: 3, nResult: -1 });
  // The force rises by 40, the value of the second alone, not 60. The men fall from 9 by 1 and 2
  // to 6, and the refused third changes nothing.
  expect([force() - bare, PropDictModel.dictProp[MAN], VeinDictModel.dictVein[GENERAL].vein]).toEqual([40, 6, 2]);
});

test('a beaten heart demon counts wherever it was met; only the current city hears of its battle', () => {
  reply('NET_COMM_VEIN_WAR', { nResult: 1, nCityId: 2, arrGen: [4], nGenTar: GENERAL, nVein: 6 });
  // The battle was in city 2 while city 1 is current: the demon is recorded, yet nothing is asked.
  expect([VeinDictModel.dictVein[GENERAL].war, asked()]).toEqual([6, []]);
  reply('NET_COMM_VEIN_WAR', { nResult: 2, nCityId: 1, arrGen: [4, 5], nGenTar: GENERAL, nVein: 7 });
  // Result 2 is a defeat, so the record stays at 6, but the report and the resources are still
  // asked for.
  expect([VeinDictModel.dictVein[GENERAL].war, asked()]).toEqual([6, [['NET_COMM_WARROBRESULT', { city: 1, arr: [4, 5] }], ['NET_COMM_SOURCEINFO', undefined]]]);
});

test('bronze is cast from a piece and statues; each answer meets the slot that asked', () => {
  const outcomes: unknown[] = [];
  GEventDispatcher.instance.addEventListener(VeinEventType.NET_COMM_VEIN_PROPACTIVE_REPLAY, (outcome) => void outcomes.push(outcome), outcomes);
  EquipmentDictModel.dictEquipment = { 7: {}, 8: {} } as never;
  // Both requests go out before any answer comes, so the replies have to be matched with them in
  // turn.
  for (const [equip, statue] of [[7, STATUE], [8, 130]]) Server.instance.send(NetCmd.NET_COMM_VEIN_PROPACTIVE, [0, equip, statue, '']);
  reply('NET_COMM_VEIN_PROPACTIVE', { nEquip: 7, nProp: STATUE, nPropNum: 4, nActive: MAN, nActiveNum: 2, nResult: 1 });
  reply('NET_COMM_VEIN_PROPACTIVE', { nResult: -1 });
  // Four of 9 statues are spent and two men join the 9; piece 8 stays, because its casting was
  // refused.
  expect([Object.keys(EquipmentDictModel.dictEquipment), PropDictModel.dictProp]).toEqual([['8'], { [STATUE]: 5, [MAN]: 11 }]);
  expect(outcomes).toEqual([{ statue: STATUE, prop: MAN, num: 2 }, { statue: 130 }]);
});
