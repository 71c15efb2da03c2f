/** The controls of the game that skins name. */
export * from './ButtonManager';
export * from './ColorPikList';
export * from './ComboBox';
export * from './DataGrid';
export * from './ECanvas';
export * from './HeadImage';
export * from './Inlay';
export * from './kit';
export * from './NormalWndBasePart';
export * from './NumberClip';
export * from './PageComponent';
export * from './PageTurning';
export * from './PictureFrame';
export * from './Star';
export * from './stars';
export * from './TextItemRender';
export * from '../effects';
