import { Component } from '../../src/platform/display/Component';
import { unzipTexts } from '../../src/platform/zip';
import { FightDataCache } from '../../src/modules/fight/FightDataCache';
import { FightScene } from '../../src/modules/fight/views/FightScene';
import { Resource } from '../../src/rules/Resource';
import { MusicPlayer } from '../../src/ui/sound/MusicPlayer';
import { resources } from '../../src/platform/resources';
import { sampleFight } from './sampleFight';

/**
 * A battle with a step of every kind. `tour.html?FightSheet#blade+ice` plays only these; `#generals` among them shows the
 * generals. Space stops the time, a full stop lets 1/30 s pass.
 */
export class FightSheet extends Component {
  protected override childrenCreated(): void {
    void this.play();
  }

  private async play(): Promise<void> {
    const archive = await (await fetch('resource/configs/configs.zip')).arrayBuffer();
    for (const [path, text] of unzipTexts(new Uint8Array(archive))) Resource.saveRes(path.replace(/^.*\/|\.[^.]*$/g, ''), JSON.parse(text));
    await resources.load('music');
    MusicPlayer.init();
    const words = decodeURIComponent(location.hash.slice(1)).split('+').filter(Boolean);
    const names = words.filter((word) => word !== 'view');
    const fight = sampleFight(names.length ? names : undefined);
    const cache = FightDataCache.instance;
    Object.assign(cache, { fights: [fight], numBattle: 1, battleIndex: 0, isActive: true, isHideGeneral: !words.includes('view') });
    const scene = this.addChild(new FightScene());
    const { _fightUILayer: ui, _fightMovie: movie, _fightTitleLayer: titles } = scene;
    ui.reset();
    ui.showBattleName('襄阳之战');
    ui.showPlayerName(fight.attPlayer.name, fight.defPlayer.name);
    ui.showHead('head_11', 'head_1');
    titles.initGod(1, fight.attPlayer.dragon, fight.attPlayer.tiger);
    titles.initGod(2, fight.defPlayer.dragon, fight.defPlayer.tiger);
    movie.showArms(fight);
    ui.follow(fight.attacker, fight.defender);
    this.element.dataset.ready = 'yes';
  }
}
