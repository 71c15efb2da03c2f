import { announce } from '../core/GEventDispatcher';
import { GeneralEventType } from '../modules/general/GeneralEventType';
import { HorseEventType } from '../modules/horse/HorseEventType';
import { WorldmapEventType } from '../modules/worldmap/WorldmapEventType';
import { ConstantGlobal } from '../rules/ConstantGlobal';
import { ask } from './ask';
import type { BuildingLandData } from './BuildingLandData';
import type { EnlistData } from './EnlistData';
import { MarchState, type EventData } from './EventData';
import type { ForgeData } from './ForgeData';
import { horseWaterOffResult } from './hall/horses';
import { HorseArrModel } from './HorseArrModel';
import type { HorseData } from './HorseData';
import { PRACTICE_ENDS, PracticeModel } from './PracticeModel';
import type { ScienceData } from './ScienceData';
import { TimeUtils } from './TimeUtils';
import { UserInfoModel } from './UserInfoModel';

/** Marches that arrive without a question: the server tells of them by itself. */
const UNASKED: readonly number[] = [ConstantGlobal.CAMPAIGN_TYPE_ROB_SECOND, ConstantGlobal.CAMPAIGN_TYPE_TRADE];

/** What has run out asks to be completed. What the player himself has hurried to its end does so at once, or its button would turn by itself under his next touch. */
export const finish = {
  building(land: BuildingLandData): void {
    drop(UserInfoModel.dictTimerCommand, land);
    if (land.nState !== 0) ask('NET_COMM_UPGRADCOMPLETE', { nDBId: land.nDBId });
  },
  science(science: ScienceData): void {
    drop(UserInfoModel.arrTimerScience, science);
    if (science.nState !== 0) ask('NET_COMM_SCIENCEUPCOMPLETE', { nType: science.nType });
  },
  soldiers(batch: EnlistData): void {
    batch.nState = 2;
    ask('NET_COMM_CAMPENLISTCOMPLETE', { id: batch.nDBId });
  },
  forging(job: ForgeData): void {
    job.nState = 2;
    ask('NET_COMM_EQUIPMENTFORGECOMPLETE', { nDBId: job.nDBId });
  },
  horse({ nId }: HorseData): void {
    delete UserInfoModel.dictTimerHorse[nId];
    ask('NET_COMM_HORSE_UPCOMPLETE', { id: nId });
  },
};

/**
 * One second passes for everything of the player's that takes time. What has run out asks the server to complete it,
 * once: it leaves its collection, or waits in a state of its own, before anybody hears of it.
 */
export function countDown(): void {
  const user = UserInfoModel;

  if (user.infoRedName.bRedName && user.infoRedName.ReduceTime() <= 0) ask('NET_COMM_REDNAME_OVER');

  for (const item of Object.values(user.dictTimerProp)) {
    if (item.nState === 3) delete user.dictTimerProp[item.nType];
    else if (item.nState === 1 && item.ReduceTime() <= 0) {
      item.nState = 2;
      ask('NET_COMM_PROPOVERDUE', { type: item.nType });
    }
  }
  for (const science of [...user.arrTimerScience]) {
    if (science.nState === 0 || science.ReduceTime() <= 0) finish.science(science);
  }
  for (const equip of Object.values(user.dictTimerHorseSpecialEquip)) {
    if (equip.reduceDalayTime() > 0) continue;
    delete user.dictTimerHorseSpecialEquip[equip.nId];
    ask('NET_COMM_WING_GOD_EQUIP_UPGRADE_FINISH', { id: equip.nId });
  }
  // The server announces the end of these by itself.
  for (const science of [...user.arrTimerUnionScience]) {
    if (science.nState === 0 || science.ReduceTime() <= 0) drop(user.arrTimerUnionScience, science);
  }
  for (const horse of Object.values(user.dictTimerHorse)) {
    if (horse.nState === 1 && horse.reduceTime() <= 0) finish.horse(horse);
  }
  for (const horse of HorseArrModel.arrHorses) {
    if (!horse.bWater || --horse.nWaterTime > 0) continue;
    if (horse.nGenId > 0) horseWaterOffResult(horse.nGenId, horse.nId);
    horse.nWaterTime = 0;
    horse.bWater = false;
    announce(HorseEventType.REFRESH_HORSE_VIEW);
    announce(GeneralEventType.REFRESH_GENERAL_VIEW);
  }
  for (const land of [...user.dictTimerCommand]) {
    if (land.nState === 0 || land.ReduceTime() <= 0) finish.building(land);
  }
  for (const general of [...user.arrTimerGeneral]) {
    if (general.strEndTime && general.reduceTime() > 0) continue;
    drop(user.arrTimerGeneral, general);
    if (general.strEndTime) ask('NET_COMM_GENERALUPCOMPLETE', { genId: general.nId, nCity: general.nCity });
  }

  const enlisted = countHead(user.arrTimerEnlist);
  if (enlisted) finish.soldiers(enlisted);
  for (const [kind, queue] of Object.entries(user.dictTimerForge)) {
    const forged = countHead(queue, (job) => delete user.dictForgingType[job.nDBId]);
    if (!queue.length) delete user.dictTimerForge[Number(kind)];
    if (forged) finish.forging(forged);
  }

  for (const march of [...user.arrTimerEvents]) countMarch(march);
  for (const garrison of [...user.arrTimerGarrisons]) {
    if (garrison.nState !== 0) garrison.IncreaseTime();
    else {
      drop(user.arrTimerGarrisons, garrison);
      announce(WorldmapEventType.MSG_CAMPAIGN_REFRESH);
    }
  }
  for (const convoy of [...user.arrCollectEvents]) if (convoy.ReduceTime() <= 0) drop(user.arrCollectEvents, convoy);

  const { arrTimerPractice } = PracticeModel.instance;
  for (const practice of [...arrTimerPractice]) {
    const end = PRACTICE_ENDS[practice.nStatus];
    if (end && practice.ReduceTime() > 0) continue;
    drop(arrTimerPractice, practice);
    if (end) ask(end, { city: practice.nCityId, nGenId: practice.nGid });
  }
}

/** In a queue only the head counts. Gives it when it has just run out. */
function countHead<T extends EnlistData | ForgeData>(queue: T[], onDropped?: (job: T) => void): T | undefined {
  const length = queue.length;
  while (queue.length && queue[0].nState === 0) {
    const [job] = queue.splice(0, 1);
    onDropped?.(job);
  }
  const head = queue[0];
  if (head?.nState !== 1) return;
  if (head.ReduceTime() <= 0) return head;
  if (queue.length < length) head.strEndTime = TimeUtils.getTimeFormatAddSecond(head.nRestTime);
}

/** A march goes out, asks whether it has arrived, and comes back the same way. */
function countMarch(march: EventData): void {
  if (march.nCountState === MarchState.ASKED) return;
  if (march.nCountState === MarchState.COUNTING) {
    if (march.ReduceTime() > 0) return;
    march.nCountState = UNASKED.includes(march.nType) ? MarchState.ARRIVED : MarchState.ASKED;
    if (march.nCountState === MarchState.ASKED) {
      ask('NET_COMM_WARCAMPAIGNARRIVE', { nDBId: march.nDBId, nStatus: march.nStatus });
    }
  } else if (march.nCountState === MarchState.ARRIVED && march.nStatus === 0) {
    march.setDelay(march.nBackTime);
    march.nStatus = 1;
    march.nCountState = MarchState.COUNTING;
    announce(WorldmapEventType.MSG_CAMPAIGN_REFRESH);
  } else {
    drop(UserInfoModel.arrTimerEvents, march);
    announce(WorldmapEventType.MSG_CAMPAIGN_END, march);
  }
}

function drop<T>(list: T[], record: T): void {
  const index = list.indexOf(record);
  if (index >= 0) list.splice(index, 1);
}
