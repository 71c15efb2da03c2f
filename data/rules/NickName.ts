import type { RuleRecords } from '../../src/rules/records/index.ts';

/** First and second parts of the names that the client proposes: men's first, women's first, men's second, women's second, of which
 * a name has one or two. */
export default {
  $: { onlySurname: 0 },
  name: [
    '赵,钱,孙,李,周,吴,郑,王,冯,陈,褚,卫,蒋,沈,韩,杨,朱,秦,许,何,吕,张,孔,曹,严,华,金,魏,陶,姜,公孙,诸葛,司马,夏侯,皇甫,太史,令狐,慕容',
    '赵,钱,孙,李,周,吴,郑,王,冯,陈,苏,卫,蒋,沈,韩,杨,柳,秦,许,何,吕,张,孔,曹,花,叶,金,魏,陶,姜,上官,欧阳,司马,南宫,慕容,百里',
    '子龙,伯符,云长,翼德,孟德,玄德,仲谋,公瑾,奉孝,文若,文远,兴霸,子义,伯言,子明,汉升,孟起,士元,孔明,元直,仲达,公明,妙才,元让,令明,天行,破军,长风,惊云,啸天,镇岳,定远,怀远,承志,傲雪,凌霄',
    '兰,芷,若,云,月,雪,霜,晴,婉,柔,瑶,琴,诗,梅,竹,荷,凤,鸾,燕,莺,玉,珠,翠,红,紫,青,素,秋,春,冰,清,灵,秀,慧,敏,静,雅,凝,香,蝉',
  ],
} satisfies RuleRecords['NickName'];
