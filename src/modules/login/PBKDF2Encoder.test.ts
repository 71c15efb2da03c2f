import { pbkdf2Sync } from 'node:crypto';
import { expect, it } from 'vitest';
import { GlobalConfig } from '../../rules/GlobalConfig';
import { PBKDF2Encoder } from './PBKDF2Encoder';

it('derives the same keys as the system', () => {
  GlobalConfig.instance.cacheIniInfos('passwordSalt = 7Qk2');
  expect(PBKDF2Encoder.encode('')).toBe(pbkdf2Sync('', '7Qk2', 100, 20, 'sha256').toString('hex'));
  expect(PBKDF2Encoder.encode('密码 A', 'salt', 101, 8)).toBe(pbkdf2Sync('密码 A', 'salt', 101, 32, 'sha256').toString('hex'));
});
