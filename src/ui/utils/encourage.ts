import { announce } from '../../core/GEventDispatcher';
import { WndUtils } from '../../core/WndUtils';
import { PropDictModel } from '../../models/PropDictModel';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { Alert } from '../alerts/Alert';
import { hint } from '../alerts/hints';
import { PetEventType } from '../../modules/pet/PetEventType';
import { SkillEventType } from '../../modules/skill/SkillEventType';
import { UserInfoEventType } from '../../modules/userinfo/UserInfoEventType';
import { WorldmapEventType } from '../../modules/worldmap/WorldmapEventType';
import { WorldmapWinType } from '../../modules/worldmap/WorldmapWinType';

/** What wakes all skills, or all beasts, of the city. */
const REVIVALS = {
  skills: { item: C.PROP_DUKANGJIU, question: 'OrderNumControler3', event: SkillEventType.NET_COMM_SKILL_UNCOLD_REQUEST },
  beasts: { item: C.PROP_JISIDADIAN, question: 'OrderNumControler2', event: PetEventType.NET_COMM_PET_UNCOLD_REQUEST },
};

export function revive(whom: keyof typeof REVIVALS): void {
  const { item, question, event } = REVIVALS[whom];
  if (!PropDictModel.bHavePorpByType(item)) return hint('OrderNumControler1');
  Alert.confirm(sentence(question), () => announce(event));
}

/** Lets the player choose what raises the spirit of an army that is on a field already: `war` is one of `ConstantGlobal.INSPIRE_PVP` to `_WARROOM`. */
export function inspireOnField(war: number): void {
  const chosen = (inspire: number): void => {
    if (inspire) announce(UserInfoEventType.NET_COMM_USERINSPIRE_REQUEST, { war, inspire });
  };
  WndUtils.openByEvent(WorldmapEventType.OPEN_WORLDMAP, WorldmapWinType.WORLDMAP_INSPIREWND, { chosen });
}
