/** The effects that skins name. */
export * from './AnimateGlisten';
export * from './BitmapMovie';
export * from './Blessing';
export * from './Coins';
export * from './Fire';
export * from './ShineLabel';
export * from './Sky';
export * from './Smoke';
export * from './Workshop';
