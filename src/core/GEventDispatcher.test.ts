import { expect, test } from 'vitest';
import { GEventDispatcher } from './GEventDispatcher';

test('listeners come and go while an event is announced', () => {
  const bus = new GEventDispatcher();
  const heard: string[] = [];
  const a = { name: 'a', hear(this: { name: string }, n: number) { heard.push(this.name + n); } };
  const b = { ...a, name: 'b' };
  const late = { ...a, name: 'late' };
  const first = () => {
    bus.removeEventListener('x', first, null);
    bus.removeEventListener('x', a.hear, a);
    bus.addEventListener('x', a.hear, late);
  };
  bus.addEventListener('x', first, null);
  bus.addEventListener('x', a.hear, a);
  bus.addEventListener('x', a.hear, b);
  bus.addEventListener('x', a.hear, b);
  bus.dispatchEvent('x', 1);
  expect(heard).toEqual(['b1']);
  bus.dispatchEvent('x', 2);
  expect(heard).toEqual(['b1', 'b2', 'late2']);
  bus.addEventListener('y', a.hear, b);
  bus.removeAllEventListeners('x');
  expect(bus.hasTypeEventListener('x')).toBe(false);
  expect(bus.hasEventListener('y', a.hear, b)).toBe(true);
});
