import { NormalWnd } from '../../../core/NormalWnd';
import { ask } from '../../../models/ask';
import { CityArrModel } from '../../../models/CityArrModel';
import { GeneralArrModel } from '../../../models/GeneralArrModel';
import type { GeneralData } from '../../../models/GeneralData';
import type { Reply } from '../../../net/messages';
import type { Button } from '../../../platform/controls/Button';
import type { Label } from '../../../platform/controls/Label';
import type { List } from '../../../platform/controls/List';
import { sentence } from '../../../rules/LangPack2';
import { hint } from '../../../ui/alerts/hints';
import { TextRow, type Texts } from '../../../ui/controls/TextRow';
import type { Champion } from '../../../ui/formation/Champion';
import { GeneralDataCache } from '../../general/GeneralDataCache';
import { AdjutantDataCache } from '../AdjutantDataCache';
import { AdjutantEventType } from '../AdjutantEventType';
import { candidatesFor, type Candidate } from '../candidates';

interface City {
  id: number;
  name: string;
}

/** Looks through the cities for somebody who can serve a general in one of his slots. */
export class AdjutantSelectWnd extends NormalWnd<{ genId?: number; adjutant?: number } | undefined> {
  declare _cityList: List<City>;
  declare _list: List<Candidate>;
  declare colAdd: Label;
  declare colArm: Label;
  declare btnOk: Button;
  declare champion: Champion;

  protected override initView(): void {
    super.initView();
    this.colAdd.text = `${sentence('Dlg_AdjutantSelect')}+`;
    this.colArm.text = `${sentence('MainControl_lblTip26')}+`;
    this._cityList.on('itemTap', (e) => this.askFor((e.data!.item as City).id));
    this._list.on('itemTap', this.choose, this);
    this.btnOk.on('tap', this.appoint, this);
    this.listen(AdjutantEventType.UPDATE_ADJUTANT_SELECT_ITEM, this.fill);
  }

  protected override updateWindow(): void {
    this._title!.text = sentence('Dlg_AdjutantSelect_1', AdjutantDataCache.getTypeName(this.slotType));
    const cities = CityArrModel.arrCitys.map(({ id, name }) => ({ id, name }));
    this._cityList.dataProvider = cities;
    this._cityList.selectedIndex = 0;
    this.offer([]);
    const [first] = cities;
    if (!(first?.id > 0)) return;
    ask('NET_COMM_PRACTICE_INFO', { city: first.id });
    this.askFor(first.id);
  }

  private get main(): GeneralData | undefined {
    return GeneralArrModel.getGeneralById(this.data?.genId || GeneralDataCache.instance.currentGenId);
  }

  private get slotType(): number {
    return this.data?.adjutant || GeneralDataCache.instance.currentAdjutantType;
  }

  private askFor(id: number): void {
    AdjutantDataCache.instance.selectAdjutantCity = id;
    ask('NET_COMM_ADJUTANT_SELECT_CITY', { id });
  }

  /** The player may have gone on to another city since he asked. */
  private fill(reply: Reply<'NET_COMM_ADJUTANT_SELECT_CITY'>): void {
    if (this.main && reply.cityId === AdjutantDataCache.instance.selectAdjutantCity) this.offer(candidatesFor(this.main, this.slotType, reply));
  }

  private offer(candidates: Candidate[]): void {
    this._list.dataProvider = candidates;
    this._list.selectedIndex = candidates.length ? 0 : -1;
    this.choose();
  }

  private choose(): void {
    const { selectedItem } = this._list;
    AdjutantDataCache.instance.selectAdjutantGen = selectedItem?.nGenId ?? -1;
    this.champion.visible = !!selectedItem;
    if (selectedItem) this.champion.show({ nType: selectedItem.nTypeId });
  }

  private appoint(): void {
    const { selectAdjutantCity: assistCity, selectAdjutantGen: assistId } = AdjutantDataCache.instance;
    if (assistId <= 0 || !this.main) return hint('Dlg_AdjutantSelect_2');
    const order = { tieGen: this.main.nId, assistCity, assistId, addType: AdjutantDataCache.instance.attrType(this.slotType) };
    ask('NET_COMM_ADJUTANT_ADORN', order);
    this.close();
  }
}

export class AdjutantCityItem extends TextRow<City> {
  protected readonly texts: Texts<City> = { lblCity: 'name' };
}

export class AdjutantSelectItem extends TextRow<Candidate> {
  protected readonly texts: Texts<Candidate> = {
    lblName: 'strName', lblLv: 'nLevel', lblForce: ({ nForce }) => Math.trunc(nForce), lblWit: ({ nWit }) => Math.trunc(nWit), lblPower: ({ nPower }) => Math.trunc(nPower),
    lblCommand: ({ nCommand }) => Math.trunc(nCommand), lblQuick: ({ nQuick }) => Math.trunc(nQuick), lblAdd: 'added', lblArm: 'addedArm',
  };
}
