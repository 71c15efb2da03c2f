import { Scene } from '../../../core/Scene';
import { WndOpenUtils } from '../../../core/WndOpenUtils';
import type { Button } from '../../../platform/controls/Button';
import { sentence } from '../../../rules/LangPack2';
import { NpcTalkWnd } from '../../../ui/alerts/NpcTalkWnd';
import { NewerDataCache } from '../../newer/NewerDataCache';
// The workshops of its masters share a file.
import './MakeWnd';
import type { TownNpc } from './TownNpc';

const MASTERS = [
  ['town_smith', 'Equitment_Master_9', 5], ['town_jeweller', 'sceneEntrance_11', 17], ['town_scholar', 'sceneEntrance_8', 14],
  ['town_stranger', 'Entrance1', 9], ['town_tamer', 'sceneEntrance_9', 15],
] as const;
const FOUND_THE_TOWN = 11;
const GUIDE = 6;

/** The street of the masters at nightfall. Each opens his workshop. */
export class NewTownScene extends Scene {
  declare npc1: TownNpc;
  declare npc2: TownNpc;
  declare npc3: TownNpc;
  declare npc4: TownNpc;
  declare npc5: TownNpc;
  declare btnClose: Button;
  declare btnQuit: Button;

  protected override initView(): void {
    for (const button of [this.btnClose, this.btnQuit]) button.on('tap', () => WndOpenUtils.showLastScene());
    [this.npc1, this.npc2, this.npc3, this.npc4, this.npc5].forEach((master, i) => {
      const [img, name, id] = MASTERS[i];
      master.setData({ img, name: sentence(name), id });
    });
  }

  protected override updateWindow(): void {
    const newcomer = NewerDataCache.instance;
    if (!newcomer.isFirstEnterTown()) return;
    newcomer.saveDlgNewerId(FOUND_THE_TOWN);
    NpcTalkWnd.showMsg(sentence('dlgnewer_1'), { genId: GUIDE, title: '' });
  }
}
