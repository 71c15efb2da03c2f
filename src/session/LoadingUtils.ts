import { NetCmd } from '../net/NetCmd';
import { sentence } from '../rules/LangPack2';

/** What each awaited reply brings, by the key of its name, and how much of the whole is there with it. */
const netobj: Readonly<Record<number, readonly [label: string, part: number]>> = {
  [NetCmd.NET_COMM_TREASURE_INFO]: ['CutPage_tip_25', 0.03],
  [NetCmd.NET_COMM_GENERAL_SOUL_INFO]: ['CutPage_tip_31', 0.06],
  [NetCmd.NET_COMM_EQUIPMENTHOLDINGLIST]: ['CutPage_tip_4', 0.09],
  [NetCmd.NET_COMM_WING_EQUIP_INFO]: ['Quenlor_Include_Wing', 0.12],
  [NetCmd.NET_COMM_GOD_EVIL_NPC_INFO]: ['Widget_EquipInterfaceItem_wing_24', 0.15],
  [NetCmd.NET_COMM_UNIQUE]: ['Quenlor_Include_Unique_2', 0.18],
  [NetCmd.NET_COMM_HORSEEQUIP_HOLDING]: ['Dlg_Shop_type_3', 0.21],
  [NetCmd.NET_COMM_CITYINFO]: ['CutPage_tip_6', 0.24],
  [NetCmd.NET_COMM_BUILDINGINFO]: ['CutPage_tip_27', 0.27],
  [NetCmd.NET_COMM_RESOURCECOLLECT_BUILDINGSTATUS]: ['Collect', 0.3],
  [NetCmd.NET_COMM_SCIENCEINFO]: ['CutPage_tip_9', 0.33],
  [NetCmd.NET_COMM_UNIONSCIENCEINFO]: ['CutPage_tip_28', 0.36],
  [NetCmd.NET_COMM_GENERALINFO]: ['CutPage_tip_10', 0.39],
  [NetCmd.NET_COMM_HORSEINFO]: ['CutPage_tip_7', 0.42],
  [NetCmd.NET_COMM_COLLECTIONINFO]: ['CutPage_tip_8', 0.45],
  [NetCmd.NET_COMM_ATTR_STONE_INFO]: ['AttrStone', 0.48],
  [NetCmd.NET_COMM_PRINCESS_INFO]: ['princess_master1', 0.51],
  [NetCmd.NET_COMM_USER_PET_SKILL_INFO]: ['soul_pet_1', 0.54],
  [NetCmd.NET_COMM_ARMYINFO]: ['CutPage_tip_11', 0.57],
  [NetCmd.NET_COMM_SKILL_INFO]: ['CutPage_tip_13', 0.6],
  [NetCmd.NET_COMM_UNIQUE_INFO]: ['Quenlor_Include_Unique_2', 0.63],
  [NetCmd.NET_COMM_PET_INFO]: ['CutPage_tip_26', 0.66],
  [NetCmd.NET_COMM_VEIN_INFO]: ['CutPage_tip_29', 0.69],
  [NetCmd.NET_COMM_CAMPQUEUE]: ['CutPage_tip_14', 0.72],
  [NetCmd.NET_COMM_EQUIPMENTFORGINGLIST]: ['CutPage_tip_15', 0.75],
  [NetCmd.NET_COMM_EVENTINFO]: ['CutPage_tip_16', 0.78],
  [NetCmd.NET_COMM_EVENTGARRISON]: ['CutPage_tip_17', 0.81],
  [NetCmd.NET_COMM_SOURCEINFO]: ['CutPage_tip_18', 0.9],
  [NetCmd.NET_COMM_NPCFLAG]: ['Dlg_Task_type3', 1],
  [NetCmd.NET_COMM_LOCKER_CONFIG]: ['CutPage_tip_23', 1],
};

export class LoadingUtils {
  static getNetObj(command: number): { label: string; part: number } | undefined {
    const entry = netobj[command];
    return entry && { label: sentence(entry[0]), part: entry[1] };
  }
}
