import { dateAt, now } from '../../server/world/clock.ts';

/** For the temple and the road. */
export const town: Record<string, unknown> = {
  GodEvilGeneralWnd: { level: 2 },
  EscortInfoWnd: {
    escortData: {
      id: 1, name: '曹孟德', isMe: false, nIsNpc: false, endTime: dateAt(now() + 2520).getTime() / 1000, robTimes: 1, robedByUser: false, pic: 1, totalAttr: 6200, posY: -1,
      level: 3, resType: 4, resNum: 0, prop: 0, score: 0, soul: 0, robRes: 6400, robDataArr: [],
    },
  },
  EscortTipsWnd: {
    wndType: 4, data: { nResType: 4, nResNum: 26400, nProp: 22, nScore: 86, nSoul: 34, arr: [{ nNickName: '吕奉先', nRobResNum: 6600, nProp: 0 }] },
  },
};
