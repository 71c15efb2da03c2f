import { onePerPage } from '../core/single';
import { IniParser } from './IniParser';

/** The settings of logic_config.ini by name. Every value is text; whoever reads one converts it. */
export class GlobalConfig {
  static get instance(): GlobalConfig {
    return onePerPage(this);
  }

  private settings = new Map<string, string>();

  cacheIniInfos(text: string): void {
    IniParser.parseLang(text, this.settings);
  }

  getIniInfo(name: string): string | undefined {
    return this.settings.get(name);
  }
}
