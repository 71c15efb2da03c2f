import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import type { Picture } from '../../../platform/controls/Picture';
import type { Scroller } from '../../../platform/controls/Scroller';
import type { Run } from '../../../platform/markup';
import { ConstantGlobal } from '../../../rules/ConstantGlobal';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import { Alert } from '../../../ui/alerts/Alert';
import { GeneralEventType } from '../../general/GeneralEventType';
import { GeneralWinType } from '../../general/GeneralWinType';
import { bestTroop, freePlace, potentialsOf, rollOf, statsOf } from '../cityFacts';
import { portraitOf } from '../lordFacts';
import { UserInfoDataCache } from '../UserInfoDataCache';
import { UserInfoEventType } from '../UserInfoEventType';
import { UserInfoWinType } from '../UserInfoWinType';

const FROZEN = 0xff0000;
const GROWTH = 0x00ff00;

/** The first two of his skills or beasts; one that has to rest is red. */
function arts(ids: readonly number[] = [], owned: typeof SkillDictModel.dictSkill, rules: Record<number, { strName: string } | undefined>): Run[] {
  return ids.slice(0, 2).flatMap((id, i) => {
    const art = owned[id];
    const text = `${i ? ' ' : ''}${(art && rules[art.nType]?.strName) ?? ''}`;
    return text.trim() ? [art.restAt(WorldTimer.getTime()) > 0 ? { text, color: FROZEN } : { text }] : [];
  });
}

/** What is his own, and below it what his stars have added. */
function grown(stat: string): Run[] {
  const [own, added] = stat.split('+');
  return [{ text: own, bold: true, size: 17 }, added === '0' ? { text: '\n+0' } : { text: `\n+${added}`, color: GROWTH }];
}

export class CityGeneralItem extends ItemRenderer<GeneralData> {
  declare _colName: Label;
  declare _colLevel: Label;
  declare _colForce: Label;
  declare _colWit: Label;
  declare _colPower: Label;
  declare _colCommand: Label;
  declare _colQuick: Label;
  declare _colArmMax: Label;
  declare _colTopType: Label;
  declare _colSkill: Label;
  declare _colPet: Label;

  protected override dataChanged(): void {
    const { strName, nLevel, nArmsMax, arrSkill, arrPet } = this.data;
    this._colName.text = strName;
    this._colLevel.text = nLevel;
    this._colArmMax.text = nArmsMax;
    this._colTopType.text = bestTroop(nLevel);
    const stats = [this._colForce, this._colWit, this._colPower, this._colCommand, this._colQuick];
    statsOf(this.data).forEach((stat, i) => (stats[i].textFlow = grown(stat)));
    this._colSkill.textFlow = arts(arrSkill, SkillDictModel.dictSkill, Ini_Rules.ruleSkillDict);
    this._colPet.textFlow = arts(arrPet, SkillDictModel.dictPet, Ini_Rules.rulePetDict);
  }
}

/** The generals of the city, and who of them is on duty. With a full hall one takes another's place. */
export class CityGeneralWnd extends NormalWnd<{ typeShow: boolean } | undefined> {
  declare _scroller: Scroller;
  declare _list: List<GeneralData>;
  declare _imgHead: Picture;
  declare lblName: Label;
  declare lblLv: Label;
  declare lblExp: Label;
  declare lblAtkPro: Label;
  declare lblWitPro: Label;
  declare lblHpPro: Label;
  declare lblCoPro: Label;
  declare lblQuPro: Label;
  declare lblIntro: Label;
  declare btnChange: Button;
  declare btnName: Button;
  /** Not while somebody waits for another's place. */
  private _typeShow = true;

  protected override initView(): void {
    super.initView();
    this._list.on('change', () => this.choose(this._list.selectedItem));
    this.btnChange.on('tap', this.change, this);
    this.btnName.on('tap', this.rename, this);
    this.listen(GeneralEventType.NET_COMM_GENERAL_ARMISTICE_REPLAY, () => this.updateWindow());
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, () => this.fill(UserInfoDataCache.instance.selectCityGeneral));
  }

  protected override updateWindow(data?: { typeShow: boolean }): void {
    this._typeShow = data?.typeShow ?? true;
    this.btnChange.label = sentence(this._typeShow ? 'heji_gen1' : 'Widget_EquipInterfaceItem_wing_3');
    this.fill();
    this._scroller.scrollV = 0;
  }

  private fill(chosen?: GeneralData): void {
    const generals = rollOf(GeneralArrModel.arrGenerals, UserInfoModel.objCity.nId, !this._typeShow);
    const index = Math.max(0, generals.indexOf(chosen!));
    this._list.dataProvider = generals;
    this._list.selectedIndex = index;
    this.choose(generals[index]);
  }

  private choose(general?: GeneralData): void {
    UserInfoDataCache.instance.selectCityGeneral = general;
    const rule = general && Ini_Rules.ruleGeneralDict[general.nType];
    this._imgHead.source = rule ? portraitOf(Number(rule.nHeadPic)) : '';
    this.lblName.text = general?.strName ?? '';
    this.lblLv.text = general?.nLevel ?? '';
    this.lblExp.text = general?.nExp ?? '';
    this.lblIntro.text = rule?.strIntro ?? '';
    const potentials = general ? potentialsOf(general) : [];
    [this.lblAtkPro, this.lblWitPro, this.lblHpPro, this.lblCoPro, this.lblQuPro].forEach((label, i) => (label.text = potentials[i] ?? ''));
    this.btnName.enabled = !!general;
    this.btnChange.enabled = !!general && (!this._typeShow || general.nPos < 0);
  }

  private change(): void {
    const cache = UserInfoDataCache.instance;
    const { selectCityGeneral: general } = cache;
    if (!general) return;
    const onDuty = rollOf(GeneralArrModel.arrGenerals, UserInfoModel.objCity.nId, false).filter(({ nPos }) => nPos >= 0);
    if (onDuty.length < ConstantGlobal.CITY_GEN_ACTIVE_NUM) {
      // Whoever waited for an exchange needs none any more.
      const genId = this._typeShow ? general.nId : cache.standbyGenId;
      return ask('NET_COMM_GENERAL_ARMISTICE', { genId, pos: freePlace(onDuty) });
    }
    if (!this._typeShow) {
      ask('NET_COMM_GENERAL_STANDBY_EXCHANGE', { standbyGenId: cache.standbyGenId, genId: general.nId });
      return this.close();
    }
    Alert.confirm(sentence('generalvice5'), () => {
      cache.standbyGenId = general.nId;
      WndUtils.openByEvent(UserInfoEventType.OPEN_USERINFO, UserInfoWinType.CityGeneral_Wnd, { typeShow: false });
    });
  }

  private rename(): void {
    WndUtils.openByEvent(GeneralEventType.OPEN_GENERAL, GeneralWinType.Rename_Wnd, {
      kind: ConstantGlobal.PROP_WUJIANGMINGPIAN, name: this.lblName.text, event: 'NET_COMM_GENERALRENAME', param: { genId: UserInfoDataCache.instance.selectCityGeneral!.nId, name: '' },
    });
  }
}
