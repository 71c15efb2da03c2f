import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { picture, type Family } from '../family.ts';
import { placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, malachite, murex, orpiment } from '../palette.ts';

/** What stands on each button of the HUD and of the hall. */
const emblems: Record<string, () => Drawing> = {
  btnZhanyi: () => arms.flag(cinnabar, '战'),
  btnZhengba: () => arms.flag(azurite, '霸'),
  btnJuntuan: () => arms.flag(malachite, '军'),
  btnBiwu: arms.swords,
  btnZhanshen: nature.dipper,
  btnLingshou: beings.beast,
  btnTianxia: papers.silkMap,
  btnZhanjiang: arms.sabre,
  btnZaochao: nature.sun,
  btnQunying: riches.pendant,

  btnShenjiang: beings.general,
  btnDianjiang: arms.drum,
  btnZhaomu: vessels.jar,
  btnJuexing: nature.bolt,
  btnMajiu: beings.horse,
  btnSaima: arms.whip,
  btnShenqi: beings.whiteHorse,
  btnZhaohuanshou: () => beings.beast(murex),
  btnXianshou: beings.tiger,
  btnShenlong: beings.dragon,

  btnBaowu: vessels.chest,
  btnBaoshi: () => riches.gem(azurite),
  btnShangcheng: riches.coin,
  btnChongzhi: riches.ingot,
  btnCangbao: papers.treasureMap,
  btnBaota: () => places.pagoda(4),
  btnShenbing: arms.shield,
  btnShenji: () => papers.book(cinnabarDark, '秘技'),
  btnTuijian: vessels.giftBox,
  btnYuyue: places.sundial,

  btnXinxi: papers.slips,
  btnLingdi: places.field,
  btnZhengbing: arms.helmet,
  btnDianbing: beings.soldiers,
  btnYunshu: places.cart,
  btnTown: places.house,
  btnQiji: vessels.cauldron,
  btnKingcity: () => places.gate(orpiment),
  btnQuit: places.gate,
  btnShijian: papers.letter,

  btnJunzhu: beings.lord,
  btnWangfei: beings.lady,
  btnLianmeng: beings.people,
  btnPaihang: riches.crown,
  btnZhanbao: papers.report,
  btnBisai: vessels.jue,
  btnShezhi: places.cog,
  btnBangzu: places.fan,
  btnRestart: places.door,

  btnLiaotian: vessels.bell,
  btnWujiang: beings.general,
  btnXiuxian: places.yinYang,
  btnNeizheng: () => places.hall(orpiment),
  btnShengchan: places.field,
  btnXinjian: papers.letter,
  btnZhengting: beings.lord,
  btnRenwu: papers.tasks,
  btnTask: papers.tasks,
  btnLi: vessels.giftBox,
  btnFu: riches.ingot,
  btnGong: places.cart,
  btnCity: places.house,
  btnReturn: places.hall,
  btnCollect: papers.bookmark,
  btnLittleMap: papers.silkMap,
  btnSearch: vessels.lantern,
  btnFight: arms.swords,
  btnLocker: places.lock,
  btnMusic: places.lute,
};

const family: Family = {};
for (const [button, draw] of Object.entries(emblems))
  family[`operator_${button}`] = picture(96, 96, () => placed('translate(4 6) scale(.916)', draw()));

export default family;
