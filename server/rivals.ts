/** A lord whom the computer plays, as the leaderboards compare him. */
export interface Rival {
  name: string;
  /** The alliance to which he belongs at first; none where it is empty. */
  union: string;
  repute: number;
  /** Of all his generals together. */
  strength: number;
  levels: number;
  soldiers: number;
}

/** The computer's lords, the mightiest first. */
export const rivals = [
  '曹孟德/魏武', '孙仲谋/江东', '袁本初/河北', '刘景升/荆襄', '马孟起/西凉', '吕奉先/', '公孙伯圭/幽燕', '周公瑾/江东', '夏侯元让/魏武', '刘季玉/益州', '张公祺/汉中', '陶恭祖/徐州',
  '韩文约/西凉', '袁公路/淮南', '黄汉升/荆襄', '太史子义/江东', '张文远/魏武', '颜良/河北', '文丑/河北', '甘兴霸/江东', '庞令明/西凉', '严颜/益州', '孔文举/', '祢正平/',
  '于文则/魏武', '程德谋/江东', '黄公覆/江东', '高览/河北', '蔡德珪/荆襄', '文仲业/荆襄', '臧宣高/泰山', '张燕/黑山', '杨奉/白波', '士威彦/交趾', '公孙升济/辽东', '严白虎/吴郡',
  '徐元直/', '庞士元/', '糜子仲/徐州', '陈元龙/徐州', '简宪和/', '田国让/幽燕', '许子远/', '管幼安/',
].map((lord, i): Rival => {
  const [name, union] = lord.split('/');
  const share = 0.93 ** i;
  return { name, union, repute: Math.round(28_000_000 * 0.77 ** i), strength: Math.round(24000 * share), levels: Math.round(900 * share), soldiers: Math.round(86000 * share) };
});
