/** The codes shared with the server and the rule tables, fixed limits and periods, and a few colours. */
export class ConstantGlobal {
  // Periods in milliseconds. A field whose last harvest lies more than both farm periods back is ready to be collected.
  static readonly TIME_HARVES = 5940000;
  static readonly TIME_GROW = 5940000;
  static readonly TIME_PROTECT = 900000;
  static readonly TIME_OCUPPY = 86400000;

  // Renewal periods of the wine bar, in seconds: its generals, those bought with an item, captives.
  static readonly wine_refresh_time = 28800;
  static readonly prop_refresh_time = 72000;
  static readonly captive_refresh_time = 259200;

  // Limits.
  static readonly CITY_GEN_NUM = 26;
  static readonly CITY_GEN_ACTIVE_NUM = 12;
  static readonly CITY_GEN_INACTIVE_NUM = 14;
  static readonly COLLECT_MAX = 60;
  static readonly GEN_UPGRADE_STAR_MAX = 10;
  static readonly ESCORT_TIMES = 10;
  static readonly ESCORT_ROB_TIMES = 10;
  static readonly ESCORT_BE_ROB_MAX_TIMES = 2;
  static readonly DOMIN_ATT_TIMES = 5;

  // A dominated city's level less this is its key in `ruleDominateWorldNpcDict`.
  static readonly DOMIN_LEVEL_TO_INI = 1299;

  // Equipment and attribute stones.
  static readonly EQUIPMAXLV = 72;
  static readonly HORSEEQUIPMAXLV = 20;
  static readonly ATTRSTONE_TAKEON_NUM = 4;
  static readonly ATTRSTONE_MAX_LEVEL = 10;
  static readonly MERGECONSUMESTONE = 3;
  static readonly MERGEEQUIPSTONEADD = '4:10,6:20,8:30,10:40';

  // Jewel tower.
  static readonly JEWEL_TOWER_SP_LV: readonly number[] = [10, 20, 30, 40, 50, 60, 70, 80, 90, 100];
  static readonly JEWEL_TOWER_MAX_LV = 100;
  static readonly JEWEL_TOWER_MAX_FREE_NUM = 1;
  static readonly JEWEL_TOWER_MAX_BUY_NUM = 5;
  static readonly JEWEL_TOWER_BUY_RESET_COST = 10;

  static readonly TAKE_ON_WING_NEED_GOD_EQUIP_LV = 10;

  // Multipliers of the costs in the rule tables.
  static readonly BUILDING_FACTOR = 1;
  static readonly SCIENCE_FACTOR = 1;

  static readonly LETTER_PAGENUM = 5;

  static readonly UNIQUE_REVISE = 800;
  static readonly REPORT_PAGENUM = 5;
  static readonly EQUIP_PACKMAX = 1000;
  static readonly HORSE_PACKMAX = 512;

  // Layout in stage units. Land ids below `SIDE_DISTANCE` lie in the inner city.
  static readonly LEFTWINDOW_WIDTH = 733;
  static readonly LEFTWINDOW_HEIGHT = 550;
  static readonly GAMEWINDOW_WIDTH = 1000;
  static readonly SIDE_DISTANCE = 100;

  // Domination flags: text colours and styles by colour number.
  static readonly DOMIN_TXTCOLOR: readonly number[] = [0x000000, 0xFFFFFF, 0xFFFF00, 0xFF0000, 0x0000FF];
  static readonly DOMIN_TXTCOLORSTR: readonly string[] = ['#0', '#FFFFFF', '#FFFF00', '#FF0000', '#0000FF'];
  static readonly DOMIN_TXTCOLORSTYLE: readonly string[] = ['defaulth5_9', 'defaulth5_27', 'defaulth5_1_6', 'defaulth5_33', 'defaulth5_1_7'];
  static readonly DOMIN_TXTCOLORFLAGSTYLE: readonly string[] = [
    'defaulth5_1_9', 'defaulth5_1_10', 'defaulth5_1_11', 'defaulth5_1_12', 'defaulth5_1_13',
  ];

  // Kinds of march, campaign and battle. Modes that never meet share values.
  static readonly CAMPAIGN_TYPE_SPY = 0;
  static readonly CAMPAIGN_TYPE_ROB = 1;
  static readonly CAMPAIGN_TYPE_TRANSPORT = 2;
  static readonly CAMPAIGN_TYPE_DISPATCH = 3;
  static readonly CAMPAIGN_TYPE_CREATCITY = 5;
  static readonly CAMPAIGN_TYPE_MATCH_ATK = 6;
  static readonly CAMPAIGN_TYPE_MATCH_WIT = 7;
  static readonly CAMPAIGN_TYPE_GARRISON = 9;
  static readonly CAMPAIGN_TYPE_HORSEFIRST = 10;
  static readonly CAMPAIGN_TYPE_HORSEFINAL = 11;
  static readonly CAMPAIGN_TYPE_SOLDIER = 12;
  static readonly CAMPAIGN_TYPE_NPC = 13;
  static readonly CAMPAIGN_TYPE_RELIEVE = 14;
  static readonly CAMPAIGN_TYPE_QUICK = 99;
  static readonly CAMPAIGN_TYPE_LORDS_COLLECT = 100;
  static readonly CAMPAIGN_TYPE_TRADE = 102;
  static readonly CAMPAIGN_TYPE_ROB_SECOND = 1000;
  static readonly CAMPAIGN_TYPE_CREAT_KINGCITY = 15;
  static readonly CAMPAIGN_TYPE_TUNTIAN = 2001;
  static readonly CAMPAIGN_TYPE_TUNTIAN_QUICKLY = 2002;
  static readonly CAMPAIGN_TYPE_TUNTIAN_ROB = 2003;
  static readonly CAMPAIGN_TYPE_COMPETE = 100;
  static readonly CAMPAIGN_TYPE_FIELD = 101;
  static readonly CAMPAIGN_TYPE_PUSHMAP = 102;
  static readonly CAMPAIGN_TYPE_VEIN = 103;
  static readonly CAMPAIGN_TYPE_UNIQUE = 104;
  static readonly CAMPAIGN_TYPE_GODEVILNPC = 105;

  // Items that speed something up or serve it (`nPropKind` of an item).
  static readonly SCIENCETYPE_BUILTSPEEDUP = 22;
  static readonly SCIENCETYPE_SCIENCESPEEDUP = 23;
  static readonly SCIENCETYPE_CAMPSPEEDUP = 24;
  static readonly SCIENCETYPE_GENERALSPEEDUP = 25;
  static readonly SCIENCETYPE_GOLDBOOK = 26;
  static readonly SCIENCETYPE_BUILTTEAM = 6;
  static readonly SCIENCETYPE_FROGEIRONSPEEDUP = 51;
  static readonly SCIENCETYPE_FROGESCALESPEEDUP = 52;
  static readonly SCIENCETYPE_FROGEPAPERSPEEDUP = 53;
  static readonly SCIENCETYPE_FROGEWOODSPEEDUP = 54;
  static readonly SCIENCETYPE_EQUIPMENTREPAIR = 56;
  static readonly SCIENCETYPE_HORSE_SPEEDUP = 60;

  // Kinds of items (`nKind`) and their sub-kinds (`nSubKind`).
  static readonly PROPTYPE_BUILDDESTORY = 74;
  static readonly PROPTYPE_LIANHUA = 87;
  static readonly PROPTYPE_HORSEEQUIPREPAIR = 227;
  static readonly PROPTYPE_MYSTERYBLEND = 229;
  static readonly PROPTYPE_NONSHOP = 500;
  static readonly PROPTYPE_SKILLTIEOFF = 236;
  static readonly PROPTYPE_JZBW = 1;
  static readonly PROPTYPE_ZCJS = 2;
  static readonly PROPTYPE_ZZML = 3;
  static readonly PROPTYPE_HCCL = 4;
  static readonly PROPTYPE_WQZB = 5;
  static readonly PROPTYPE_JNBW = 6;
  static readonly PROPTYPE_XSZB = 7;
  static readonly PROPTYPE_ZHSS = 8;
  static readonly PROPTYPE_CB = 12;
  static readonly PROPTYPE_SXBS = 14;
  static readonly PROPTYOE_ZQSJ = 13;
  static readonly SubKind_JDS = 13;
  static readonly SubKind_JMTR = 17;
  static readonly SubKind_JMTX = 18;
  static readonly SubKind_JDZ = 4;
  static readonly SubKind_JIGUAN = 14;
  static readonly SubKind_HORSEJD = 23;
  static readonly SubKind_EquipStore = 26;
  static readonly SubKind_HorseEquipStore = 27;
  static readonly SubKind_AttrStone1 = 31;
  static readonly SubKind_AttrStone2 = 32;
  static readonly SubKind_AttrStone3 = 33;
  static readonly SubKind_AttrStone4 = 34;
  static readonly SubKind_AttrStone5 = 35;
  static readonly SubKind_GiftBagProp = 36;

  // Buildings (`ruleBuilding`).
  static readonly BUILDING_RICE = 0;
  static readonly BUILDING_WOOD = 1;
  static readonly BUILDING_IRON = 2;
  static readonly BUILDING_COLLECT = 3;
  static readonly BUILDING_RESERACH = 28;
  static readonly BUILDING_MARKET = 19;
  static readonly BUILDING_STORE = 21;
  static readonly BUILDING_BAR = 18;
  static readonly BUILDING_CAMP = 22;
  static readonly BUILDING_GARRISON = 23;
  static readonly BUILDING_CAPTAIN = 16;
  static readonly BUILDING_TAX = 20;
  static readonly BUILDING_GENERAL = 25;
  static readonly BUILDING_BUILDUP = 26;
  static readonly BUILDING_HOSPITAL = 30;
  static readonly BUILDING_ATK = 35;
  static readonly BUILDING_TRANS = 36;
  static readonly BUILDING_DEF = 24;
  static readonly BUILDING_GARDEN = 34;
  static readonly BUILDING_FORGEIRON = 37;
  static readonly BUILDING_FORGEPAPER = 41;
  static readonly BUILDING_FORGEWOOD = 43;
  static readonly BUILDING_FORGESCALE = 39;
  static readonly BUILDING_BLENDMATERIAL = 45;
  static readonly BUILDING_BLENDTREASURE = 46;
  static readonly BUILDING_BLENDBOOK = 47;
  static readonly BUILDING_PRODUCEWEAPON = 38;
  static readonly BUILDING_PRODUCEBOOK = 42;
  static readonly BUILDING_PRODUCEGROCERY = 44;
  static readonly BUILDING_PRODUCEARMOR = 40;
  static readonly BUILDING_HORSEMARKET = 48;
  static readonly BUILDING_MIXEQUIP = 49;
  static readonly BUILDING_SKILLHOUSE = 50;
  static readonly BUILDING_SOLDIERTRANS = 51;
  static readonly BUILDING_HOUSE = 17;
  static readonly BUILDING_UNION = 27;
  static readonly BUILDING_ZHIHUIQUAN = 52;
  static readonly BUILDING_FEILONGTA = 53;
  static readonly BUILDING_NVWAXIANG = 54;
  static readonly BUILDING_MIXHORSEEQUIP = 55;
  static readonly BUILDING_MULTICITY = 29;
  static readonly BUILDING_INSPIRE = 58;
  static readonly BUILDING_QILIN = 59;
  static readonly BUILDING_LIANDAN = 60;
  static readonly BUILDING_BAIHU = 61;
  static readonly BUILDING_XIANJINJIAXINIU = 130;

  // Sciences (`ruleScienceDict`); the last is one of the alliance.
  static readonly SCIENCE_BUILD = 1;
  static readonly SCIENCE_RESEARCH = 4;
  static readonly SCIENCE_WALKUP = 11;
  static readonly SCIENCE_HOUSEUP = 12;
  static readonly SCIENCE_CAMPAIGNTEAM = 9;
  static readonly SCIENCE_NPCTEAM = 31;
  static readonly SCIENCE_SPY = 0;
  static readonly UNION_SCIENCE_HORSE = 3;

  // Items (`rulePropDict`).
  static readonly PROP_MIANZHANPAI = 1;
  static readonly PROP_XIAOMIANZHAN = 37;
  static readonly PROP_PRODUCT1 = 17;
  static readonly PROP_PRODUCT2 = 33;
  static readonly PROP_XIAOCHUANYINBAO = 41;
  static readonly PROP_DACHUANYINBAO = 42;
  static readonly PROP_CHUANYINFU = 43;
  static readonly PROP_ZHAOXIANBANG = 8;
  static readonly PROP_CHENGCHIMINGPIAN = 2;
  static readonly PROP_JUNZHUMINGPIAN = 40;
  static readonly PROP_LANLIHE = 35;
  static readonly PROP_JINLIHE = 36;
  static readonly PROP_HONGLIHE = 34;
  static readonly PROP_JIANZHUDUI = 6;
  static readonly PROP_DUNSHENZHUFU = 11;
  static readonly PROP_WUJIANGMINGPIAN = 7;
  static readonly PROP_HUANGJINBAO = 21;
  static readonly PROP_HUANGJINTIANSHU = 32;
  static readonly PROP_TIEDINGBAO = 20;
  static readonly PROP_TIEDINGTIANSHU = 16;
  static readonly PROP_FEIXINGQI = 5;
  static readonly PROP_FEIXINGBAO = 53;
  static readonly PROP_MUNIULIUMA = 12;
  static readonly PROP_ZHANSHENZHUFU = 10;
  static readonly PROP_SUIJUNDAIFU = 13;
  static readonly PROP_JIUHUDUI = 192;
  static readonly PROP_SHENGCHANBAOSHU = 33;
  static readonly PROP_SHENGCHANTIANSHU = 17;
  static readonly PROP_LIANGSHIBAO = 18;
  static readonly PROP_LIANGSHITIANSHU = 14;
  static readonly PROP_MUCAIBAO = 19;
  static readonly PROP_MUCAITIANSHU = 15;
  static readonly PROP_ZHENGBINGLING = 29;
  static readonly PROP_DIAOYUGAN = 65;
  static readonly PROP_XIEJIALING = 101;
  static readonly PROP_XILIANGKUAIMA = 62;
  static readonly PROP_ZHANSHENZHINU = 60;
  static readonly PROP_DUNSHENZHINU = 61;
  static readonly PROP_YISHENBIANQUE = 63;
  static readonly PROP_JIUHUCHE = 188;
  static readonly PROP_MIANCHULING = 55;
  static readonly PROP_JIAOYIBAO = 94;
  static readonly PROP_JIAOYIZHENG = 93;
  static readonly PROP_BOLE = 38;
  static readonly PROP_NUQIDAN = 92;
  static readonly PROP_YUNTICHE = 69;
  static readonly PROP_SHUANGBEIJINGYAN = 72;
  static readonly PROP_SHUANGBEISHENGWANG = 73;
  static readonly PROP_CAOMUJIEBING = 74;
  static readonly PROP_KONGCHENGJI = 75;
  static readonly PROP_YOUDISHENRU = 76;
  static readonly PROP_JIANBIQINGYE = 77;
  static readonly PROP_QIANLIYAN = 70;
  static readonly PROP_BAGUAZHEN = 71;
  static readonly PROP_TITIANXINGDAO = 96;
  static readonly PROP_TITIANTAOFA = 159;
  static readonly PROP_YONGWANGZHIQIAN = 95;
  static readonly PROP_KONGMINGDENG = 66;
  static readonly PROP_LIEHUOJIAN = 67;
  static readonly PROP_TOUSHICHE = 68;
  static readonly PROP_JINNANG = 106;
  static readonly PROP_JUBAOHE = 104;
  static readonly PROP_ZHUCHENGLING = 99;
  static readonly PROP_MANTIANGUOHAI = 100;
  static readonly PROP_TANMA = 97;
  static readonly PROP_DIAOBINGQIANJIANG = 109;
  static readonly PROP_DIAOQIANBAOYUE = 110;
  static readonly PROP_LIANHUASHI = 203;
  static readonly PROP_LIANHUAMOSHI = 204;
  static readonly PROP_LIANHUASHENSHI = 205;
  static readonly PROP_OUSHICHENGBAO = 107;
  static readonly PROP_HUANGJINCHENG = 111;
  static readonly PROP_LONGZHICHENG = 149;
  static readonly PROP_HEIANCHENGBAO = 161;
  static readonly PROP_ZHANSHENZHICHENG = 162;
  static readonly PROP_LIULIBAOTA = 163;
  static readonly PROP_QILINZHICHENG = 164;
  static readonly PROP_OUSHICHENGBAO2 = 207;
  static readonly PROP_HUANGJINCHENG2 = 208;
  static readonly PROP_LONGZHICHENG2 = 209;
  static readonly PROP_HEIANCHENGBAO2 = 210;
  static readonly PROP_ZHANSHENZHICHENG2 = 211;
  static readonly PROP_LIULIBAOTA2 = 212;
  static readonly PROP_QILINZHICHENG2 = 213;
  static readonly PROP_GANGTIECHENG = 183;
  static readonly PROP_FENGHUANGCHENG = 184;
  static readonly PROP_BAIDICHENG = 195;
  static readonly PROP_SHUIJINGCHENG = 196;
  static readonly PROP_WANGQUECHENG = 197;
  static readonly PROP_TONGTIANTA = 198;
  static readonly PROP_QUENLORCHENGCHI = 108;
  static readonly PROP_TIANJI = 7042;
  static readonly PROP_WUSHUANGJI = 7057;
  static readonly PROP_WUSHUANGZHAOHUANG = 165;
  static readonly PROP_MENGPOTANG = 7040;
  static readonly PROP_SHIGUANGDAOLIU = 7000;
  static readonly PROP_DUKANGJIU = 7041;
  static readonly PROP_JINENGJUANZHOU = 7037;
  static readonly PROP_SHENMIJUANZHOU = 7038;
  static readonly PROP_SHENQIJUANZHOU = 7039;
  static readonly PROP_GUSHUXIANG = 206;
  static readonly PROP_XINSHOUBAO = 112;
  static readonly PROP_XINRENWANG = 999;
  static readonly PROP_DALINGZHUBAO = 998;
  static readonly PROP_ZHAOBINGBAO = 997;
  static readonly PROP_JIANDINGBAO = 996;
  static readonly PROP_ZHAOHUANSHOUBAO = 995;
  static readonly PROP_YUEGUANGBAO = 994;
  static readonly PROP_SHENYIBAO = 993;
  static readonly PROP_JIANGJUNHE = 992;
  static readonly PROP_FENGLUBAO = 991;
  static readonly PROP_XIAOWEIFLB = 990;
  static readonly PROP_JIANGJUNFLB = 989;
  static readonly PROP_JUNWANGFLB = 988;
  static readonly PROP_SHENQIWUQI1 = 1999;
  static readonly PROP_SHENQIWUQI2 = 1998;
  static readonly PROP_SHENQIWUQI3 = 1997;
  static readonly PROP_SHENQIWUQI4 = 1996;
  static readonly PROP_SHENQIWUQI5 = 1995;
  static readonly PROP_SHENQIWUQI6 = 1994;
  static readonly PROP_SHENQIWUQI7 = 1993;
  static readonly PROP_SHENQIBINGSHU1 = 2999;
  static readonly PROP_SHENQIBINGSHU2 = 2998;
  static readonly PROP_SHENQIBINGSHU3 = 2997;
  static readonly PROP_SHENQIBINGSHU4 = 2996;
  static readonly PROP_SHENQIBINGSHU5 = 2995;
  static readonly PROP_SHENQIBINGSHU6 = 2994;
  static readonly PROP_SHENQIBINGSHU7 = 2993;
  static readonly PROP_SHENQIWUPIN1 = 3999;
  static readonly PROP_SHENQIWUPIN2 = 3998;
  static readonly PROP_SHENQIWUPIN3 = 3997;
  static readonly PROP_SHENQIWUPIN4 = 3996;
  static readonly PROP_SHENQIWUPIN5 = 3995;
  static readonly PROP_SHENQIWUPIN6 = 3994;
  static readonly PROP_SHENQIWUPIN7 = 3993;
  static readonly PROP_SHENQIFANGJU1 = 4999;
  static readonly PROP_SHENQIFANGJU2 = 4998;
  static readonly PROP_SHENQIFANGJU3 = 4997;
  static readonly PROP_SHENQIFANGJU4 = 4996;
  static readonly PROP_SHENQIFANGJU5 = 4995;
  static readonly PROP_SHENQIFANGJU6 = 4994;
  static readonly PROP_SHENQIFANGJU7 = 4993;
  static readonly PROP_SHENQISHOES1 = 5999;
  static readonly PROP_SHENQISHOES2 = 5998;
  static readonly PROP_SHENQISHOES3 = 5997;
  static readonly PROP_SHENQISHOES4 = 5996;
  static readonly PROP_SHENQISHOES5 = 5995;
  static readonly PROP_SHENQISHOES6 = 5994;
  static readonly PROP_SHENQISHOES7 = 5993;
  static readonly PROP_YIJUANJINXIANG = 117;
  static readonly PROP_SHANGFANGBAOJIAN = 118;
  static readonly PROP_CANGBAOTU1 = 8901;
  static readonly PROP_CANGBAOTU2 = 8902;
  static readonly PROP_CANGBAOTU3 = 8903;
  static readonly PROP_CANGBAOTU4 = 8904;
  static readonly PROP_CANGBAOTU5 = 8905;
  static readonly PROP_CANGBAOTU6 = 8906;
  static readonly PROP_CANGBAOTU7 = 8916;
  static readonly PROP_WEIZHIZHENBAO1 = 8017;
  static readonly PROP_WEIZHIZHENBAO2 = 8117;
  static readonly PROP_WEIZHIZHENBAO3 = 8217;
  static readonly PROP_WEIZHIZHENBAO4 = 8317;
  static readonly PROP_WEIZHIZHENBAO5 = 8417;
  static readonly PROP_WEIZHIZHENBAO6 = 8517;
  static readonly PROP_WEIZHIZHENBAO7 = 8617;
  static readonly PROP_JIGUAN = 8907;
  static readonly PROP_SHUANGCHONGJIGUAN = 8914;
  static readonly PROP_YANGQIN = 8210;
  static readonly PROP_YUNLUO = 8211;
  static readonly PROP_TONGMA = 8405;
  static readonly PROP_CHUANSHANJIA = 8504;
  static readonly PROP_FEICUI = 8005;
  static readonly PROP_HUQIN = 8205;
  static readonly PROP_TONGQUE = 8402;
  static readonly PROP_MANAO = 8004;
  static readonly PROP_PIPA = 8204;
  static readonly PROP_QIJINZHIDING = 8401;
  static readonly PROP_ATK_1 = 8008;
  static readonly PROP_ATK_2 = 8109;
  static readonly PROP_ATK_3 = 8113;
  static readonly PROP_ATK_4 = 8305;
  static readonly PROP_ATK_5 = 8315;
  static readonly PROP_ATK_6 = 8412;
  static readonly PROP_ATK_7 = 8505;
  static readonly PROP_WIT_1 = 8009;
  static readonly PROP_WIT_2 = 8110;
  static readonly PROP_WIT_3 = 8114;
  static readonly PROP_WIT_4 = 8306;
  static readonly PROP_WIT_5 = 8316;
  static readonly PROP_WIT_6 = 8409;
  static readonly PROP_WIT_7 = 8506;
  static readonly PROP_POW_1 = 8010;
  static readonly PROP_POW_2 = 8111;
  static readonly PROP_POW_3 = 8115;
  static readonly PROP_POW_4 = 8307;
  static readonly PROP_POW_5 = 8404;
  static readonly PROP_POW_6 = 8503;
  static readonly PROP_POW_7 = 8507;
  static readonly PROP_CMD_1 = 8011;
  static readonly PROP_CMD_2 = 8112;
  static readonly PROP_CMD_3 = 8116;
  static readonly PROP_CMD_4 = 8308;
  static readonly PROP_CMD_5 = 8403;
  static readonly PROP_CMD_6 = 8508;
  static readonly PROP_FEISHENGSHENSHUI = 119;
  static readonly PROP_FEISHENGMOYAO = 166;
  static readonly PROP_WANGQINGSHUI = 122;
  static readonly PROP_LIANYAOHU = 120;
  static readonly PROP_ZHAOHUANFU = 177;
  static readonly PROP_JISIDADIAN = 123;
  static readonly PROP_XIANDAN = 98;
  static readonly PROP_XIANCAO = 39;
  static readonly PROP_ZUOQIMINGPIAN = 54;
  static readonly PROP_LBTZ = 3;
  static readonly PROP_YGBH = 4;
  static readonly PROP_SSLD = 121;
  static readonly PROP_SJLZ = 9;
  static readonly PROP_MINGJIANGKA = 133;
  static readonly PROP_XUNMAGAOSHOU = 141;
  static readonly PROP_ZUOQIXIAZI = 139;
  static readonly PROP_ZUOQIBAOXIA = 140;
  static readonly PROP_JINZHOUKA = 135;
  static readonly PROP_JINYUEKA = 137;
  static readonly PROP_JINNIANKA = 136;
  static readonly PROP_ZIYUANBAO = 138;
  static readonly PROP_ZIYUANDABAO = 178;
  static readonly PROP_DALIANGSHIBAO = 179;
  static readonly PROP_DAMUCAIBAO = 180;
  static readonly PROP_DATIEDINGBAO = 181;
  static readonly PROP_DAHUANGJINBAO = 182;
  static readonly PROP_XIULICHUI = 102;
  static readonly PROP_JINGYANSHENDAN = 148;
  static readonly PROP_TESHELING = 153;
  static readonly PROP_BANSHOUBAO = 142;
  static readonly PROP_XIULIBANSHOU = 143;
  static readonly PROP_KUNXIANSHENG = 154;
  static readonly PROP_SHENGJIMOZHU = 147;
  static readonly PROP_ZUOQIWUQI1 = 1901;
  static readonly PROP_ZUOQIWUQI2 = 1902;
  static readonly PROP_ZUOQIWUQI3 = 1903;
  static readonly PROP_ZUOQIZHILI1 = 2901;
  static readonly PROP_ZUOQIZHILI2 = 2902;
  static readonly PROP_ZUOQIZHILI3 = 2903;
  static readonly PROP_ZUOQITILI1 = 3901;
  static readonly PROP_ZUOQITILI2 = 3902;
  static readonly PROP_ZUOQITILI3 = 3903;
  static readonly PROP_ZUOQIFANGYU1 = 4901;
  static readonly PROP_ZUOQIFANGYU2 = 4902;
  static readonly PROP_ZUOQIFANGYU3 = 4903;
  static readonly PROP_ZUOQIMINJIE1 = 5901;
  static readonly PROP_ZUOQIMINJIE2 = 5902;
  static readonly PROP_ZUOQIMINJIE3 = 5903;
  static readonly PROP_BANQIANDUI = 160;
  static readonly PROP_JINGYULINGSHI = 170;
  static readonly PROP_LINGSHIBAO = 171;
  static readonly PROP_SHENYULINGSHI = 172;
  static readonly PROP_MIYINJINGSHI = 173;
  static readonly PROP_JINGSHIBAO = 174;
  static readonly PROP_FENGYINJINGSHI = 175;
  static readonly PROP_EQUIPBOX_QCK = 191;
  static readonly PROP_EQUIPBOX_ATK = 176;
  static readonly PROP_EQUIPBOX_WIT = 185;
  static readonly PROP_EQUIPBOX_POW = 186;
  static readonly PROP_EQUIPBOX_DEF = 187;
  static readonly PROP_FEIGEXINSHI = 193;
  static readonly PROP_FENCHENGWUDI = 215;
  static readonly PROP_FENCHENGMIANZHAN = 214;
  static readonly PROP_SHENMILIHE = 216;
  static readonly PROP_HUANGJINCHUI = 103;
  static readonly PROP_HUANGJINBANSHOU = 157;
  static readonly PROP_SHIGUANGSHANDIAN = 221;
  static readonly PROP_HUATUOSHENDAN = 222;
  static readonly PROP_DAKONGCHUI = 5701;
  static readonly PROP_DAKONGZUAN = 5705;
  static readonly PROP_JINGANGCHUI = 5704;
  static readonly PROP_JINGANGZUAN = 5708;
  static readonly PROP_WEIZHIBAOSHI = 5702;
  static readonly PROP_WEIZHIZUANSHI = 5706;
  static readonly PROP_ZHAOYAOJING = 5703;
  static readonly PROP_YINYANGJING = 5707;
  static readonly PROP_YUANBAOQUAN = 224;
  static readonly PROP_JIHUOLING = 225;
  static readonly PROP_SHANGYUELIBAO = 226;
  static readonly PROP_JIANGHUNLIBAO = 227;
  static readonly PROP_XIAOBAOSHIDAI = 351;
  static readonly PROP_ZHONGBAOSHIDAI = 352;
  static readonly PROP_DABAOSHIDAI = 353;
  static readonly PROP_JIANZHUCAOTU = 22;
  static readonly PROP_JIANZHUXIAOBAO = 56;
  static readonly PROP_JIANZHUCANJUAN = 49;

  // Items: gold and god skills.
  static readonly RPOP_ERSHIYIGOLD = 240;
  static readonly RPOP_LIUSHIYISOURCE = 241;
  static readonly RPOP_BINGDONG = 7072;
  static readonly RPOP_HUANSHU = 7005;
  static readonly RPOP_YAOSHU = 7006;
  static readonly RPOP_HUOJI = 7073;
  static readonly RPOP_TIANHUO = 7074;
  static readonly RPOP_BINGNV = 7075;
  static readonly RPOP_HUOSHEN = 7076;
  static readonly RPOP_YANDI = 7077;

  // Materials.
  static readonly MATERIAL_IRON = 5001;
  static readonly MATERIAL_PAPER = 5011;
  static readonly MATERIAL_WOOD = 5021;
  static readonly MATERIAL_SCALE = 5031;

  // Elixirs.
  static readonly LIANDAN_XSD = 52;
  static readonly LIANDAN_NSD = 30;
  static readonly LIANDAN_YSD = 31;
  static readonly LIANDAN_TSD = 48;
  static readonly LIANDAN_JYQ = 148;
  static readonly XSD_BAO = 59;

  // Items sold or shown in a special way, with their prices by item.
  static readonly mainPropArr: readonly number[] = [
    1994, 1995, 1996, 1997, 1998, 1999, 2994, 2995, 2996, 2997, 2998, 2999, 3994, 3995, 3996, 3997, 3998, 3999, 4994, 4995, 4996, 4997,
    4998, 4999, 5994, 5995, 5996, 5997, 5998, 5999,
  ];
  static readonly mainPropArr1: readonly number[] = [
    7003, 7005, 7007, 7008, 7009, 7010, 7011, 7012, 7043, 7044, 7045, 7046, 7058, 7059, 7013, 7014, 7015, 7016, 7017, 7063, 7064, 7018,
    7019, 7020, 7021, 7022, 7047, 7048, 7049, 7061, 7031, 7032, 7033, 7034, 7035, 7036, 7055,
  ];
  static readonly TRADE_TREASURE_LIST: readonly number[] = [7075, 7076, 7077];
  static readonly TRADE_GODHORSE_LIST: readonly number[] = [905];
  static readonly GOD_SKILL_SUPER: readonly number[] = [7075, 7076, 7077];
  static readonly GOD_SKILL_SELL: readonly number[] = [7072, 7005, 7006, 7073, 7074, 7075, 7076, 7077];
  static readonly GOD_SKILL_PRICE: Readonly<Record<number, number | undefined>> = {
    7072: 599, 7005: 999, 7006: 1999, 7073: 999, 7074: 1999, 7075: 2999, 7076: 9999, 7077: 19999,
  };
  static readonly TRADE_TREASURE_COST: Readonly<Record<number, number | undefined>> = { 7075: 250, 7076: 500, 7077: 999 };
  static readonly TRADE_GODHORSE_COST: Readonly<Record<number, number | undefined>> = { 905: 999 };

  // Dialogs and scenes.
  static readonly DLG_ARMYEVENTS = 0;
  static readonly DLG_REPORT = 1;
  static readonly DLG_SHOP = 2;
  static readonly DLG_USERPROP = 3;
  static readonly DLG_CITYINFO = 5;
  static readonly DLG_TASK = 6;
  static readonly DLG_CONTRIBUTE = 7;
  static readonly DLG_LETTER = 8;
  static readonly DLG_RANKING = 9;
  static readonly DLG_USERINFO = 10;
  static readonly DLG_GENERALEDIT = 11;
  static readonly DLG_UNIONMAIN = 12;
  static readonly DLG_COLLECTION = 4;
  static readonly DLG_WELFARE = 13;
  static readonly DLG_HELP = 14;
  static readonly DLG_TIPS = 15;
  static readonly DLG_GATHER = 16;
  static readonly DLG_ORLAVENT = 17;
  static readonly DLG_ACTIVITIES = 18;
  static readonly DLG_MONEYACTIVITIES = 19;
  static readonly DLG_JEWEL = 20;
  static readonly DLG_JEWELTOWER = 21;
  static readonly DLG_FIRSTCHARGE = 22;
  static readonly DLG_HEJI = 23;
  static readonly DLG_GODBEAST = 24;
  static readonly DLG_KINGCITY = 25;
  static readonly DLG_GODPET = 26;

  static readonly SCENE_INSIDE = 0;
  static readonly SCENE_OUTSIDE = 1;
  static readonly SCENE_MAP = 2;
  static readonly SCENE_COMMANDINGROOM = 3;
  static readonly SCENE_TRAININGSQUARE = 4;
  static readonly SCENE_HORSEROOM = 5;
  static readonly SCENE_ENTRANCE = 6;
  static readonly SCENE_TOWN = 7;

  // States of a general.
  static readonly GEN_STATE_NOR = 0;
  static readonly GEN_STATE_UPGRADE = 1;
  static readonly GEN_STATE_CAMPAIGN = 2;
  static readonly GEN_STATE_ADJUTANT = 3;

  // States of a player; from 100 the player is red-named.
  static readonly USER_STATE_NOR = 0;
  static readonly USER_STATE_NEWER = 1;
  static readonly USER_STATE_NOWAR = 2;
  static readonly USER_STATE_NEWERNOWAR = 3;
  static readonly USER_STATE_NOPK = 4;
  static readonly USER_STATE_DEPUTY_NOWAR = 5;
  static readonly USER_STATE_DEPUTY_NOPK = 6;
  static readonly USER_STATE_RENNAMENOPK = 100;
  static readonly USER_STATE_REDNAME = 101;
  static readonly USER_STATE_RENNAMENOWAR = 102;
  static readonly USER_STATE_RENNAMEDEPUTYOPK = 103;
  static readonly USER_STATE_RENNAMEDEPUTYNOWAR = 104;

  // Alliance authorities.
  static readonly AUTHORITY_1 = 1;
  static readonly AUTHORITY_2 = 2;
  static readonly AUTHORITY_3 = 3;
  static readonly AUTHORITY_4 = 4;

  // Resources of a city.
  static readonly RESOURCE_RICE = 1;
  static readonly RESOURCE_WOOD = 2;
  static readonly RESOURCE_IRON = 3;
  static readonly RESOURCE_GOLD = 4;

  // Schemes.
  static readonly SCHEME_CAMPAIGN = 1;
  static readonly SCHEME_MAPDLG = 2;
  static readonly SCHEME_BEROB = 3;
  static readonly MOVE_CITY = 4;

  // What a treasure raises.
  static readonly TREASURE_ATK = 16;
  static readonly TREASURE_WIT = 17;
  static readonly TREASURE_POW = 14;
  static readonly TREASURE_CMD = 15;
  static readonly TREASURE_SCIENCE = 7;
  static readonly TREASURE_SOWAR = 12;
  static readonly TREASURE_ARMY = 1;
  static readonly TREASURE_BUILD = 6;

  // Equipment kinds, and the positions it takes (`nKind`).
  static readonly EQUIP_ATK = 1;
  static readonly EQUIP_WIT = 2;
  static readonly EQUIP_POW = 3;
  static readonly EQUIP_DEF = 4;
  static readonly EQUIP_QUICK = 5;
  static readonly EQUIP_SPECIAL_SWORD = 10006;
  static readonly EQUIP_SPECIAL_WING = 10007;
  static readonly EQUIP_GENERAL_WING = 10008;

  static readonly WEAPON_TYPEID = 1;
  static readonly BOOK_TYPEID = 2;
  static readonly GROCERY_TYPEID = 3;
  static readonly ARMOR_TYPEID = 4;
  static readonly SHOES_TYPEID = 5;
  static readonly HORSE_TYPEID = 9;
  static readonly SKILL_TYPEID_ONE = 6;
  static readonly SKILL_TYPEID_TWO = 106;
  static readonly PET_TYPEID_ONE = 8;
  static readonly PET_TYPEID_TWO = 108;
  static readonly UNIQUE_TYPEID_ONE = 16;
  static readonly UNIQUE_TYPEID_TWO = 17;
  static readonly GENERAL_WING_TYPEID = 18;

  // Shop tabs.
  static readonly SHOP_ZENGCHANJIASU = 2;
  static readonly SHOP_JUNZHUBAOWU = 1;
  static readonly SHOP_ZHANZHENGMOULUE = 3;
  static readonly SHOP_HECHENGCAILIAO = 4;
  static readonly SHOP_WUJIANGZHUANGBEI = 5;
  static readonly SHOP_ZUOQIZHUANGBEI = 9;
  static readonly SHOP_JINENGBAOWU = 6;
  static readonly SHOP_ZHAOHUANSHENSHOU = 8;
  static readonly SHOP_XISHIZHENBAO = 7;
  static readonly SHOP_CHENGCHIJIANSHE = 10;
  static readonly SHOP_BAOSHI = 11;
  static readonly SHOP_ATTRSTONE = 14;
  static readonly SHOP_JIFENDUIHUAN = 100;
  static readonly SHOP_REMAISHANGPIN = 99;
  static readonly SHOP_NPC_BATTLE = 200;
  static readonly SHOP_NPC_UNIONCITY = 201;
  static readonly SHOP_NPC_DOMIN = 202;

  // Colours. `enoughColor` and `lackColor` mark a cost that the city can or cannot pay.
  static readonly GEN_COLOR_NORMAL = 0x00B400;
  static readonly GEN_COLOR_NEEDREPAIR = 0xE01F1F;
  static readonly HORSE_COLOR_NORMAL = 0xFDFF50;
  static readonly enoughColor = 0x00FF00;
  static readonly timeColor = 0xFCD51F;
  static readonly titleColor = 0xEED285;
  static readonly buildinfoColor = 0xEED285;
  static readonly lackColor = 0xD9471E;
  static readonly UNION_FLAG_COLORS: readonly number[] = [
    0x5AD4EE, 0x179417, 0x00FF00, 0x00FFFF, 0xCC66FF, 0x990099, 0xFF3300, 0xFF66CC, 0xFF6600, 0xFBFC90, 0x5E1616, 0xFB5A3F,
  ];

  // Maps.
  static readonly MAPINDEX_CHINA = 0;
  static readonly MAPINDEX_ROMA = 1000;
  /** The range of coordinates of each map. */
  static readonly DICTMAPRECT: Readonly<Record<number, { min: number; max: number; grid: number } | undefined>> = {
    0: { min: 0, max: 599, grid: 600 },
    1000: { min: 1000, max: 1099, grid: 100 },
  };

  // Alliance relations.
  static readonly UNION_RELATION_NONE = 0;
  static readonly UNION_RELATION_FRIEND = 1;
  static readonly UNION_RELATION_NEUTRAL = 2;
  static readonly UNION_RELATION_HOSTILE = 3;
  static readonly UNION_RELATION_APPLY_FRIEND = 4;
  static readonly UNION_RELATION_REQUEST_FRIEND = 5;

  // Adjutants: positions, what they need, and the share of their own attribute that they add.
  static readonly ADJUTANT_WEAPON_TYPEID = 1;
  static readonly ADJUTANT_BOOK_TYPEID = 2;
  static readonly ADJUTANT_GROCERY_TYPEID = 3;
  static readonly ADJUTANT_ARMOR_TYPEID = 4;
  static readonly ADJUTANT_SHOES_TYPEID = 5;
  static readonly ADJUTANT_NEEYGBH1 = 0;
  static readonly ADJUTANT_NEEYGBH2 = 5;
  static readonly ADJUTANT_NEEYGBH3 = 10;
  static readonly ADJUTANT_NEEYGBH4 = 15;
  static readonly ADJUTANT_NEEYGBH5 = 20;
  static readonly ADJUTANT_TYPE_NEEYGBH1 = 25;
  static readonly ADJUTANT_TYPE_NEEYGBH2 = 20;
  static readonly ADJUTANT_TYPE_NEEYGBH3 = 0;
  static readonly ADJUTANT_TYPE_NEEYGBH4 = 10;
  static readonly ADJUTANT_TYPE_NEEYGBH5 = 15;
  static readonly GROCERYADJUTANT_ADDED = 0.12;
  static readonly ARMORADJUTANT_ADDED = 0.11;
  static readonly SHOESADJUTANT_ADDED = 0.1;
  static readonly FORCEADJUTANT_ADDED = 0.09;
  static readonly BOOKADJUTANT_ADDED = 0.08;
  static readonly GROCERYADJUTANT_EXTRA = 0.24;
  static readonly ARMORADJUTANT_EXTRA = 0.22;
  static readonly SHOESADJUTANT_EXTRA = 0.2;
  static readonly FORCEADJUTANT_EXTRA = 0.18;
  static readonly BOOKADJUTANT_EXTRA = 0.16;

  // Inspiration before a battle: kinds, cost rates, and the modes that offer it.
  static readonly INSPIRE_ALL = 1;
  static readonly INSPIRE_POW = 4;
  static readonly INSPIRE_DEF = 3;
  static readonly INSPIRE_ATK = 2;
  static readonly INSPIRE_GOLD = 0.01;
  static readonly INSPIRE_RICE = 0.01;
  static readonly INSPIRE_WOOD = 0.015;
  static readonly INSPIRE_IRON = 0.02;
  static readonly INSPIRE_PVP = 1;
  static readonly INSPIRE_FIELD = 2;
  static readonly INSPIRE_COMPETE = 3;
  static readonly INSPIRE_UNIONROOM = 4;
  static readonly INSPIRE_UNIONBATTLE = 5;
  static readonly INSPIRE_PUSH = 6;
  static readonly INSPIRE_WARROOM = 8;

  // Tasks.
  static readonly TASK_CAPTIVE = 21;
  static readonly TASK_NPC = 3;

  // What a shop is paid in.
  static readonly PAYTYPE_GOLD = 1;
  static readonly PAYTYPE_MARK = 2;
  static readonly PAYTYPE_MONEY = 3;

  // Name formats on the escort road.
  static readonly ROLENAME_NORMAL = 0;
  static readonly ROLENAME_PLAYER = 1;
  static readonly ROLENAME_SELF = 2;
  static readonly ROLENAME_ROBOT = 3;
  static readonly ROLENAME_NPC = 4;

  // Stores for general and horse equipment, by position.
  static readonly STORE_TYPE_FORCE = 47;
  static readonly STORE_TYPE_BOOK = 48;
  static readonly STORE_TYPE_GROCERY = 49;
  static readonly STORE_TYPE_ARMOR = 50;
  static readonly STORE_TYPE_SHOES = 230;
  static readonly STORE_TYPE_HORSEFORCE = 231;
  static readonly STORE_TYPE_HORSEBOOK = 232;
  static readonly STORE_TYPE_HORSEGROCERY = 233;
  static readonly STORE_TYPE_HORSEARMOR = 234;
  static readonly STORE_TYPE_HORSESHOES = 235;

  // Princesses.
  static readonly PRINCESS_KIND1 = 1;
  static readonly PRINCESS_KIND2 = 2;
  static readonly PRINCESS_KIND3 = 3;

  // God horses (`ruleHorseDict`).
  static readonly GODHORSE_PIXIU = 901;
  static readonly GODHORSE_CHIYANSHOU = 902;
  static readonly GODHORSE_TAOTIE = 903;
  static readonly GODHORSE_HUOQILING = 904;
  static readonly GODHORSE_HUANGJINGLONG = 905;

  // Contests.
  static readonly MATCH_HORSE = 1000;
  static readonly MATCH_ATK = 6;
  static readonly MATCH_WIT = 7;
}
