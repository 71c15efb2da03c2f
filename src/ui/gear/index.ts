/** The places for gear that skins name. */
export * from './GeneralEquipItem';
export * from './GeneralGhostEquipItem';
export * from './GeneralHorseItem';
export * from './GearMirror';
export * from './HorseEquipItem';
export * from './HorseGhostEquipItem';
export * from './Steed';
