import { expect, test, vi } from 'vitest';
import { GlobalModel } from '../../core/GlobalModel';
import { storage } from '../../platform/storage';
import { vault } from '../../platform/vault';
import { LoginUtils } from './LoginUtils';
import { drawNames, FEMALE, nextPortrait } from './newLord';

const model = GlobalModel.instance;
const logIn = async (user: string): Promise<void> => {
  Object.assign(model, { strUserName: user, strOriginPassword: `pw of ${user}` });
  await LoginUtils.saveRecentUserName();
};
const remembered = () => LoginUtils.savedUsers.map(({ user, pass }) => `${user} ${pass}`.trim());

test('the device remembers sixteen accounts of an edition, and of their passwords only what it can seal', async () => {
  storage.set('Gullwen_pellbrook_test_users', '{"arr":[{"user":"old","pass":"plain","savePass":"1"},null]}');
  expect(remembered()).toEqual([]);
  storage.set('Gullwen_pellbrook_test_users', '{"arr":[{"user":"old","pass":"plain","savePass":"1"}]}');
  LoginUtils.enableUserPass();
  await logIn('a');
  expect(remembered()).toEqual(['a', 'old plain']);

  const seal = vi.spyOn(vault, 'seal').mockImplementation(async (text) => `sealed ${text.length}`);
  await logIn('b');
  LoginUtils.cancelUserPass('b');
  await logIn('old');
  await logIn('a');
  expect(remembered()).toEqual(['a sealed 7', 'old sealed 9', 'b']);
  seal.mockRestore();

  model.spName = 'other';
  expect(remembered()).toEqual([]);
  for (let i = 0; i < 17; i++) await logIn(`user${i}`);
  expect(remembered()).toHaveLength(16);
  expect([remembered()[0], remembered()[15]]).toEqual(['user16', 'user1']);
});

test('portraits of men and women are leafed through in a ring each', () => {
  expect([nextPortrait(0, 45, 1), nextPortrait(0, 51, -1), nextPortrait(0, 57, 1), nextPortrait(0, 1, -1)]).toEqual([51, 45, 1, 57]);
  expect([nextPortrait(1, 50, 1), nextPortrait(1, 46, -1), nextPortrait(1, 36, 1), nextPortrait(1, 36, -1)]).toEqual([46, 50, 46, 50]);
});

test('names are put together as the rule says', () => {
  const name = ['刘', '孙', '备', '香'];
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.5);
  expect(drawNames({ $: { onlySurname: 0 }, name }, FEMALE)).toEqual({ lord: '孙香香', city: '香香' });
  random.mockReturnValue(0.1);
  expect(drawNames({ $: { onlySurname: 0 }, name }, FEMALE)).toEqual({ lord: '孙香', city: '香' });
  expect(drawNames({ $: { onlySurname: 1 }, name }, 0)).toEqual({ lord: '刘', city: '刘' });
  random.mockRestore();
});
