/*
 * Makes wing rules from the place in a list alone: rise returns a callback for map that ignores
 * the name and counts types up from `first`.
 */
import type { WingRule } from '../../src/rules/records/index.ts';
import { wings } from '../wings.ts';

export const rise = (first: number, nKind: number) => (_: string, i: number): WingRule => ({
  nType: first + i,
  nKind,
  nForce: 10 + 6 * i,
  nWit: 10 + 5 * i,
  nPower: 12 + 6 * i,
  nCommand: 10 + 6 * i,
  nSpeed: 8 + 5 * i,
  fForceAdd: 2 + i,
  fWitAdd: 2 + i,
  fPowerAdd: 2 + i,
  fCommAdd: 2 + i,
  fSpeedAdd: 1 + i,
  nTopLV: 20 + 2 * i,
  fUpgrade: 1 + i / 2,
  nMoney: 200 * (i + 1) ** 2,
});

/**
 * The tenth wing is type 6010, with nForce 64 and nMoney 20000.
 */
export default wings.map(rise(6001, 1));
