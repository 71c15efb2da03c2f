import { WorldTimer } from '../../core/WorldTimer';
import type { DataCtrl_Escort } from '../../models/DataCtrl_Escort';
import { SourceType } from '../../models/SourceType';
import type { Reply } from '../../net/messages';
import type { Run } from '../../platform/markup';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import { generalName, itemName } from '../../rules/names';
import type { EscortData } from './EscortData';

const GAIN = 0x00ff00;
const LOSS = 0xff0000;
const goods = (type: number, num: number): string => `${num}${SourceType.getNameById(type)}`;

/** What the details of a cart say: its strength and time, and what it brings to its owner, or to a robber. */
export function factsOf(cart: EscortData, moment = WorldTimer.seconds): string[] {
  const minutes = Math.max(Math.floor((cart.endTime - moment) / 60), 0);
  const more = [cart.prop && itemName(cart.prop), `${cart.score}${sentence('EscortModule_Scort')}`, cart.soul && generalName(cart.soul) + sentence('CutPage_tip_31')].filter(Boolean);
  const reward = sentence(cart.isMe ? 'EscortModule_EscortBonus' : 'EscortModule_RobBonus');
  return [
    sentence('EscortModule_Total') + cart.totalAttr,
    `${sentence('EscortModule_BeRobNum')}${cart.robTimes}/${ConstantGlobal.ESCORT_BE_ROB_MAX_TIMES}`,
    sentence('EscortModule_LeftMin') + minutes + sentence('EscortModule_Min'),
    reward + goods(cart.resType, cart.isMe ? cart.resNum : cart.robRes),
    reward + (cart.isMe ? more.join(' ') : sentence('EscortModule_SecretTool')),
  ];
}

/** Who robbed the player, and of what. */
function robbery(name: string, resType: number, resNum: number, prop: number): Run[] {
  return [
    { text: name, color: LOSS, bold: true }, { text: sentence('EscortModule_Result') },
    ...(prop > 0 ? [{ text: itemName(prop), color: LOSS }, { text: sentence('EscortModule_Comma') }] : []),
    ...(resNum > 0 ? [{ text: goods(resType, resNum), color: LOSS }] : []),
    { text: sentence('EscortModule_Period') },
  ];
}

/** The robberies that the player has not read yet; from now on he has. */
export function robberiesOf({ myEscort }: DataCtrl_Escort): Run[] {
  return (myEscort?.robDataArr ?? []).filter(({ readed }) => !readed).flatMap((record) => {
    record.readed = true;
    return robbery(record.name, myEscort!.resType, record.resNum, record.prop);
  });
}

export function robberyResult({ nResult, nResType, nResNum, nProp, nScore }: Reply<'NET_COMM_TRANSPORT_GOOD_ROB'>): Run[] {
  if (nResult === 0) return [{ text: sentence('EscortModule_RobFail') }];
  const won = [nResNum && goods(nResType, nResNum), nProp && itemName(nProp), `${nScore}${sentence('EscortModule_Scort')}`].filter(Boolean) as string[];
  return [{ text: sentence('EscortModule_RobSuc') }, ...listed(won)];
}

export function runResult({ arr, nResType, nResNum, nProp, nScore, nSoul }: Reply<'NET_COMM_TRANSPORT_GOOD_ENCOURAGE'>): Run[] {
  const won = [goods(nResType, nResNum), nProp > 0 && itemName(nProp), `${nScore}${sentence('EscortModule_Scort')}`].filter(Boolean) as string[];
  return [
    ...arr.flatMap((record) => robbery(record.nNickName, nResType, record.nRobResNum, record.nProp)),
    { text: sentence('EscortModule_Result2') }, ...listed(won), { text: sentence('EscortModule_Period') },
    ...(nSoul > 0 ? [{ text: sentence('goddragon_14', generalName(nSoul)), color: GAIN, bold: true }] : []),
  ];
}

const PACKS: Readonly<Record<number, number>> = { 1: 18, 2: 19, 3: 20, 4: 21 };

/** The same as things that one sees. */
export function gainsOf(gain: Pick<Reply<'NET_COMM_TRANSPORT_GOOD_ROB'>, 'nResult' | 'nResType' | 'nResNum' | 'nProp' | 'nSoul'>): { picture: string; count: number }[] {
  const { nResult, nResType, nResNum, nProp, nSoul } = gain;
  if (nResult === 0) return [];
  const item = (type: number): string => `prop_${Ini_Rules.rulePropDict[type]?.nPic}`;
  return [
    { picture: item(PACKS[nResType]), count: nResNum }, { picture: item(nProp), count: Number(nProp > 0) },
    { picture: `head_${Ini_Rules.ruleGeneralDict[nSoul]?.nHeadPic}`, count: Number(nSoul > 0) },
  ].filter(({ count }) => count > 0);
}

const listed = (won: string[]): Run[] => won.flatMap((gain, i) => [...(i ? [{ text: sentence('EscortModule_Comma') }] : []), { text: gain, color: GAIN, bold: true }]);
