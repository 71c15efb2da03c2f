import { GlobalMessage } from '../../../core/GlobalMessage';
import { WndUtils } from '../../../core/WndUtils';
import { ask } from '../../../models/ask';
import { PropDictModel } from '../../../models/PropDictModel';
import { UserInfoModel } from '../../../models/UserInfoModel';
import type { Button } from '../../../platform/controls/Button';
import type { Group } from '../../../platform/controls/Group';
import type { Label } from '../../../platform/controls/Label';
import { Component } from '../../../platform/display/Component';
import { getTimer } from '../../../platform/frames';
import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { sentence } from '../../../rules/LangPack2';
import { itemName } from '../../../rules/names';
import { hint } from '../../../ui/alerts/hints';
import { itemGood, type Good } from '../../../ui/controls/goods';
import type { Slot } from '../../../ui/controls/Slot';
import { NumberUtils } from '../../../ui/utils/NumberUtils';
import { whenStocksChange } from '../../../ui/utils/whenStocksChange';
import { ShopUtils } from '../../shop/ShopUtils';
import { PET_MAKER, SECRET_MAKER } from '../makers';
import { hasWorked, materialFor, recipeOf, type Recipe } from '../recipes';
import { TownEventType } from '../TownEventType';
import { TownManager } from '../TownManager';
import { TownWinType } from '../TownWinType';

/** What a slot is called by: its button, and its places while they are empty. */
export interface MakeTexts {
  strMix: string;
  strSelect: string;
  strAct?: string;
}

/** A line of things in a workshop of the town, each made of the one before it. */
export class MakeItem extends Component {
  declare img1: Slot;
  declare img2: Slot;
  declare img3: Slot;
  declare mixBtn: Button;
  declare price: Group;
  declare gold: Label;
  private recipe?: Recipe;
  private propNum = 1;
  /** What was asked of the server and is not told yet. */
  private order?: { recipe: Recipe; times: number };
  since = 0;

  constructor(private readonly maker: number, private readonly kind: number, private readonly texts: MakeTexts) {
    super();
  }

  protected override childrenCreated(): void {
    const { strMix, strSelect, strAct } = this.texts;
    this.mixBtn.label = sentence(strMix);
    this.img1.kind = sentence(strSelect);
    if (strAct) this.img3.kind = sentence(strAct);
    this.img1.on('tap', () => this.select(0));
    this.img2.on('tap', this.onShop, this);
    this.img3.on('tap', () => strAct && this.select(1));
    this.mixBtn.on('tap', this.toMix, this);
    // What is being worked lies there until the work is done.
    whenStocksChange(this, () => this.mixBtn.enabled && this.refresh());
  }

  private select(type: number): void {
    const { kind, maker: subKind } = this;
    if (TownManager.getCanMix(kind, subKind, type)) WndUtils.openByEvent(TownEventType.OPEN_TOWN, TownWinType.MakeSelect_Wnd, { kind, subKind, type });
    else if (!type) hint('sceneEntrance_10');
  }

  /** Takes what the player has chosen: a material, or what he wants to have. */
  addEquip({ id, num, makeid }: { id: number; num: number; makeid: number }): void {
    this.lay(recipeOf(this.maker, makeid ? materialFor(this.maker, this.kind, id) : id), num);
  }

  clear(): void {
    this.order = undefined;
    this.lay(undefined);
  }

  private lay(recipe: Recipe | undefined, times = 1): void {
    this.create();
    this.recipe = recipe;
    this.propNum = times;
    this.refresh();
  }

  /** Shows how much is there of what is needed, also when some of it has been bought, and the price. */
  private refresh(): void {
    const { recipe, propNum } = this;
    const laid = (type: number, num: number): Good => ({ ...itemGood(type, num), lacking: !PropDictModel.bHavePorpByType(type, num) });
    this.img1.good = recipe && laid(recipe.material, recipe.needed * propNum);
    this.img2.good = recipe && laid(recipe.ingredient, recipe.ingredients * propNum);
    const shadow = this.maker === SECRET_MAKER ? { picture: `dlg_empty_secret3_${this.kind}`, name: '' } : undefined;
    this.img3.good = recipe?.product ? { ...itemGood(recipe.product, propNum), lacking: true } : shadow;
    this.mixBtn.enabled = this.price.visible = !!recipe;
    this.gold.text = recipe ? NumberUtils.numToDotString(recipe.gold * propNum, true) : '';
  }

  private get shop(): number {
    return this.maker === SECRET_MAKER ? C.SHOP_WUJIANGZHUANGBEI : C.SHOP_HECHENGCAILIAO;
  }

  private onShop(): void {
    if (!this.recipe) return;
    const { ingredient, ingredients } = this.recipe;
    const [name, needed, held] = [itemName(ingredient), ingredients * this.propNum, PropDictModel.bHavePorpNumByType(ingredient)];
    ShopUtils.show(held >= needed ? sentence('BronzenMaker2', name, held) : sentence('itemSecretMake_1', name, name, needed), this.shop, ingredient);
  }

  private toMix(): void {
    const { recipe, propNum: num, maker } = this;
    if (!recipe) return;
    const { material: id, needed, ingredient, ingredients, gold } = recipe;
    if (UserInfoModel.objCity.nGold < gold * num) return hint('itemSecretMake_2', gold * num);
    if (!PropDictModel.bHavePorpByType(id, needed * num)) return hint('itemSecretMake_3', itemName(id));
    if (!PropDictModel.bHavePorpByType(ingredient, ingredients * num)) return ShopUtils.show(sentence('itemSecretMake_3', itemName(ingredient)), this.shop, ingredient);
    this.order = { recipe, times: num };
    this.since = getTimer();
    this.mixBtn.enabled = false;
    if (maker === SECRET_MAKER) ask('NET_COMM_MYSTERY_TOBLEND', { id });
    else ask(maker === PET_MAKER ? 'NET_COMM_PET_MIX' : 'NET_COMM_SKILL_MIX', { id, num });
  }

  get isWaiting(): boolean {
    return !!this.order;
  }

  /** Whether it waits for this: a material that was taken, or what came of one. */
  awaits(type: number): boolean {
    const { material, product } = this.order?.recipe ?? {};
    return type === material || type === product;
  }

  /** Takes in what has come of the order, and answers how to show it. Where the workshop refused, all is still there. */
  mixSuccess(product: number): () => void {
    const { recipe, times } = this.order!;
    const gold = recipe.gold * times;
    this.order = undefined;
    return () => {
      this.lay(product ? undefined : recipe, times);
      if (!product) return hint('itemSecretMake_4', 0);
      const made = itemGood(product, times);
      this.img3.good = made;
      if (!hasWorked(recipe, product)) hint('itemSecretMake_4', gold);
      else GlobalMessage.getInstance().showImg(sentence('SecretMaker5', made.name, times, gold), made.picture);
    };
  }
}
