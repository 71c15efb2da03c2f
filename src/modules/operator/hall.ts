/** The rows of the hall, each on a pigment of its own. */
export const hallRows = [
  { title: 'hall_war', look: 'cinnabar', buttons: ['btnZhanyi', 'btnZhengba', 'btnJuntuan', 'btnBiwu', 'btnZhanshen', 'btnLingshou', 'btnTianxia', 'btnZhanjiang', 'btnZaochao', 'btnQunying'] },
  { title: 'hall_generals', look: 'azurite', buttons: ['btnShenjiang', 'btnDianjiang', 'btnZhaomu', 'btnJuexing', 'btnMajiu', 'btnSaima', 'btnShenqi', 'btnZhaohuanshou', 'btnXianshou', 'btnShenlong'] },
  { title: 'hall_treasures', look: 'malachite', buttons: ['btnBaowu', 'btnBaoshi', 'btnShangcheng', 'btnChongzhi', 'btnCangbao', 'btnBaota', 'btnShenbing', 'btnShenji', 'btnTuijian', 'btnYuyue'] },
  { title: 'hall_cities', look: 'ochre', buttons: ['btnXinxi', 'btnLingdi', 'btnZhengbing', 'btnDianbing', 'btnYunshu', 'btnTown', 'btnQiji', 'btnKingcity', 'btnQuit', 'btnShijian'] },
  { title: 'hall_lord', look: 'murex', buttons: ['btnJunzhu', 'btnWangfei', 'btnLianmeng', 'btnPaihang', 'btnZhanbao', 'btnBisai', 'btnShezhi', 'btnBangzu', 'btnRestart'] },
] as const;

export type HallButton = (typeof hallRows)[number]['buttons'][number];
