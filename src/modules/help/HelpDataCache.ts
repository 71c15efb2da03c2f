import { onePerLord } from '../../core/single';

export class HelpDataCache {
  static get instance(): HelpDataCache {
    return onePerLord(this);
  }

  static readonly HELP_PUSHMAP = 1;
  static readonly HELP_UNIQUE = 2;
  static readonly HELP_DEVELOPCITY = 3;
  static readonly HELP_FIGHT = 4;
  static readonly HELP_GUIDE1 = 5;
  static readonly HELP_GUIDE2 = 6;
  static readonly HELP_GUIDE3 = 7;
  static readonly HELP_DOMIN = 8;
  static readonly HELP_RECRUITING = 9;
  static readonly HELP_TRAINING = 10;
  static readonly HELP_UPEQUIP = 11;
  static readonly HELP_UNIONWAR = 12;
  static readonly HELP_GENSKILL = 13;
  static readonly HELP_BATTLE = 14;
  static readonly HELP_COMPETE = 15;
  static readonly HELP_CITY_WINS = 16;
  static readonly HELP_ADJUTANT = 17;
  static readonly HELP_TREASURE_WINS = 18;
  static readonly HELP_TECHNOLOGY = 19;
  static readonly HELP_EQUIPMENT = 20;
  static readonly HELP_FIELD = 21;
  static readonly HELP_REFINERY_EQUIPMENT = 22;
  static readonly HELP_PET = 23;
  static readonly HELP_WUSHUANG = 24;
  static readonly HELP_HORSE = 25;
  static readonly HELP_VIEN = 26;
  static readonly HELP_BRONZEN = 27;
  static readonly HELP_GOD = 28;
  static readonly HELP_DEMON = 29;

  /** The page that the book shows. */
  currentType = 0;
  /** The article that was opened last. */
  openSpriteId = '';
}
