import { ErrorCode } from '../core/ErrorCode';
import { ModulePreloadManager } from '../core/ModulePreloadManager';
import { hostPlatform } from '../platform/host';
import { ComboBox } from './controls/ComboBox';
import { GamePreloadProgressBar } from './controls/GamePreloadProgressBar';
import { FilterDropShadowButton, GridItemRenderer, ScaleButton } from './controls/kit';
import { NormalWndBasePart } from './controls/NormalWndBasePart';
import { NumberClip } from './controls/NumberClip';
import { PageTurning } from './controls/PageTurning';
import { TextItemRender } from './controls/TextItemRender';
import { BitmapMovie } from './effects/BitmapMovie';

/** What the page's own scripts reach by name. */
Object.assign(globalThis, {
  quenlorUi: { ComboBox, ScaleButton, TextItemRender, GridItemRenderer, NormalWndBasePart, PageTurning },
  ScaleButton, NormalWndBasePart, BitmapMovie, ModulePreloadManager, ErrorCode, NumberClip, FilterDropShadowButton, GamePreloadProgressBar,
});
hostPlatform();
