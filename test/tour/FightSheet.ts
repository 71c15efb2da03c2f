import { WndUtils } from '../../src/core/WndUtils';
import { Component } from '../../src/platform/display/Component';
import { resources } from '../../src/platform/resources';
import { FightDataCache } from '../../src/modules/fight/FightDataCache';
import { FightEventType } from '../../src/modules/fight/FightEventType';
import { FightMediator } from '../../src/modules/fight/FightMediator';
import { FightWinType } from '../../src/modules/fight/FightWinType';
import { readReport } from '../../src/modules/fight/readReport';
import { Resource } from '../../src/rules/Resource';
import { MusicPlayer } from '../../src/ui/sound/MusicPlayer';
import { sampleFight } from './sampleFight';

/**
 * A battle with a step of every kind. `tour.html?FightSheet#blade+ice` plays only these, of those in `sampleFight.ts`;
 * with `view` among them one sees the generals, and `#some.txt` plays a server's report of that name in `dist/`. `tools/film.ts` takes it apart, moment by moment.
 */
export class FightSheet extends Component {
  protected override childrenCreated(): void {
    void this.play();
  }

  private async play(): Promise<void> {
    const archive = await (await fetch('resource/configs/configs.zip')).arrayBuffer();
    Resource.saveArchive(new Uint8Array(archive));
    await resources.load('music');
    MusicPlayer.init();
    const words = decodeURIComponent(location.hash.slice(1)).split('+').filter(Boolean);
    const file = words.find((word) => word.endsWith('.txt'));
    const steps = words.filter((word) => word !== 'view' && word !== file);
    const cache = FightDataCache.instance;
    Object.assign(cache, { fights: [sampleFight(steps.length ? steps : undefined)], numBattle: 1, battleName: '襄阳之战' });
    if (file) cache.fights = readReport((await (await fetch(file)).text()).replaceAll("'", '"'))!;
    WndUtils.openByEvent(FightEventType.OPEN_FIGHT, FightWinType.Fight_Scene);
    while (!cache.isActive) await new Promise((done) => setTimeout(done, 10));
    if (words.includes('view')) FightMediator.instance._fightScene!._fightUILayer.emit('view', (cache.isHideGeneral = false));
    this.element.dataset.ready = 'yes';
  }
}
