import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { ForgeBaseWnd } from './ForgeBaseWnd';

export class ForgeIronWnd extends ForgeBaseWnd {
  protected readonly product = { type: C.MATERIAL_IRON, texts: 'Widget_ForgeIron', stock: 'nIron', propKind: C.SCIENCETYPE_FROGEIRONSPEEDUP } as const;
}
