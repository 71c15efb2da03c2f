import { expect, test } from 'vitest';
import { UserInfoModel } from '../models/UserInfoModel';
import { NetCmd } from '../net/NetCmd';
import { Server } from '../net/Server';
import { readReplies } from './replies';

test("moments arrive on the server's clock, in lists as well, and none stays none", () => {
  UserInfoModel.nServerZone = -28800;
  readReplies();
  const heard = (name: keyof typeof NetCmd, reply: object): object => (Server.instance.refiners.get(NetCmd[name])!(reply), reply);
  expect(heard('NET_COMM_REDNAME_NOTICE', { nEnd: 1000 })).toEqual({ nEnd: 29800 });
  expect(heard('NET_COMM_SCIENCEINFO', { arrayScience: [{ nLevel: 7, nEndTime: 1000 }, { nEndTime: 0 }] })).toEqual({ arrayScience: [{ nLevel: 7, nEndTime: 29800 }, { nEndTime: 0 }] });
});
