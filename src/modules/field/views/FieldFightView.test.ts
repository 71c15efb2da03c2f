import { expect, test, vi } from 'vitest';
import { Group } from '../../../platform/controls/Group';
import { pretendPage, TestStage } from '../../../platform/testing/page';
import { FieldArms } from '../../../ui/field/FieldArms';
import { FieldFightView } from './FieldFightView';

pretendPage();
// Only who stands where matters here.
vi.spyOn(FieldArms.prototype as unknown as { create(): void }, 'create').mockImplementation(function (this: FieldArms) {
  Object.assign(this, { fray: new Group(), plate: new Group() });
});
vi.spyOn(FieldArms.prototype, 'muster').mockImplementation(function (this: FieldArms, record) {
  Object.assign(this, record);
});

test('whoever came when the field was full fights all the same once he is drawn', () => {
  const view = new FieldFightView();
  Object.assign(view, { armyGroup: new Group(), effGroup: new Group(), nameGroup: new Group(), gates: { reset() {}, countDown() {} } });
  new TestStage().addChild(view);
  const names = Array.from({ length: 52 }, (_, i) => `将${i}`);
  view.setFieldData(names.map((strName) => ({ strName, nType: 1, nArms: 9 })));
  expect(view.teamDic.size).toBe(50);
  const drawn = names.slice(22).map((strName, i) => ({ strName, nSide: 1 + (i % 2) }));
  expect([view.playAnimation(drawn).map(({ strName }) => strName), view.teamDic.size]).toEqual([names.slice(22), 30]);
});
