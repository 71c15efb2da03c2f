import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { ForgeBaseWnd } from './ForgeBaseWnd';

export class ForgeScaleWnd extends ForgeBaseWnd {
  protected readonly product = { type: C.MATERIAL_SCALE, texts: 'Widget_ForgeScale', stock: 'nIron', propKind: C.SCIENCETYPE_FROGESCALESPEEDUP } as const;
}
