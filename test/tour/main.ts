import '../../theme/theme.css';
import '../../src/platform/controls';
import { Stage } from '../../src/platform/display/Stage';
import { resources } from '../../src/platform/resources';
import { ControlsSheet } from './ControlsSheet';

resources.configure('resource/', await (await fetch('resource/resConfigs/allRes.json')).json());
const stage = new Stage(document.body);
stage.addChild(new ControlsSheet());
