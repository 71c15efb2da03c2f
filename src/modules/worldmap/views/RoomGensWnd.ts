import { GEvent } from '../../../core/GEvent';
import { NormalWnd } from '../../../core/NormalWnd';
import { WndUtils } from '../../../core/WndUtils';
import { WorldTimer } from '../../../core/WorldTimer';
import { ask } from '../../../models/ask';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import { SkillDictModel } from '../../../models/SkillDictModel';
import type { RequestWith } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import { ItemRenderer, type List } from '../../../platform/controls/List';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { GeneralEventType } from '../../general/GeneralEventType';
import { PropEventType } from '../../prop/PropEventType';
import { PropWinType } from '../../prop/PropWinType';
import type { Champion } from '../../../ui/formation/Champion';
import { revive } from '../../../ui/utils/encourage';

/** The generals who wait in a room for their battle, and what makes them ready for it. */
export abstract class RoomGensWnd<D = undefined> extends NormalWnd<D> {
  declare champion: Champion;
  declare _list: List<GeneralData>;
  declare btnDukangjiu: Button;
  declare btnJisidadian: Button;
  declare btnGuwu: Button;
  declare btnBubing: Button;
  declare btnKunxiansuo: Button;

  protected abstract get gens(): readonly number[];
  /** What they are inspired for, 0 for nothing. */
  protected abstract get war(): number;
  protected abstract readonly supplyRequest: RequestWith<object>;

  protected override initView(): void {
    super.initView();
    this.btnDukangjiu.on('tap', () => revive('skills'));
    this.btnJisidadian.on('tap', () => revive('beasts'));
    this.btnGuwu.on('tap', () => WndUtils.openByEvent(PropEventType.OPEN_PROP, PropWinType.Inspire_Wnd, { war: this.war }));
    this.btnBubing.on('tap', () => ask(this.supplyRequest));
    this._list.on('change', () => this.showChampion());
    this.listen(GeneralEventType.REFRESH_GENERAL_VIEW, () => this.fill());
    this.listen(GEvent.MSG_NOTIFY_CURRENT_SCENE_CHANGE, () => this.close());
  }

  protected override updateWindow(): void {
    this.btnGuwu.included = this.war > 0;
    this.btnKunxiansuo.included = false;
    this.fill();
  }

  /** Whoever is chosen stays so. */
  protected fill(): void {
    const chosen = this._list.selectedItem?.nId;
    const generals = this.gens.flatMap((id) => GeneralArrModel.getGeneralById(id) ?? []);
    this._list.dataProvider = generals;
    this._list.selectedIndex = Math.max(generals.findIndex(({ nId }) => nId === chosen), 0);
    this.showChampion();
  }

  private showChampion(): void {
    const general = this._list.selectedItem;
    this.champion.visible = !!general;
    if (general) this.champion.show(general);
  }
}

export class RoomGensItem extends ItemRenderer<GeneralData> {
  declare txtName: Label;
  declare txtArmy: Label;
  declare txtSkill: Label;
  declare txtPet: Label;

  protected override dataChanged(): void {
    this.txtName.text = this.data.strName;
    this.txtArmy.text = this.data.nArmsNum;
    this.txtSkill.markup = skillsText(this.data);
    this.txtPet.text = petsText(this.data);
  }
}

/** His first two skills; one that rests is red. */
const skillsText = ({ arrSkill = [] }: Pick<GeneralData, 'arrSkill'>): string =>
  arrSkill.slice(0, 2).flatMap((id) => SkillDictModel.dictSkill[id] ?? [])
    .map((skill) => `<font color='${skill.restAt(WorldTimer.getTime()) ? '#FF0000' : '#D7DACA'}'>${Ini_Rules.ruleSkillDict[skill.nType]?.strName ?? ''}</font>`).join(' ');

const petsText = ({ arrPet = [] }: Pick<GeneralData, 'arrPet'>): string =>
  arrPet.flatMap((id) => SkillDictModel.dictPet[id] ?? []).map(({ nType }) => Ini_Rules.rulePetDict[nType]?.strName ?? '').join(' ');
