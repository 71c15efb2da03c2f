/*
 * Describes one piece of equipment in a head, a block of facts and, if it is worn, a block on its
 * next level. refresh sorts by slot: a horse's sword and wing go to showSpecial, everything else
 * to showPiece. Both gather their lines and hand them to describe, which adds name, picture and
 * introduction from the prop rule and calls fill. The upgrade block comes from upgradeOf or
 * upgradeOfSpecial; where they return an empty list, fill leaves the block out.
 */
import type { DisplayObject } from '../../platform/display/DisplayObject';
import { EquipmentDictModel } from '../../models/EquipmentDictModel';
import type { GearData } from '../../models/GearData';
import { GeneralArrModel } from '../../models/GeneralArrModel';
import { HorseArrModel } from '../../models/HorseArrModel';
import { TimeUtils } from '../../models/TimeUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import { WingEquipData } from '../../models/WingEquipData';
import type { RuleDict } from '../../rules/ConfigParser';
import { ConstantGlobal } from '../../rules/ConstantGlobal';
import { Ini_Rules } from '../../rules/Ini_Rules';
import { sentence } from '../../rules/LangPack2';
import type { EquipRule } from '../../rules/records';
import { Inlay } from '../controls/Inlay';
import { gearBonus, gearKind } from '../gear/kinds';
import { LinesTip, type TipLine } from './LinesTip';
import { itemNeed } from './needs';
import { qualityOf } from './quality';

/** Slots of horses are numbered from here on. */
const HORSE = 10;
/**
 * Sword and wing without the offset for horses; refresh brings 10016 and 10017 down to these two
 * numbers.
 */
const SWORD = 10006;
const WING = 10007;

interface Equip {
  /**
   * Finds the piece itself, whereas equipTypeId finds the rules for its type.
   */
  equipId: number;
  /** The slot: 1 weapon, 2 book, 3 grocery, 4 armour, 5 shoes, or that of a sword or wing. */
  kindId: number;
  equipTypeId: number;
  forHorse: boolean;
  lv: number;
}

/** What a horse's god equipment and its wings are called. */
const SPECIAL: Readonly<Record<number, string>> = { [SWORD]: 'Widget_HorseEquipInterItem_10006', [WING]: 'Widget_HorseEquipInterItem_10007' };
/**
 * The order counts: showSpecial passes the index plus one to gearBonus as the slot. The names also
 * complete the keys nCurrent… and nUpgrade… of WingEquipData.
 */
const STATS = ['Force', 'Wit', 'Power', 'Command', 'Speed'] as const;

/**
 * A function, so that the sentence is looked up when a tip is built and not when the module loads.
 */
const topLevel = (): TipLine[] => [{ part: 'upgradeTxt', text: sentence('Equip_upgrade_topLevel'), ink: 'good', prose: true }];
const demands = (): TipLine => ({ part: 'upgradeTxt', text: sentence('Widget_SkillTip_5'), ink: 'cap', prose: true });

/** A piece of equipment of a general or a horse; of one that is worn also what its next level takes. */
export class EquipTip extends LinesTip<Equip> {
  refresh(): void {
    const { kindId } = this._data;
    // Only sword and wing lose the offset: 10016 becomes 10006, while 11 stays 11 and goes to
    // showPiece as it is.
    const slot = kindId >= SWORD + HORSE ? kindId - HORSE : kindId;
    if (slot === SWORD || slot === WING) this.showSpecial(slot);
    else this.showPiece(slot);
  }

  private showPiece(slot: number): void {
    const { equipId, equipTypeId, forHorse } = this._data;
    // Generals' and horses' pieces live in separate dictionaries, so forHorse must match equipId;
    // the rules below are chosen by the same flag.
    const piece = (forHorse ? EquipmentDictModel.dictHorseEquip : EquipmentDictModel.dictEquipment)[equipId];
    if (!piece) return;
    const rules: RuleDict<Pick<EquipRule, 'nKind' | 'nBind' | 'nLevel'>> = forHorse ? Ini_Rules.ruleHorseEquipDict : Ini_Rules.ruleEquipmentDict;
    // Can be undefined; the lines below then fall back to level 1 and to the sentence for an nBind
    // other than 1.
    const rule = rules[equipTypeId];
    // A display object instead of a TipLine: fill adds it to the block unchanged. It is put among
    // the lines only if the piece has holes.
    const stones = new Inlay();
    stones.setHole(piece.nKind, piece.nHoleNum, piece.nStoreArr);
    // The ink of the name is decided in order: used-up endurance wins over nCombine, so a combined
    // piece at 0 endurance is still 'bad'.
    this.describe(
      qualityOf(rules, rule, ({ nLevel }) => nLevel),
      piece.nEnduring <= 0 ? 'bad' : piece.nCombine > 0 ? 'gold' : 'plain',
      [
        { part: 'midTxt', text: sentence('Widget_EquipTip_display', gearKind(slot, forHorse)) },
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_1', gearBonus(slot, piece.properties())) },
      ],
      [
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_2', rule?.nLevel ?? 1) },
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_3', sentence(Number(rule?.nBind) === 1 ? 'Widget_EquipTip_init_4' : 'Widget_EquipTip_init_5')) },
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_5', piece.nEnduring, piece.nDurMax) },
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_7', piece.nCombine) },
        ...(piece.nHoleNum > 0 ? [stones] : []),
      ],
      this.upgradeOf(piece),
    );
  }

  /** A sword or wing of a horse: what it adds now and at its next level. */
  private showSpecial(slot: number): void {
    const wing = WingEquipData.getWingEquipDataByID(this._data.equipId);
    const rule = wing?.outputConditionWingEquipData();
    if (!wing || !rule) return;
    // With nTopLV 10, level 9 still rises and level 10 does not. This decides both the right-hand
    // column and the upgrade block.
    const rises = wing.nLevel < Math.floor(rule.nTopLV);
    const rules = slot === WING ? Ini_Rules.ruleWingConditionDic : Ini_Rules.ruleGodEquipConditionDic;
    const level = sentence('Widget_SpecialEquipTip_display_level') + sentence(slot === WING ? 'Widget_SpecialEquipTip_display_level_info' : 'command_36');
    this.describe(
      qualityOf(rules, rule, ({ nMoney }) => nMoney),
      'plain',
      [
        { part: 'midTxt', text: sentence('Widget_EquipTip_display', sentence(SPECIAL[slot])) },
        { part: 'midTxt', text: sentence('Widget_EquipTip_display_3', sentence('Widget_EquipTip_init_4')) },
      ],
      [
        { part: 'midTxt', text: sentence('Widget_EquipTip_init_tip_special_CurrentLevel'), ink: 'cap', more: rises ? sentence('Widget_EquipTip_init_tip_special_UpgradeLevel') : ' ' },
        ...STATS.map((stat, i) => {
          // Fractions are cut off before the text is made: 12.7 counts as 12. At the top level the
          // right side gets a space, not an empty string, because TipRow drops an empty more and
          // with it the look of a whole line.
          const adds = (value: number): string => gearBonus(i + 1, Math.floor(value));
          return { part: 'midTxt', text: adds(wing[`nCurrent${stat}`]), more: rises ? adds(wing[`nUpgrade${stat}`]) : ' ' };
        }),
        { part: 'midTxt', text: level, prose: true },
      ],
      this.upgradeOfSpecial(wing, rises),
    );
  }

  private describe(quality: number, ink: string, top: TipLine[], lines: (TipLine | DisplayObject)[], upgrade: TipLine[]): void {
    // lv comes with the tip's data and is only displayed; upgradeOf reckons with the piece's own
    // nLv.
    const { equipTypeId, lv } = this._data;
    // equipTypeId must have an entry in rulePropDict, since taking fields from undefined throws.
    const { strName: name, strIntro, nPic } = Ini_Rules.rulePropDict[equipTypeId]!;
    const intro: TipLine = { part: 'txt', text: sentence('Widget_EquipTip_display_6', strIntro), prose: true };
    this.fill({ name, ink, quality, level: `(${lv}${sentence('Quenlor_comm_level')})`, picture: `prop_${nPic}`, lines: top }, [...lines, intro], upgrade);
  }

  private upgradeOf(piece: GearData & { nTieGen?: number; nTieHorse?: number }): TipLine[] {
    const { nTieGen = -1, nTieHorse = -1, nLv } = piece;
    // A missing tie counts as -1. With both at -1 nobody wears the piece, and there is no upgrade
    // block.
    if (nTieGen === -1 && nTieHorse === -1) return [];
    const next = piece.nextLevel;
    // A tie to a horse decides which of the two highest levels applies.
    const top = nTieHorse === -1 ? ConstantGlobal.EQUIPMAXLV : ConstantGlobal.HORSEEQUIPMAXLV;
    if (nLv >= top || !next) return topLevel();
    // Experience is paid by a general. For a horse's piece he is found through the horse's nGenId;
    // if there is none, his experience counts as 0 below, so any positive demand is unmet.
    const wearer = GeneralArrModel.getGeneralById(nTieHorse === -1 ? nTieGen : (HorseArrModel.getHorseById(nTieHorse)?.nGenId ?? -1));
    const gold = piece.updgradeGold();
    const exp = piece.updgradeExp();
    return [
      { part: 'upgradeTxt', text: `${sentence('Equip_upgradeEffect')}${piece.typeName}+${piece.upgradePropties()}`, ink: 'good' },
      demands(),
      { part: 'upgradeTxt', text: sentence('Dlg_Task_onTaskDetail_4') + gold, met: gold <= UserInfoModel.objCity.nGold },
      { part: 'upgradeTxt', text: sentence('Widget_SkillTip_3') + exp, met: exp <= (wearer?.nExp ?? 0) },
      itemNeed(`${sentence('Widget_ShopBuy_lblTip2')}：`, next[3], piece.upgradeProp()),
    ];
  }

  /**
   * Only the tie to a horse is asked for here. The top level is checked before the cost, so
   * materials are fetched only for a step that exists.
   */
  private upgradeOfSpecial(wing: WingEquipData, rises: boolean): TipLine[] {
    if (wing.nTieHorse === -1) return [];
    if (!rises) return topLevel();
    const cost = wing.outputMaterialsForUpgrade();
    if (!cost) return [];
    // The time carries no met and so never counts as lacking; the item line appears only if the
    // cost names one.
    return [
      demands(),
      { part: 'upgradeTxt', text: sentence('Widget_ArmyCondiction_lblTip3') + cost.nWood, met: cost.nWood <= UserInfoModel.objCity.nWood },
      { part: 'upgradeTxt', text: sentence('Widget_LetterDetail_lblTip1'), more: TimeUtils.getLen(cost.nTime) },
      ...(cost.nPropName ? [itemNeed(`${sentence('Widget_ShopBuy_lblTip2')}：`, cost.nProp, cost.nPropNum)] : []),
    ];
  }
}
