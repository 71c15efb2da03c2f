/*
 * Starts the page that shows a single sheet. Resources come first, then the language texts and the
 * stage with its layers and mediators, and only then is the sheet named in the address loaded and
 * put on the stage. If no sheet of that name is found, a ranking window opens with invented
 * players.
 */
import '../../theme/theme.css';
import '../../src/platform/controls';
import '../../src/ui/controls';
import { AllMediator } from '../../src/app/AllMediator';
import { GEventDispatcher } from '../../src/core/GEventDispatcher';
import { LayerManager } from '../../src/core/LayerManager';
import { StageManager } from '../../src/core/StageManager';
import { WndUtils } from '../../src/core/WndUtils';
import { Stage } from '../../src/platform/display/Stage';
import { resources } from '../../src/platform/resources';
import { LangPack2 } from '../../src/rules/LangPack2';
import type { DisplayObject } from '../../src/platform/display/DisplayObject';
import { setSkinTexts } from '../../src/platform/display/skin';

/** `tour.html?EffectsSheet` shows that sheet; without a name come the controls. */
const sheets = import.meta.glob<Record<string, new () => DisplayObject>>('./*Sheet.ts');

resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
LangPack2.config(await (await fetch('resource/configs/Language.txt')).text());
// Installed before any sheet is made, so that texts in skins can be looked up by key from the
// start.
setSkinTexts((key) => LangPack2.sentence(key));
const stage = new Stage(document.body);
StageManager.instance.init(stage);
LayerManager.instance.init();
AllMediator.registerAllMediator();
Object.assign(window, { WndUtils, GEventDispatcher });
const name = location.search.slice(1) || 'ControlsSheet';
/**
 * Only the chosen module is loaded; its class must be exported under the same name as the file.
 */
const Sheet = (await sheets[`./${name}.ts`]?.())?.[name];
if (Sheet) stage.addChildAt(new Sheet(), 0);
else {
  WndUtils.openByEvent('open_rank', 1);
  // Sent half a second after the window is asked for; twelve ranks with marks falling from 128400
  // to 117400.
  setTimeout(() => GEventDispatcher.instance.dispatchEvent('refresh_user_list', { pageId: 1, pageNum: 20, arr: Array.from({ length: 12 }, (_, i) => ({ nRank: i + 1, strName: ['刘玄德', '曹孟德', '孙仲谋'][i % 3], strUnionName: '桃园', nMark: 128400 - i * 1000 })) }), 500);
}
