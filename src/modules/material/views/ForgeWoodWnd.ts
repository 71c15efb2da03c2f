import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { ForgeBaseWnd } from './ForgeBaseWnd';

export class ForgeWoodWnd extends ForgeBaseWnd {
  protected readonly product = { type: C.MATERIAL_WOOD, texts: 'Widget_ForgeWood', stock: 'nWood', propKind: C.SCIENCETYPE_FROGEWOODSPEEDUP } as const;
}
