import { ConstantGlobal as C } from '../../../rules/ConstantGlobal';
import { ForgeBaseWnd } from './ForgeBaseWnd';

export class ForgePaperWnd extends ForgeBaseWnd {
  protected readonly product = { type: C.MATERIAL_PAPER, texts: 'Widget_ForgePaper', stock: 'nWood', propKind: C.SCIENCETYPE_FROGEPAPERSPEEDUP } as const;
}
