import { createHash } from 'node:crypto'
import { readdirSync, readFileSync } from 'node:fs'
import { relative, resolve } from 'node:path'
import js from '@eslint/js'
import compat from 'eslint-plugin-compat'
import vue from 'eslint-plugin-vue'
import { defineConfig } from 'eslint/config'
import typescript from 'typescript-eslint'

/** The options of a component. Vue ignores a misspelt one without a warning. */
const componentOptions = [
  ...['name', 'components', 'directives', 'extends', 'mixins', 'inheritAttrs', 'props', 'emits', 'expose', 'slots'],
  ...['provide', 'inject', 'setup', 'data', 'computed', 'watch', 'methods', 'render'],
  ...['beforeCreate', 'created', 'beforeMount', 'mounted', 'beforeUpdate', 'updated', 'beforeUnmount', 'unmounted'],
  ...['activated', 'deactivated', 'errorCaptured'],
  // The options of pages.
  ...['onLoad', 'onShow', 'onHide', 'onUnload', 'onPageScroll', 'onReachBottom'],
  ...['onShareToChat', 'onLateOutcome', 'waitsForData'],
].join('|')

/** The names that templates can use without an import, besides `$Router` and `$Route`, which scripts use too. */
const templateNames = [
  ...['\\$store', '\\$api', '\\$utils', '\\$decorator', '\\$loading', '\\$toast', '\\$app_isVexo'],
  ...['localStorage', 'sessionStorage'],
].join('|')

const glyphs = JSON.parse(readFileSync(new URL('src/static/icons.json', import.meta.url), 'utf8'))

/** Checks the name of each glyph, in templates, scripts and data: an unknown one would draw nothing. */
const knownGlyph = {
  create: ({ sourceCode, report }) => ({
    Program() {
      for (const { 0: name, index } of sourceCode.text.matchAll(/\bicon-(?:m|def)-[\w-]*\w(?![\w-])/g)) {
        if (name in glyphs) continue
        const [start, end] = [index, index + name.length].map((place) => sourceCode.getLocFromIndex(place))
        report({ loc: { start, end }, message: `src/static/icons.json has no glyph ${name}.` })
      }
    },
  }),
}

/** The selectors of a component or a style sheet, each with its position and its classes. */
const selectorsOf = (file, text) => {
  const start = file.endsWith('.vue') ? text.indexOf('\n<style>') : 0
  if (start < 0) return []
  return [...text.slice(start).matchAll(/^ *([^\s@}/<][^;{}]*?)(?:,| \{)$/gm)].map(
    ({ 0: line, 1: selector, index }) => ({
      selector,
      place: start + index + line.indexOf(selector),
      classes: selector.match(/\.[a-z][\w-]*/gi) ?? [],
    }),
  )
}

/** The files that style a class by its name alone, by class. */
const classOwners = new Map()
for (const name of readdirSync('src', { recursive: true }).filter((name) => /\.(vue|css)$/.test(name))) {
  const file = resolve('src', name)
  for (const { classes } of selectorsOf(file, readFileSync(file, 'utf8'))) {
    if (classes.length === 1) classOwners.set(classes[0], new Set(classOwners.get(classes[0])).add(file))
  }
}

/**
 * Styles are global, and stay when their page is closed. Two components must therefore not style the same class by its
 * name alone. A component that changes another one's class adds a class of its own: `.its-class.own`, `.own >
 * .its-class`.
 */
const ownClass = {
  create: ({ filename, sourceCode, report }) => ({
    Program() {
      for (const { selector, place, classes } of selectorsOf(filename, sourceCode.text)) {
        const added = selector.match(/(?<=\.[\w-]+)\.[\w-]+/g) ?? []
        for (const name of classes.length === 1 ? classes : added) {
          const other = [...(classOwners.get(name) ?? [])].find((file) => file !== filename)
          if (!other || (classes.length > 1 && other.includes('tessaroLib/styles'))) continue
          const loc = sourceCode.getLocFromIndex(place)
          report({ loc, message: `${name} is styled by ${relative('src', other)} too, wherever it stands.` })
        }
      }
    },
  }),
}

/** What the rules know besides the file that they check. ESLint keeps its cached results only as long as this is equal. */
const known = JSON.stringify([
  readFileSync(import.meta.filename, 'utf8'),
  Object.keys(glyphs),
  [...classOwners].map(([name, files]) => [name, ...files]),
])

const app = {
  meta: { name: 'app', version: createHash('sha1').update(known).digest('hex') },
  rules: { 'known-glyph': knownGlyph, 'own-class': ownClass },
}

const demoMall = {
  regex: '/demo/',
  message: 'The app knows nothing of the demo mall, which stands in for a back end.',
}

const otherPages = {
  regex: '^@/pages|/pages[A-Z]',
  caseSensitive: true,
  message:
    "What areas share belongs to src/components, work without a face to src/common; an area's own parts are imported by './' and '../'.",
}

/** The folders of `src`, from the ground up. Each imports only from those before it; the pages stand on top. */
const rooms = [
  ...['static', 'tessaroLib', 'shell', 'util', 'routes', 'api', 'common', 'store', 'mall', 'decorator'],
  ...['router', 'interceptors', 'app', 'components'],
]

const knowsThoseBelow = (room, floor) => {
  const above = {
    regex: `^@/(${rooms.slice(floor + 1).join('|')})(/|$)`,
    message: `src/${room} lies below it: ARCHITECTURE.md tells which way imports run.`,
  }
  const patterns = [demoMall, otherPages, ...(floor < rooms.length - 1 ? [above] : [])]
  return {
    files: [`src/${room}/**`],
    ignores: ['**/*.test.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns }] },
  }
}

export default defineConfig(
  {
    ignores: [
      'android/',
      'ios/',
      'dist*/',
      'pictures/',
      'node_modules/',
      'screenshots/',
      'test-results/',
      '**/.cache/',
    ],
  },
  js.configs.recommended,
  typescript.configs.recommended,
  vue.configs['flat/essential'],
  {
    files: ['**/*.vue'],
    languageOptions: { parserOptions: { parser: typescript.parser } },
    plugins: { app },
    rules: {
      'app/own-class': 'error',
      'vue/no-restricted-syntax': [
        'error',
        {
          selector:
            'VAttribute:matches([key.name="src"], [key.argument.name="src"]) ~ VAttribute:matches([key.name="loading"], [key.argument.name="loading"])',
          message: 'Safari asks for a picture as soon as it knows its address: say before that it can wait.',
        },
      ],
    },
  },
  {
    files: ['src/**', 'demo/**'],
    plugins: { app },
    rules: { 'app/known-glyph': 'error' },
  },
  {
    files: ['src/**'],
    ignores: ['**/*.test.ts'],
    plugins: { compat },
    settings: {
      // As `target` in vite.config.ts.
      browsers: ['chrome 87', 'ios_saf 16.0'],
      // The app uses them only where they exist.
      polyfills: ['document.fullscreenEnabled', 'navigator.setAppBadge'],
    },
    rules: {
      // The compiler finds newer functions of the language by its `lib`, but for `at`, which the types of Node add.
      'compat/compat': 'error',
      'no-restricted-syntax': [
        'error',
        { selector: 'CallExpression[callee.property.name="at"]', message: 'Web views of older phones lack it.' },
        {
          selector: 'CallExpression[callee.property.name="then"][callee.object.callee.object.property.name=/Api$/]',
          message: 'A call gives its reply whatever the handler returns: await it, or `successOf` it.',
        },
        {
          selector: `MemberExpression[object.type="ThisExpression"][property.name=/^(${templateNames})$/]`,
          message: 'Scripts import it; the `$` names are for templates.',
        },
        {
          selector: `CallExpression[callee.name="defineComponent"] > ObjectExpression > Property:not([key.name=/^(${componentOptions})$/])`,
          message: 'Components and pages have no such option.',
        },
      ],
      'no-restricted-imports': ['error', { patterns: [demoMall, otherPages] }],
    },
  },
  ...rooms.map(knowsThoseBelow),
  {
    files: ['src/**/*.test.ts'],
    rules: { 'no-restricted-imports': ['error', { patterns: [demoMall] }] },
  },
  {
    rules: {
      // The TypeScript compiler checks this.
      'no-undef': 'off',
      'no-unused-vars': 'off',
      '@typescript-eslint/no-unused-vars': [
        'error',
        { argsIgnorePattern: '^_', varsIgnorePattern: '^_', ignoreRestSiblings: true },
      ],
      // An empty interface adds the app's own types to those of a package.
      '@typescript-eslint/no-empty-object-type': ['error', { allowInterfaces: 'with-single-extends' }],
      // Pages have the names of their places.
      'vue/multi-word-component-names': 'off',
      // Some components have the names of elements, as `Title`. Their tags are written with a capital.
      'vue/no-reserved-component-names': 'off',
    },
  },
)
