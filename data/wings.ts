/** Wings are the items 6001 and following, the gods' swords 6101 and following, both in rising order. */
export const wings = ['白羽之翼', '青鸾之翼', '烈焰之翼', '寒冰之翼', '雷霆之翼', '暗影之翼', '凤凰之翼', '天使之翼', '麒麟之翼', '神龙之翼'];
export const swords = ['赤霄剑', '泰阿剑', '七星龙渊', '干将剑', '莫邪剑', '鱼肠剑', '纯钧剑', '承影剑', '湛卢剑', '轩辕神剑'];
