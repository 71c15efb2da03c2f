import * as arms from '../emblems/arms.ts';
import * as beings from '../emblems/beings.ts';
import * as nature from '../emblems/nature.ts';
import * as papers from '../emblems/papers.ts';
import * as places from '../emblems/places.ts';
import * as riches from '../emblems/riches.ts';
import * as vessels from '../emblems/vessels.ts';
import { picture, type Family } from '../family.ts';
import { drawn, fill, gradient, inked, placed, type Drawing } from '../paint.ts';
import { azurite, cinnabar, cinnabarDark, ink, malachite, murex, orpiment } from '../palette.ts';

/** A spoon of lodestone on its plate: its handle points south. */
const southPointer = (): Drawing =>
  inked('M14 40L48 20L82 40V62L48 82L14 62Z', '#6d4a22', 2.6) + inked('M14 40L48 60L82 40L48 20Z', '#b98a45', 2.6) + fill('M48 60L82 40V62L48 82Z', '#000', 0.25) +
  `<ellipse cx="48" cy="40" rx="25" ry="14.500" fill="#e6c27a" stroke="${ink}" stroke-width="2"/>` + drawn('M48 27V30M48 50V53M26 40H30M66 40H70', ink, 2) +
  inked('M30 34Q30 24 42 25Q52 26 54 33Q66 33 80 24Q84 26 81 30Q68 41 54 41Q46 48 37 45Q30 42 30 34Z', '#4b5358', 2.4) + drawn('M36 33Q38 30 43 30', '#b9c4c6', 2.4);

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
  btnMore: southPointer,
  btnLocker: places.lock,
  btnMusic: places.lute,
};

const family: Family = {};
for (const [button, draw] of Object.entries(emblems))
  family[`operator_${button}`] = picture(96, 96, () => placed('translate(4 6) scale(.916)', draw()));

/** What the people think of their lord. */
family.hud_loyal = picture(96, 96, () => placed('translate(4 6) scale(.916)', beings.people()));

/** The plate of the lord over the map: lacquer that runs out into a point. */
family.hud_plate = picture(226, 60, () => {
  const face = gradient([[0, '#33211a'], [1, '#170d0a']]);
  return (
    face.defs +
    `<path d="M1.500 1.500H199L224 30L199 58.500H1.500Z" fill="${face.colour}" stroke="#0a0504" stroke-width="3"/>` +
    '<path d="M3.500 3.500H198L221 30L198 56.500H3.500Z" fill="none" stroke="#9a7742" stroke-width="2"/>' +
    drawn('M201 14L214 30L201 46', '#d8b26a', 1.6)
  );
});

export default family;
