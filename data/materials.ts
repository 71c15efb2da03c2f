/** Materials in rows of six; three of one make the next. The first of each row comes from its forge. */
export const materials: [first: number, names: string[]][] = [
  [5001, ['生铁', '熟铁', '精铁', '百炼钢', '玄铁', '陨铁']],
  [5011, ['麻纸', '竹纸', '皮纸', '绢帛', '金帛', '天蚕绢']],
  [5021, ['松木', '榆木', '檀木', '紫檀', '沉香木', '神木']],
  [5031, ['鳞片', '铜鳞', '铁鳞', '银鳞', '金鳞', '龙鳞']],
];
export const gems: [first: number, names: string[]] = [5051, ['琉璃珠', '玳瑁', '象牙', '金丝', '玉髓', '凤羽']];

/** Guide books of ten levels for each workshop, with the material and the science that it works with. */
export const guides: [first: number, name: string, building: number, material: number][] = [
  [5301, '武器指南', 38, 5001],
  [5311, '兵书指南', 42, 5011],
  [5321, '物品指南', 44, 5021],
  [5331, '防具指南', 40, 5031],
];

/** Gems and diamonds of each attribute in its hundred: 9112 gives 12 to force. */
export const gemsFrom = 9100;
export const diamondsFrom = 9600;
export const bestGem = 40;
