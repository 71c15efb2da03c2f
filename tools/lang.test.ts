/*
 * Follows a text from its `.lang.txt` file to the client. Small folders made by `gather` take good
 * and bad lines through `gatherTexts`, then the game's own texts go the same way. The last test
 * parses the sources with the TypeScript compiler and looks up the literal keys that stand first
 * in telling calls. Paths such as `src` are relative, so the tests must run from the root of the
 * project.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import ts from 'typescript';
import { expect, onTestFinished, test } from 'vitest';
import { IniParser } from '../src/rules/IniParser.ts';
import { gatherTexts } from './lang.ts';

/**
 * Works only inside a running test, because `onTestFinished` needs one; the folder then goes
 * whether the test passes or fails.
 */
function gather(files: Record<string, string>) {
  const folder = mkdtempSync(join(tmpdir(), 'lang-'));
  onTestFinished(() => rmSync(folder, { recursive: true }));
  for (const [name, text] of Object.entries(files)) writeFileSync(join(folder, name), text);
  return gatherTexts([folder]);
}

test('texts arrive at the client as they are written', () => {
  const { Language, LanguageChat } = gather({
    'a.lang.txt': '# remark\nbuilt = {建筑}的等级升至{等级数}级！\n\nindent = "\\t   粮食："\nempty =\n',
    'LanguageChat.lang.txt': 'built = 世界\n',
  });
  // The client wants the pieces around the filled-in names: two names give three pieces, the first
  // one empty because the text begins with a name. The quotes around `indent` save the blanks
  // after its tab.
  const texts = new Map<string, string[]>();
  IniParser.parseLang2(Language, texts);
  expect([...texts]).toEqual([['built', ['', '的等级升至', '级！']], ['indent', ['\t   粮食：']], ['empty', ['']]]);
  expect(LanguageChat).toBe('"built"\n[世界]\n\n');
});

// The same key with the same text twice is no mistake, so `x` passes and `y` alone is refused,
// with both places in the message.
test.each([
  [{ 'a.lang.txt': 'x = 1\ny = 2', 'b.lang.txt': 'x = 1\ny = 3' }, /b\.lang\.txt:2: y .*a\.lang\.txt:2/],
  [{ 'a.lang.txt': 'x = [1]' }, /a\.lang\.txt:1/],
  [{ 'a.lang.txt': 'x = {1' }, /a\.lang\.txt:1/],
  [{ 'a.lang.txt': 'nonsense' }, /a\.lang\.txt:1/],
])('%j is refused with its place', (files, message) => {
  expect(() => gather(files as Record<string, string>)).toThrow(message);
});

test("the game's own texts are sound", () => {
  const { Language, LanguageChat } = gatherTexts();
  expect(Language).toContain('"tipOk"\n[确定]\n');
  expect(LanguageChat).toContain('"comboChannel_0"\n[世界]\n');
});

/** The calls that begin with the key of a text. */
const TELLERS = /^(sentence|hint|tell|(LangPack2|LangChat)\.sentence(TextFlow)?)$/;

test('every key that stands in a call has a text', () => {
  const { Language, LanguageChat } = gatherTexts();
  const files = ['src', 'server'].flatMap((folder) => readdirSync(folder, { recursive: true }).map((file) => join(folder, String(file)))).filter((file) => /(?<!\.test)\.ts$/.test(file));
  let known = 0;
  const missing = files.flatMap((file) => {
    const source = ts.createSourceFile(file, readFileSync(file, 'utf8'), ts.ScriptTarget.Latest);
    // Takes both branches of `a ? 'x' : 'y'` and the right side of `a ?? 'x'`. A key put together
    // while running yields nothing and goes unchecked.
    const keysOf = (node: ts.Expression): string[] => {
      if (ts.isStringLiteral(node)) return node.text ? [node.text] : [];
      if (ts.isConditionalExpression(node)) return [node.whenTrue, node.whenFalse].flatMap(keysOf);
      return ts.isBinaryExpression(node) && node.operatorToken.kind === ts.SyntaxKind.QuestionQuestionToken ? keysOf(node.right) : [];
    };
    const lost: string[] = [];
    const visit = (node: ts.Node): void => {
      // The tree is made without links to parents, so `getText` must be given the source.
      const [teller, first] = ts.isCallExpression(node) ? [node.expression.getText(source), node.arguments[0]] : ['', undefined];
      for (const key of first && TELLERS.test(teller) ? keysOf(first) : []) {
        if ((teller.startsWith('LangChat') ? LanguageChat : Language).includes(`"${key}"\n`)) known++;
        else lost.push(`${file}: ${key}`);
      }
      ts.forEachChild(node, visit);
    };
    visit(source);
    return lost;
  });
  expect(missing).toEqual([]);
  // Were `TELLERS` to match no call any more, `missing` would be empty as well; this number
  // notices it.
  expect(known).toBeGreaterThan(1000);
});
