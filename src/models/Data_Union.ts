import { onePerLord } from '../core/single';
import { Logger } from '../platform/Logger';
import { Ini_Rules } from '../rules/Ini_Rules';
import { readNumbers } from './numbers';
import { TimeUtils } from './TimeUtils';
import { Union_ScienceData } from './Union_ScienceData';
import { UnionScinceDictModel } from './UnionScinceDictModel';
import { UserInfoModel } from './UserInfoModel';

/** Applies what the server says of the alliance's sciences. The rules must be loaded before it is first used. */
export class Data_Union {
  static get instance(): Data_Union {
    return onePerLord(this);
  }

  constructor() {
    this.initScience();
  }

  initScience(): void {
    for (const { nType } of Ini_Rules.ruleUnionScienceXml) this.record(Number(nType));
  }

  updateScience(entries: readonly { nType: number; nLevel: number; nState: number; nDelay: number }[]): void {
    for (const entry of entries) {
      const numbers = readNumbers('alliance science of the reply', entry, 'nType', 'nLevel', 'nState', 'nDelay');
      if (!numbers) continue;
      const science = this.record(numbers[0]);
      [, science.nLevel, science.nState, science.nRestTime] = numbers;
      if (science.nRestTime > 0) science.strEndTime = TimeUtils.getTimeFormatAddSecond(science.nRestTime);
      if (science.nState === 1) count(science);
    }
  }

  upgradeScience(type: number, delay: number): void {
    const science = this.known(type);
    if (!science) return;
    science.nState = 1;
    science.nRestTime = delay;
    science.strEndTime = TimeUtils.getTimeFormatAddSecond(delay);
    count(science);
  }

  upCompleteScience(type: number): void {
    const science = this.known(type);
    if (!science) return;
    science.nLevel++;
    science.nState = science.nRestTime = 0;
    science.strEndTime = '';
  }

  /** The player has left the alliance. What it had reached counts for him until he joins another. */
  resetScience(): void {
    UserInfoModel.arrTimerUnionScience = [];
    this.initScience();
  }

  private record(type: number): Union_ScienceData {
    const science = (UnionScinceDictModel.dictUnionSciences[type] ??= new Union_ScienceData());
    science.nType = type;
    return science;
  }

  private known(type: number): Union_ScienceData | undefined {
    const science = UnionScinceDictModel.dictUnionSciences[type];
    if (!science) Logger.warn(`No alliance science ${type}`);
    return science;
  }
}

function count(science: Union_ScienceData): void {
  if (!UserInfoModel.arrTimerUnionScience.includes(science)) UserInfoModel.arrTimerUnionScience.push(science);
}
