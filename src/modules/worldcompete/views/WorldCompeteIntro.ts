import { sentence } from '../../../rules/LangPack2';
import { CompeteIntro } from '../../compete/views/CompeteIntro';
import { allServers } from '../allServers';

export class WorldCompeteIntro extends CompeteIntro {
  protected override readonly contest = allServers;

  /** Whoever may enter pays the same. */
  protected override get rules(): string {
    return sentence(this.contest.words.rules);
  }
}
