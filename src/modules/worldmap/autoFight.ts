import { ask } from '../../models/ask';
import { LordsArrModel } from '../../models/LordsArrModel';
import { spendOrders } from '../../models/orders';
import { PropDictModel } from '../../models/PropDictModel';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Answers } from '../../net/BaseProxy';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';
import { CongratulationIntroWnd } from '../../ui/alerts/CongratulationIntroWnd';
import { hint } from '../../ui/alerts/hints';
import { NewerDataCache } from '../newer/NewerDataCache';
import { WorldmapDataCache } from './WorldmapDataCache';
import { WorldmapFightManager } from './WorldmapFightManager';

/** Nobody has men to fight with; the day's fights are used up. */
const [UNARMED, NO_MORE] = [-31, -199];
const TREASURER = 25;
const VICTOR = 57;

/** What is said of a prize. */
const PRIZES: Readonly<Record<number, string>> = { [C.PROP_ZHAOXIANBANG]: 'heji_msg9', [C.PROP_SJLZ]: 'heji_msg11', [C.PROP_JIANZHUCAOTU]: 'heji_msg12' };

/** What the server says of the automatic fight: at its start, and unasked at its end. */
export const autoFight: Answers = {
  NET_COMM_MAP_AUTO_FIGHT_START: ({ nResult }) => {
    if (nResult > 0) WorldmapFightManager.instance.startAutoFight();
    else if (nResult !== NO_MORE) hint(nResult === UNARMED ? 'Dlg_Campaign_onCampaign_12' : 'heji_msg8');
    else CongratulationIntroWnd.show(TREASURER, sentence(C.PROP_JINZHOUKA in UserInfoModel.dictTimerProp ? 'vip_talk2' : 'vip_talk1'));
  },
  NET_COMM_MAP_AUTO_FIGHT_FINISH: finish,
};

function finish({ nResult, nWarCount, nAwardProp }: Reply<'NET_COMM_MAP_AUTO_FIGHT_FINISH'>): void {
  const won = nResult > 0;
  WorldmapDataCache.instance.showMapAutoFightResult({ nResult });
  WorldmapFightManager.instance.endAutoFight();
  if (nWarCount > 0) spendOrders(nWarCount);
  if (won && nAwardProp > 0) PropDictModel.propIncrease(nAwardProp);

  const prize = won ? PRIZES[nAwardProp] : undefined;
  const lords = LordsArrModel.instance;
  const [picture, text] = prize ? [VICTOR, sentence(prize)] : [lords.getFightPic(), lords.getFightMsg(Number(won))];
  guideNewcomer(won);
  CongratulationIntroWnd.show(picture, text);
  ask('NET_COMM_SOURCEINFO');
}

/** After his first two fights he hears what to do next. Whoever was sent to fight may have won one that this page has not seen. */
function guideNewcomer(won: boolean): void {
  const guide = NewerDataCache.instance;
  const { dlgNewerId: step } = guide;
  const level = UserInfoModel.nMapNPCLevel;
  if (step === 3 || (level <= 3 && !guide.isFirstEnemyEnd())) {
    if (won && step === 3) UserInfoModel.nMapNPCLevel = Math.max(level, 4);
    guide.leadTo(4);
  } else if (step === 9 || (level <= 4 && !guide.isSecondEnemyEnd())) guide.leadTo(10);
}
