import { dirname, join, relative } from 'node:path';
import ts from 'typescript-eslint';

/** The floors of the house, lowest first: a file imports from its own floor and from those below. */
const floors = ['platform', 'core', 'net', 'rules', 'models', 'ui', 'session', 'modules', 'app'];
/** Tables of constants and plain data caches may be imported from anywhere. */
const open = /(EventType|WinType|DataCache|Define)(\.ts)?$/;

const importsGoDown = {
  create(context) {
    const src = join(context.cwd, 'src');
    const floorOf = (path) => floors.indexOf(relative(src, path).split('/')[0]);
    const own = floorOf(context.filename);
    if (own < 0) return {};
    return {
      ImportDeclaration(node) {
        const from = node.source.value;
        if (!from.startsWith('.') || node.importKind === 'type' || open.test(from)) return;
        const floor = floorOf(join(dirname(context.filename), from));
        if (floor > own) context.report({ node, message: `${floors[own]} must not import from ${floors[floor]}` });
      },
    };
  },
};

export default ts.config(
  { ignores: ['dist', 'build', 'own', '.cache', 'node_modules'] },
  ...ts.configs.recommended,
  {
    plugins: { house: { rules: { 'imports-go-down': importsGoDown } } },
    rules: {
      'house/imports-go-down': 'error',
      '@typescript-eslint/no-explicit-any': 'off',
      '@typescript-eslint/no-this-alias': 'off',
      '@typescript-eslint/no-unused-vars': ['error', { argsIgnorePattern: '^_', varsIgnorePattern: '^_' }],
      '@typescript-eslint/consistent-type-imports': 'error',
      eqeqeq: ['error', 'smart'],
    },
  },
  {
    files: ['src/**/*.ts', 'server/**/*.ts'],
    ignores: ['**/*.test.ts', 'server/clock.ts'],
    rules: {
      'no-restricted-syntax': ['error', ...[
        'MemberExpression[property.name=/^(get(FullYear|Month|Date|Day|Hours|Minutes|Seconds|TimezoneOffset)|to(Date|Time|LocaleDate|LocaleTime)String)$/]',
        'NewExpression[callee.name="Date"][arguments.length>1]',
      ].map((selector) => ({ selector, message: "The time zone of a machine means nothing here: read the server's clock by getUTC…" }))],
    },
  },
);
