import { onePerPage } from '../../core/single';
import { sentence } from '../../rules/LangPack2';

/** What the five kinds of meridian strengthen; kind k stands at k - 1. */
export class VeinDataCache {
  static get instance(): VeinDataCache {
    return onePerPage(this);
  }

  readonly ATTR_NAMES = ['fForces', 'fWit', 'fPower', 'fCommand', 'fSpeed'] as const;
  readonly EQUIP_ATTR_NAMES = ['nForce', 'nWit', 'nPower', 'nCommand', 'nQuick'] as const;
  /** The picture of an acupoint by its state. */
  readonly HOLE_SOURCE = ['vein_hole', 'vein_fight', 'vein_channel', 'vein_channel1', 'vein_channel'];

  getAttrAddName(kind: number): string {
    const key = ['gen_3', 'gen_4', 'gen_5', 'gen_6', 'command_48'][kind - 1];
    return key ? sentence(key) : '';
  }
}
