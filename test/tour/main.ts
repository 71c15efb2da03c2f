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
import { ControlsSheet } from './ControlsSheet';

resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
const stage = new Stage(document.body);
StageManager.instance.init(stage);
LayerManager.instance.init();
AllMediator.registerAllMediator();
Object.assign(window, { WndUtils, GEventDispatcher });
if (!location.search) stage.addChild(new ControlsSheet());
else {
  WndUtils.openByEvent('open_rank', 1);
  setTimeout(() => GEventDispatcher.instance.dispatchEvent('refresh_user_list', { pageId: 1, pageNum: 20, arr: Array.from({ length: 12 }, (_, i) => ({ nRank: i + 1, strName: ['刘玄德', '曹孟德', '孙仲谋'][i % 3], strUnionName: '桃园', nMark: 128400 - i * 1000 })) }), 500);
}
