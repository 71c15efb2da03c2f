import type { TabBar } from '../../../platform/controls/List';
import type { DisplayObject } from '../../../platform/display/DisplayObject';
import { Ini_Rules } from '../../../rules/Ini_Rules';
import { sentence } from '../../../rules/LangPack2';
import type { Site } from './BuildingInfoView';
import { BuildingWnd } from './BuildingWnd';

/** A building as its window is opened, with the tab to begin with. */
export interface Opening extends Site {
  switch?: number;
}

/** The window of a building that does something: after the tab of the house itself come those of its work. */
export abstract class BuildingBaseInfoWnd extends BuildingWnd<Opening> {
  declare _switch: TabBar;
  /** The tabs after the first, by the keys of their names, each with the part that it shows. One without a key has the name of the house. */
  protected abstract readonly tabs: readonly (readonly [key: string, page: string])[];

  protected override initView(): void {
    super.initView();
    const house = Ini_Rules.ruleBuilding[this._data.type]?.strName ?? '';
    this._switch.dataProvider = [sentence('CommandingRoomUI_btnUp'), ...this.tabs.map(([key]) => (key ? sentence(key) : house))];
    // Whoever touches the open tab again wants to see what is new.
    this._switch.on('itemTap', () => this.showTab(this._switch.selectedIndex));
  }

  protected override updateWindow(data: Opening): void {
    super.updateWindow(data);
    this._switch.selectedIndex = data.switch ?? 0;
    this.showTab(this._switch.selectedIndex);
  }

  protected showTab(index: number): void {
    this.infoGroup.visible = index === 0;
    this.tabs.forEach(([, page], i) => (this.partNamed<DisplayObject>(page).visible = i + 1 === index));
  }
}
