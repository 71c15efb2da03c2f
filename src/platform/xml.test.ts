import { expect, test } from 'vitest';
import { parseXml } from './xml';

test('a document is read into its elements', () => {
  const root = parseXml(`<?xml version="1.0"?><!-- list --><servers a='1 > 0' b="&lt;&#x5218;&#22791;&amp;lt;">
    一 <server id = "5"/> 二<![CDATA[<三>]]> <server><name> 许昌 </name></server>
  </servers>`);
  expect(root).toMatchObject({ name: 'servers', attributes: { a: '1 > 0', b: '<刘备&lt;' }, text: '一  二<三>' });
  expect(root.children.map(({ attributes, children }) => [attributes.id, children[0]?.text])).toEqual([['5', undefined], [undefined, '许昌']]);
});

test.each(['', 'text', '<a><b></a></b>', '<a>', '<a/><b/>', '<a b=1/>', '<a>&</a', '<!-- <a/>'])('%s is refused', (source) => {
  expect(() => parseXml(source)).toThrow(SyntaxError);
});
