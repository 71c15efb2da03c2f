import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Fact } from '../../../ui/controls/Fact';
import type { HeadImage } from '../../../ui/controls/HeadImage';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import type { Champion } from '../../../ui/formation/Champion';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { currentGeneral } from '../currentGeneral';
import { GeneralDataCache } from '../GeneralDataCache';
import { GeneralEventType } from '../GeneralEventType';
import { nameWithLevel } from '../nameWithLevel';
import { nextTitleOf, titlesUpTo, type TitleLine } from '../titles';
import type { WantedItem } from './WantedItem';

/** The titles of a general: with each he leads more soldiers. */
export class GeneralTitleWnd extends NormalWnd {
  declare champion: Champion;
  declare _imgHead: HeadImage;
  declare _lblNameLevel: Label;
  declare _lblCurArmyNum: Fact;
  declare _lblCurgeneral: Fact;
  declare _condictionGroup: Group;
  declare _lblGeneralNext: Fact;
  declare _lblNextArmyNum: Fact;
  declare _lblUseGold: Label;
  declare _lblUseExp: Label;
  declare _lblProp: WantedItem;
  declare _btnUpgrade: Button;
  declare _btnClose: Button;
  declare _list: List<TitleLine>;

  protected override initView(): void {
    super.initView();
    this._basePart.btnClose!.on('tap', () => this.close());
    this._btnUpgrade.on('tap', () => ask('NET_COMM_GENERALTITLE_UPGRADE', { genId: GeneralDataCache.instance.currentGenId }));
    for (const event of [GeneralEventType.UPDATE_GENERAL_TITLE_ITEM, GeneralEventType.REFRESH_GENERAL_VIEW]) this.listen(event, this.updateWindow);
    whenStocksChange(this, this.updateWindow);
  }

  protected override updateWindow(): void {
    const general = currentGeneral();
    if (!general) return;
    const { nType, nTitleLevel, nArmsMax, nExp, strName, nLevel } = general;
    this.champion.show(general);
    this._imgHead.imgSource(`head_${Ini_Rules.ruleGeneralDict[nType]?.nHeadPic}`);
    this._lblNameLevel.textFlow = nameWithLevel(strName, nLevel);
    this._lblCurArmyNum.text = sentence('CommandingRoomUI_Appoint4') + nArmsMax;
    this._lblCurgeneral.text = sentence('CommandingRoomUI_Appoint5') + nTitleLevel;
    this._list.dataProvider = titlesUpTo(nTitleLevel);

    const next = nextTitleOf(general);
    this._condictionGroup.visible = this._btnUpgrade.visible = !!next;
    this._lblProp.show(next?.item);
    if (!next) return;
    this._lblGeneralNext.text = sentence('CommandingRoomUI_Appoint7') + next.name;
    this._lblNextArmyNum.text = sentence('CommandingRoomUI_Appoint8') + next.arms;
    const rich = next.gold <= UserInfoModel.objCity.nGold;
    const skilled = next.exp <= nExp;
    this.demand(this._lblUseGold, 'Widget_ArmyCondiction_lblTip5', next.gold, rich);
    this.demand(this._lblUseExp, 'CommandingRoomUI_Appoint12', next.exp, skilled);
    this._btnUpgrade.enabled = rich && skilled && (!next.item || PropDictModel.bHavePorpByType(next.item.type, next.item.num));
  }

  private demand(label: Label, caption: string, amount: number, met: boolean): void {
    label.text = sentence(caption) + amount;
    label.style = met ? 'defaultsy_28' : 'defaultsy_17';
  }
}

export class GeneralTitleItem extends TextRow<TitleLine> {
  declare complete: Label;
  protected readonly texts: Texts<TitleLine> = { level: 'level', name: 'name', armNum: 'armNum', complete: ({ status }) => sentence(status ? 'CommandingRoomUI_Appoint18' : 'CommandingRoomUI_Appoint19') };

  protected override dataChanged(): void {
    super.dataChanged();
    this.complete.textColor = this.data.status ? 0x00ff00 : 0xff0000;
  }
}
