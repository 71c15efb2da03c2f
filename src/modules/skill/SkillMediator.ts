import { BaseMediator } from '../../core/BaseMediator';

/** The windows of the generals, of their practice and of the skill house show what this module holds; it has none itself. */
export class SkillMediator extends BaseMediator {
}
