/*
 * Configures linting for client and server, with a house rule that keeps imports from climbing to
 * a higher floor. The rule places the importing file and its target by their folders and compares
 * the two. Lists of forbidden syntax, each with its message, are built by `restrict` and switched
 * on for chosen files at the end.
 */
import { dirname, join, relative } from 'node:path';
import ts from 'typescript-eslint';

/** The floors of the client and of the small server, lowest first: a file imports from its own floor and from those below. '' are the files beside the folders. */
const floors = {
  src: ['platform', 'core', 'net', 'rules', 'models', 'ui', 'session', 'modules', 'app'],
  server: ['world', 'lords', 'war', '', 'modules'],
};
/** Tables of constants and plain data caches may be imported from anywhere. */
const open = /(EventType|WinType|DataCache|Define)(\.ts)?$/;

const importsGoDown = {
  create(context) {
    // Finds a file's house and the index of its floor: src/models/a.ts is floor 4 of src, and
    // server/chat.ts, beside the folders, is '' and so floor 3 of server. Whatever is in no listed
    // place gets -1.
    const placeOf = (path) => {
      const [house, ...way] = relative(context.cwd, path).split('/');
      return { house, floor: floors[house]?.indexOf(way.length > 1 ? way[0] : '') ?? -1 };
    };
    const own = placeOf(context.filename);
    // Files outside the floors get no visitor, so their imports are not checked.
    if (own.floor < 0) return {};
    return {
      ImportDeclaration(node) {
        const from = node.source.value;
        // Packages and whole type imports pass. An import that only marks single names as types
        // still counts as one of values.
        if (!from.startsWith('.') || node.importKind === 'type' || open.test(from)) return;
        const { house, floor } = placeOf(join(dirname(context.filename), from));
        // Floors are compared only within one house, and a target of floor -1 is never higher. The
        // fallback to the house name serves the floor ''.
        if (house === own.house && floor > own.floor) context.report({ node, message: `${floors[house][own.floor] || house} must not import from ${floors[house][floor] || house}` });
      },
    };
  },
};

const restrict = (message, ...selectors) => selectors.map((selector) => ({ selector, message }));

/**
 * A Date made from one argument passes; several arguments would be read in the machine's zone.
 */
const localTime = restrict(
  "The time zone of a machine means nothing here: read the server's clock by getUTC…",
  'MemberExpression[property.name=/^(get(FullYear|Month|Date|Day|Hours|Minutes|Seconds|TimezoneOffset)|to(Date|Time|LocaleDate|LocaleTime)String)$/]',
  'NewExpression[callee.name="Date"][arguments.length>1]',
);
const castNames = restrict(
  'A cast name carries whatever one likes, and a misspelt one is heard by nobody: take it from its table',
  'TSAsExpression > TSTypeReference > Identifier[name=/^(EventName|WinType)$/]',
);
/**
 * Meant for what outlives a single player: static fields that can be reassigned, and `let` at the
 * top of a module.
 */
const lastingState = restrict(
  'The next lord would find this. Keep it in an object that is onePerLord, or onePerPage',
  'PropertyDefinition[static=true][readonly!=true]',
  'Program > VariableDeclaration[kind="let"]',
);

/**
 * Where several blocks match a file, the options of the later one replace those of the earlier for
 * the same rule. That is why the block for models repeats localTime and castNames before it adds
 * lastingState.
 */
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
    ignores: ['**/*.test.ts', 'server/world/clock.ts'],
    rules: { 'no-restricted-syntax': ['error', ...localTime, ...castNames] },
  },
  {
    files: ['src/models/**/*.ts', 'src/modules/*/*{DataCache,Model,Manager}.ts'],
    ignores: ['**/*.test.ts'],
    rules: { 'no-restricted-syntax': ['error', ...localTime, ...castNames, ...lastingState] },
  },
  { files: ['server/**/*.test.ts'], rules: { 'house/imports-go-down': 'off' } },
  { files: ['server/modules/*.ts'], rules: { 'no-restricted-imports': ['error', { patterns: [{ regex: '^\\./', message: 'Answers are imported by nobody: what several need lies below.' }] }] } },
);
