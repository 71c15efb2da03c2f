/*
 * Builds a grid of buttons, each showing a tip or a floating message when used. childrenCreated
 * lays out the grid and routes global messages to the hints, then fill loads the configuration,
 * lets play put a sample player into the shared models, and only then registers the tips. Most
 * tips carry just ids, so the numbers in fill and those in play must agree. The helpers tip and
 * press both get their button from button, which adds it to the grid.
 */
import { GlobalMessage } from '../../src/core/GlobalMessage';
import { BuildingArrModel } from '../../src/models/BuildingArrModel';
import { BuildingLandData } from '../../src/models/BuildingLandData';
import { EquipmentDictModel } from '../../src/models/EquipmentDictModel';
import { GeneralArrModel } from '../../src/models/GeneralArrModel';
import { GeneralData } from '../../src/models/GeneralData';
import { HorseArrModel } from '../../src/models/HorseArrModel';
import { HorseData } from '../../src/models/HorseData';
import { PropDictModel } from '../../src/models/PropDictModel';
import { SkillData } from '../../src/models/SkillData';
import { SkillDictModel } from '../../src/models/SkillDictModel';
import { UniqueData } from '../../src/models/UniqueData';
import { UserInfoModel } from '../../src/models/UserInfoModel';
import { WingEquipData } from '../../src/models/WingEquipData';
import { WingEquipDictModel } from '../../src/models/WingEquipDictModel';
import { Button } from '../../src/platform/controls/Button';
import { Group } from '../../src/platform/controls/Group';
import { Label } from '../../src/platform/controls/Label';
import { Component } from '../../src/platform/display/Component';
import { escapeMarkup } from '../../src/platform/markup';
import { Resource } from '../../src/rules/Resource';
import { CongratulationIntroWnd } from '../../src/ui/alerts/CongratulationIntroWnd';
import { Hinter } from '../../src/ui/alerts/Hinter';
import { AdjutantTip } from '../../src/ui/tips/AdjutantTip';
import { ArmyConditionTip } from '../../src/ui/tips/ArmyConditionTip';
import { ArmyInfoTip } from '../../src/ui/tips/ArmyInfoTip';
import { BuiltConditionTip } from '../../src/ui/tips/BuiltConditionTip';
import { BuyWingGodEvilTip } from '../../src/ui/tips/BuyWingGodEvilTip';
import { EquipNullTip } from '../../src/ui/tips/EquipNullTip';
import { EquipTip } from '../../src/ui/tips/EquipTip';
import { HorseTip } from '../../src/ui/tips/HorseTip';
import { ScienceConditionTip } from '../../src/ui/tips/ScienceConditionTip';
import { showLableData } from '../../src/ui/tips/showLableData';
import { BuildLandTip, DominCityTip, PropTip, SmallTip, TextTips } from '../../src/ui/tips/simpleTips';
import { SkillTip } from '../../src/ui/tips/SkillTip';
import { TipComponent } from '../../src/ui/tips/TipComponent';
import type { TipClass } from '../../src/ui/tips/TipsManager';
import { TipsUtils } from '../../src/ui/tips/TipsUtils';
import { UniqueTip } from '../../src/ui/tips/UniqueTip';
import { WingTip } from '../../src/ui/tips/WingTip';

/**
 * Names that are hard to show: one with markup characters, one that equals a property inherited by
 * plain objects, one with emoji of several code units, one written from right to left, and one far
 * too long for a line.
 */
const NAMES = ['<b>刘备</b>', 'constructor', '关羽🐉⚔️', 'مرحبا بك', '桃园结义兄弟三人同心协力匡扶汉室誓同生死不求同年同月同日生但求同年同月同日死刘关张三人焚香再拜说誓'];

/** A button for every tip, with what a player in the middle of the game has; and the floating hints. */
export class TipsSheet extends Component {
  private readonly buttons = this.addChild(new Group());

  protected override childrenCreated(): void {
    this.buttons.layout = 'tile';
    this.buttons.columns = 6;
    this.buttons.gap = 8;
    this.buttons.padding = 12;
    // Set before the buttons exist, so that a message sent through GlobalMessage by one of them
    // appears as a hint, with its picture if it has one.
    GlobalMessage.getInstance().display = (text, picture) => Hinter.show(text, { picture });
    // Not awaited: childrenCreated returns at once, and the buttons appear after the archive has
    // arrived.
    void this.fill();
  }

  private async fill(): Promise<void> {
    const archive = await (await fetch('resource/configs/configs.zip')).arrayBuffer();
    Resource.saveArchive(new Uint8Array(archive));
    // Comes after the archive is stored and before the first tip, so that ids such as horseId 2
    // name entries that are already in the models.
    play();

    this.tip('troops', ArmyConditionTip, { typeId: 5 });
    this.tip('building', BuiltConditionTip, { typeId: 22 });
    this.tip('science', ScienceConditionTip, { type: 16, level: 4 });
    this.tip('science at its top', ScienceConditionTip, { type: 3, level: 20 });
    this.tip('general to hire', BuyWingGodEvilTip, { type: 206, tipsType: 1, money: 880 });
    this.tip('wing to buy', BuyWingGodEvilTip, { type: 6004, tipsType: 2, money: 3200 });
    // equipId 1, its type 1114 and level 12 repeat what play puts into EquipmentDictModel; change
    // them in both places.
    this.tip('worn weapon', EquipTip, { equipId: 1, kindId: 1, equipTypeId: 1114, forHorse: false, lv: 12 });
    this.tip('shoes in the bag', EquipTip, { equipId: 2, kindId: 5, equipTypeId: 5103, forHorse: false, lv: 1 });
    this.tip('horse armour', EquipTip, { equipId: 3, kindId: 4, equipTypeId: 4806, forHorse: true, lv: 20 });
    // Ids 5 and 6 are kept in dictHorseWing, apart from the horse armour with id 3, though all
    // three go through the same tip class.
    this.tip('sword of a horse', EquipTip, { equipId: 5, kindId: 10016, equipTypeId: 6103, forHorse: true, lv: 7 });
    this.tip('wing of a horse', EquipTip, { equipId: 6, kindId: 10017, equipTypeId: 6008, forHorse: true, lv: 3 });
    this.tip('empty slot', EquipNullTip, { kindId: 18 });
    this.tip('enraged horse', HorseTip, { horseId: 1 });
    this.tip('free horse', HorseTip, { horseId: 2 });
    this.tip('wing', WingTip, { equipId: 4 });
    this.tip('skill', SkillTip, { gen: 1, skill: 1, type: 6 });
    // Skill 2 is the entry of dictPet and is asked for with gen 0, while skill 1 above belongs to
    // general 1 in dictSkill.
    this.tip('pet as a dialog', SkillTip, { gen: 0, skill: 2, type: 8, dlg: true });
    this.tip('unique skill', UniqueTip, { gen: 1, skill: 3 });
    this.tip('adjutant', AdjutantTip, { pic: 'head_3', name: NAMES[4], content: '武力<font color="#00ff00">+12</font>，统兵+400' });
    this.tip('item', PropTip, { name: '怒气丹', intro: '坐骑服用后，各项属性提升30%，持续24小时。' });
    this.tip('small', SmallTip, { content: '短' });
    this.tip('land', BuildLandTip, { tip: '生产粮食的资源建筑' });
    // This content is read as markup, so the name is escaped first; its own tags then show as
    // letters and do not mix with the font tags around it.
    this.tip('city of a lord', DominCityTip, {
      content: `君主：<font color="#ffcc00">${escapeMarkup(NAMES[0])}</font><br/>保护时间：<font color="#ff0000">02:14:09</font><br/>每小时产出：黄金 24万<br/>魂将：吕布`,
    });
    // Only the button's label is shortened, to eight code units, so that constructor reads
    // construc; the tip gets the full name.
    for (const name of NAMES) this.tip(`army ${name.slice(0, 8)}`, ArmyInfoTip, { name, quantity: '1250/3000' });
    this.tip('text', TextTips, '城池<b>繁荣度</b>越高，税收越多');
    const cut = this.buttons.addChild(new Label());
    showLableData(cut, '剩余时间：1天12小时30分5秒', 10, true);
    // Puts a function on the window with which a script in the page can take the label with the
    // shortened text off the stage while the rest stays.
    Object.assign(window, { leave: () => cut.removeFromParent() });

    const held = this.buttons.addChild(new TipComponent());
    held.layout = 'row';
    held.look = 'held';
    held.tips = '按住一秒后出现';
    held.addChild(new Label()).text = '按住';

    this.press('hint', () => GlobalMessage.getInstance().showText('建筑升级成功'));
    // All three hints are requested in one go, without a pause between them. The arrow function
    // passes on the text alone; otherwise forEach would hand the index to show as its options.
    this.press('three hints', () => ['获得：粮食 24000', '您的城池【洛阳】已有8支军队在外，请等他们归来后再次出征。要召回军队，请到军情处。'].concat(NAMES[0]).forEach((text) => Hinter.show(text)));
    this.press('refusal', () => Hinter.show('黄金不足', { color: Hinter.ERROR }));
    this.press('picture', () => GlobalMessage.getInstance().showImg('获得倚天剑', 'prop_1114'));
    this.press('card', () => CongratulationIntroWnd.show(13, '欢迎来到三国大地图！按住并拖动可移动地图。\n升级太守府可建造新的城池，占领周围的资源地能让城池更快繁荣。\n派出武将攻打黄巾，可获得战利品与武将经验。'));
  }

  /**
   * D ties the data to the tip class, so a wrong or missing field in a call is a type error.
   */
  private tip<D>(label: string, type: TipClass<D>, data: D): void {
    TipsUtils.registerTips(this.button(label), data, type);
  }

  private press(label: string, act: () => void): void {
    this.button(label).on('tap', act);
  }

  /**
   * Adds the button to the grid at once, so the order of the calls in fill is the order on the
   * sheet.
   */
  private button(label: string): Button {
    const button = this.buttons.addChild(new Button());
    button.look = 'small';
    button.label = label;
    return button;
  }
}

/** A player who has some of everything, and not enough of a few things. */
function play(): void {
  // Overwrites only the named fields of the city and keeps the object itself. Wood is left far
  // lower than the other goods.
  Object.assign(UserInfoModel.objCity, { nRice: 90_000, nWood: 2_000, nIron: 50_000, nGold: 60_000, nPopulatSpare: 300, nTrainUp: 25, nBuiltUp: 30 });
  const academy = Object.assign(new BuildingLandData(), { nBuildingType: 16, nLevel: 3 });
  BuildingArrModel.getInstance().arrBuildings.push(academy);
  // Replaces the whole dictionary, whose keys are item types and whose values are counts: twelve
  // of type 9 and one of type 7037.
  PropDictModel.dictProp = { 9: 12, 7037: 1 };
  // nHorse 1 points at the first horse made below, and nId 1 is what the skills and the worn
  // weapon refer to.
  const general = Object.assign(new GeneralData(), { nId: 1, nType: 5, strName: '赵云', nExp: 126_000, nHorse: 1 });
  GeneralArrModel.pushGeneral(general);
  EquipmentDictModel.equipmentIncrease(1, 1114, 12);
  EquipmentDictModel.equipmentIncrease(2, 5103);
  // Needs the call that adds equipment 1 to have run, because Object.assign throws when its target
  // is undefined.
  Object.assign(EquipmentDictModel.dictEquipment[1], { nTieGen: 1, nEnduring: 48, nCombine: 3, nHoleNum: 3, nStoreArr: [615, 617, -1] });
  EquipmentDictModel.dictEquipment[2].nEnduring = 0;
  EquipmentDictModel.horseEquipIncrease(3, 4806, 20);
  EquipmentDictModel.dictHorseEquip[3].nTieHorse = 1;
  // The first three arguments are id, type and level, and the key repeats the id: 5 is type 6103
  // at level 7, as in the tip for the horse's sword.
  WingEquipDictModel.dictHorseWing = { 5: new WingEquipData(5, 6103, 7, -1, 1, 0, 0), 6: new WingEquipData(6, 6008, 3, -1, -1, 0, 0) };
  WingEquipDictModel.dictWing = { 4: new WingEquipData(4, 6005, 9, 1, -1, 1, 3725) };
  const horse = new HorseData();
  horse.setData(1, 1, 7, '紫骍', 34, 52.5, 88.2, 21, 40, 95.8, 7200, 3, false, 0, 0);
  horse.nAtkAdd = 12;
  const foal = new HorseData();
  // The second horse has -1 where the first has the general's id 1, and it bears the name with
  // markup characters.
  foal.setData(2, -1, 1, NAMES[0], 1, 5, 5, 4, 4, 6, 0, 1, true, 1900, 0);
  HorseArrModel.arrHorses.push(horse, foal);
  SkillDictModel.dictSkill = { 1: new SkillData(1, 1, 1, 3, 320, 0) };
  SkillDictModel.dictPet = { 2: new SkillData(2, -1, 1, 2, 0, 0) };
  // Skills, pets and unique skills lie in three dictionaries with the keys 1, 2 and 3, so each tip
  // has one entry to find.
  SkillDictModel.dictUnique = { 3: new UniqueData(3, 1, 1, 6) };
}
