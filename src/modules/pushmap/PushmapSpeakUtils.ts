import { Ini_Rules } from '../../rules/Ini_Rules';

/** Who may speak. */
interface Speaker {
  isFail: boolean;
  isSpeak: boolean;
  delayTime: number;
}

const PROBABILITY = 0.2;

/** When armies on the field say something, and what. */
export class PushmapSpeakUtils {
  static readonly PUSHMAPSPEAKTYPE_TENSEC = 100;
  static readonly PUSHMAPSPEAKTYPE_BATTLE = 101;
  static readonly PUSHMAPSPEAKTYPE_DIE = 102;

  static canSpeakEveryTenSec(seconds: number): boolean {
    return seconds % 10 === 0 && Math.random() < PROBABILITY;
  }

  static canSpeakEveryBattle(nActive: number): boolean {
    return nActive === 0 && Math.random() < PROBABILITY;
  }

  static canPseakEveryDie(soldiers: number): boolean {
    return soldiers <= 0 && Math.random() < PROBABILITY;
  }

  /** The first who stands idle and has not spoken yet. */
  static getCanPeakEnemy<T extends Speaker>(armies: readonly T[]): T | undefined {
    return armies.find((army) => !army.isFail && !army.isSpeak && army.delayTime <= 0);
  }

  static getSpeakLanguage(kind: number): string {
    const lines = Ini_Rules.ruleGenSpeechXml.filter(({ nType }) => Number(nType) === kind);
    return lines[Math.round(Math.random() * (lines.length - 1))]?.strContent ?? '';
  }
}
