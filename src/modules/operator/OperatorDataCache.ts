import { onePerLord } from '../../core/single';
import type { Button } from '../../platform/controls/Button';
import { ConfigParser, type RuleDict } from '../../rules/ConfigParser';
import { Resource } from '../../rules/Resource';
import { InterfaceBaseVo } from './InterfaceBaseVo';
import { MenuBaseVo } from './MenuBaseVo';
import { MenuItemKind } from './MenuItemKind';

/** The tables of the menu, by the type of their entries. */
export class OperatorDataCache {
  static get instance(): OperatorDataCache {
    return onePerLord(this);
  }

  readonly menuDic: RuleDict<MenuBaseVo> = ConfigParser.jsonToVoDict(Resource.getRes('menu'), MenuBaseVo, 'nType');
  readonly interfaceDic: RuleDict<InterfaceBaseVo> = ConfigParser.jsonToVoDict(Resource.getRes('interface'), InterfaceBaseVo, 'nType');

  private _currentResourceButton?: Button;

  /** The buttons that have news which the player has not looked at. */
  readonly news = new Set<string>();

  /** The lands of a city show their levels instead of their names. */
  checkTipSelected = false;

  /** The button of what the city's panel shows. */
  get currentResourceButton(): Button | undefined {
    return this._currentResourceButton;
  }

  setCurrentResourceState(button: Button, state: Button['state'] = 'down'): void {
    if (this._currentResourceButton) this._currentResourceButton.state = 'up';
    this._currentResourceButton = button;
    button.state = state;
  }

  getMenuItemByFatherType(type: number): MenuBaseVo | undefined {
    return this.menuDic[type];
  }

  getMenuListByFatherType(type: number): MenuBaseVo[] {
    return this.menu.filter((item) => item.nFather === type);
  }

  getMenuListByKind(kind: number): MenuBaseVo[] {
    return kind === MenuItemKind.ITEM_FATHER ? this.getFatherMenuList() : this.getChildMenuList();
  }

  getFatherMenuList(): MenuBaseVo[] {
    return this.menu.filter((item) => item.nKind === MenuItemKind.ITEM_FATHER);
  }

  getChildMenuList(): MenuBaseVo[] {
    return this.menu.filter((item) => item.nKind === MenuItemKind.ITEM_CHILD);
  }

  private get menu(): MenuBaseVo[] {
    return Object.values(this.menuDic) as MenuBaseVo[];
  }
}
