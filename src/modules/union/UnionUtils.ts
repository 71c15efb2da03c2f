import { ConstantGlobal as C } from '../../rules/ConstantGlobal';
import { sentence } from '../../rules/LangPack2';

/** How two alliances stand to each other: the text and the colour. */
const relations: Readonly<Record<number, readonly [key: string, color: number]>> = {
  [C.UNION_RELATION_FRIEND]: ['Union_Main_barDiplomacy1', 47872],
  [C.UNION_RELATION_NEUTRAL]: ['Union_Main_barDiplomacy2', 24791],
  [C.UNION_RELATION_HOSTILE]: ['Union_Main_barDiplomacy3', 16711680],
  [C.UNION_RELATION_APPLY_FRIEND]: ['union_apply_friend', 47872],
  [C.UNION_RELATION_REQUEST_FRIEND]: ['union_request_friend', 5028111],
};

export class UnionUtils {
  static getRelationName(relation: number): string {
    return relations[relation] ? sentence(relations[relation][0]) : '--';
  }

  static getRelationColor(relation: number): number {
    return relations[relation]?.[1] ?? 0;
  }

  /** The title of a rank in the alliance; an unknown one has none. */
  static getRankName(rank: number): string {
    return rank >= C.AUTHORITY_1 && rank <= C.AUTHORITY_4 ? sentence(`union_lv_${rank}`) : '';
  }
}
