import { WndUtils } from '../../core/WndUtils';
import { ask } from '../../models/ask';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../alerts/Alert';
import { hint } from '../alerts/hints';
import { WorldmapEventType } from '../../modules/worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../modules/worldmap/WorldmapWinType';

/** What wakes all skills, or all beasts, of the city. */
const REVIVALS = {
  skills: { item: C.PROP_DUKANGJIU, question: 'OrderNumControler3', request: 'NET_COMM_SKILL_UNCOLD' },
  beasts: { item: C.PROP_JISIDADIAN, question: 'OrderNumControler2', request: 'NET_COMM_PET_UNCOLD' },
} as const;

export function revive(whom: keyof typeof REVIVALS): void {
  const { item, question, request } = REVIVALS[whom];
  if (!PropDictModel.bHavePorpByType(item)) return hint('OrderNumControler1');
  Alert.confirm(sentence(question), () => ask(request));
}

/** Lets the player choose what raises the spirit of an army that is on a field already: `war` is one of `ConstantGlobal.INSPIRE_PVP` to `_WARROOM`. */
export function inspireOnField(war: number): void {
  const chosen = (inspire: number): void => ask('NET_COMM_USERINSPIRE', { war, inspire });
  WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_INSPIREWND, { chosen });
}
