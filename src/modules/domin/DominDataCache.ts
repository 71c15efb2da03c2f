import { onePerLord } from '../../core/single';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Reply } from '../../net/messages';
import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { isMine, type DominCityInfo } from './cities';

/** What the player knows of the forty cities, and what he does there. */
export class DominDataCache {
  static get instance(): DominDataCache {
    return onePerLord(this);
  }

  static readonly DEFAULT_FLAG = 2;
  static readonly DEFAULT_TXT_COLOR = 1;
  static readonly FLAG_COUNT = 7;

  myDominCity: DominCityInfo[] = [];
  /** The general who stands for the player in his cities, as long as he ever held one. */
  myImage?: number;
  /** The city whose garrison the player has asked for. */
  _duingCity?: DominCityInfo;

  // Known from the first map on.
  _nRestAttackNum?: number;
  _nAddAttackNum?: number;
  _nFlagPic = DominDataCache.DEFAULT_FLAG;
  _nFlagTxtColor = DominDataCache.DEFAULT_TXT_COLOR;
  _strFlagContent = '';

  /** Takes in a map. Lords who never chose a flag fly the plain one, with the first character of their names. */
  setMap({ mapInfoArr, nAttackNum, nAttackAddNum, nPic, nColor, strName }: Reply<'NET_COMM_DOMIN_MAP'>): void {
    for (const city of mapInfoArr) {
      if (city.nPic < 0) Object.assign(city, plainFlag(city.strName));
      else city.nColor = Math.max(city.nColor, 0);
    }
    this.myDominCity = mapInfoArr.filter(isMine);
    this.myImage = this.myDominCity.at(-1)?.nImage ?? this.myImage;
    this._nRestAttackNum = C.DOMIN_ATT_TIMES - nAttackNum + nAttackAddNum;
    this._nAddAttackNum = nAttackAddNum;
    const flag = nPic < 0 ? plainFlag(UserInfoModel.strNickName) : { nPic, nColor, strFlagName: strName };
    this.setFlag(flag.nPic, flag.nColor, flag.strFlagName);
  }

  setFlag(picture: number, color: number, letter: string): void {
    this._nFlagPic = picture;
    this._nFlagTxtColor = color;
    this._strFlagContent = letter;
  }
}

const plainFlag = (name: string) => ({ nPic: DominDataCache.DEFAULT_FLAG, nColor: DominDataCache.DEFAULT_TXT_COLOR, strFlagName: [...name][0] ?? '' });
