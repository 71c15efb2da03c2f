import { StringUtils } from '../../core/utils/StringUtils';
import { UserInfoModel } from '../../models/UserInfoModel';
import type { Run } from '../../platform/markup';
import { Ini_Rules } from '../../rules/Ini_Rules';

export interface Article {
  title: string;
  content: string;
}

/** A heading of the help with the articles under it. */
export interface Heading {
  id: string;
  name: string;
  sort: number;
  childs: { id: string; name: string }[];
  open: boolean;
}

const FOUND = 0xff0000;

/** What the player may read, by headings. An article whose heading he may not see becomes one itself. */
export function getHelpTitles(open: ReadonlySet<string>): Heading[] {
  const headings = new Map<string, Heading>();
  for (const article of Object.values(Ini_Rules.ruleHelpSpriteDict)) {
    if (!article || Number(article.nRepute) > UserInfoModel.nMark) continue;
    const [id, name] = [String(article.nID), article.nTitle];
    const parent = headings.get(String(article.nParent));
    if (parent) parent.childs.push({ id, name });
    else headings.set(id, { id, name, sort: Number(article.nSort), childs: [], open: open.has(id) });
  }
  return [...headings.values()].sort((a, b) => a.sort - b.sort);
}

/** A title or a text, where the first place of a keyword stands out. It is sought in the text as it is read, which may change its look within the word. */
export function mark(text: string, keyword = ''): Run[] {
  const runs = StringUtils.getTextFlow(text);
  const from = keyword ? runs.map(({ text }) => text).join('').indexOf(keyword) : -1;
  if (from < 0) return runs;
  const to = from + keyword.length;
  let at = 0;
  return runs.flatMap((run) => {
    const [start, end] = [from - at, to - at].map((place) => Math.min(Math.max(place, 0), run.text.length));
    at += run.text.length;
    const pieces = [
      { ...run, text: run.text.slice(0, start) },
      { ...run, text: run.text.slice(start, end), color: FOUND },
      { ...run, text: run.text.slice(end) },
    ];
    return pieces.filter(({ text }) => text);
  });
}
