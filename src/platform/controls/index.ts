/** The controls that skins name. */
export * from './Backdrop';
export * from './bars';
export * from './Button';
export * from './Group';
export * from './Label';
export * from './List';
export * from './Picture';
export * from './Rect';
export * from './Scroller';
export * from './Shape';
export * from './TextInput';
