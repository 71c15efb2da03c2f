/** The tips of the player's own things. They come in a script of their own, when the pointer first asks. */
export { EquipNullTip } from './EquipNullTip';
export { EquipTip } from './EquipTip';
export { HorseTip } from './HorseTip';
export { SkillTip } from './SkillTip';
export { UniqueTip } from './UniqueTip';
export { WingTip } from './WingTip';
