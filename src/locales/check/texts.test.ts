/*
 * Checks the interface texts against the code that looks them up, and each translation against
 * English. Loading the module parses the English catalogue and the program's files, and tests
 * share the entries and lookups found there. The check functions return lists of problems, so a
 * test passes when its list is empty, and a failure prints the places to look at. The last three
 * tests run the same functions on small sources written out here, with known mistakes in them, so
 * that a check which has stopped finding anything fails instead of passing on an empty list.
 */
import { readdirSync, readFileSync } from 'node:fs'
import { expect, test } from 'vitest'
import type { TextTree, TranslatedLanguage } from '../../shared/localisation'
import { en } from '..'
import { TRANSLATIONS } from '../translations'
import { catalogueEntries } from './catalogue-entries'
import { JOINED, PLAIN_DECIMALS, SAID_LATER } from './exceptions'
import { gluedTexts } from './glued-texts'
import { loadedWith } from './loaded-with'
import { parseSource, type SourceFile } from './syntax'
import { entryProblems, fragments, unusedTexts, useProblems } from './text-problems'
import { textUses, writtenStrings } from './text-uses'
import { translationProblems } from './translation-problems'

/**
 * Paths keep the folder as given and use forward slashes on Windows too, because `take`, the
 * `src/` test and PLAIN_DECIMALS compare whole paths. Test files stay out, so the faulty samples
 * below are never read as program code.
 */
const readSources = (folder: string, take: RegExp): SourceFile[] =>
  readdirSync(folder, { recursive: true, encoding: 'utf8' })
    .map((name) => `${folder}/${name.replaceAll('\\', '/')}`)
    .filter((path) => /\.tsx?$/.test(path) && !path.includes('.test.') && take.test(path))
    .map((path) => parseSource(path, readFileSync(path, 'utf8')))

/** Sections whose English stands with the code that also runs where no catalogue is loaded. */
const ELSEWHERE = readSources('src/shared', /\/(problems|names|[\w-]+-texts|node-kind|jpeg)\.ts$/)

/**
 * Only English takes in ELSEWHERE. A translation has to carry those sections in its own folder,
 * since it is compared with the full English list.
 */
const languageEntries = (language: string) =>
  catalogueEntries([...readSources(`src/locales/${language}`, /./), ...(language === 'en' ? ELSEWHERE : [])])
const english = languageEntries('en')

// The names in the shape library are English in every language.
const code = [...readSources('src', /^src\/(?!locales\/|shape-library\/)/), ...readSources('sidecar', /./)]
const uses = textUses(code, Object.keys(en))

test('every text that the code looks up is there, and every value that it needs', () => {
  expect(useProblems(uses, english)).toEqual([])
})

test('what the window says before its later parts are there comes with it', () => {
  const loaded = loadedWith('src/renderer/window', [...code, ...readSources('src/locales/en', /./)])
  // A place is a path with a line, so 'src/a.ts:12' has to lose ':12' before it can match a loaded
  // path.
  const isLoaded = ({ place }: { place: string }) => loaded.has(place.replace(/:\d+$/, ''))
  const texts = english.filter(isLoaded)
  // Guards against a set of paths that matches nothing: both lists would be empty, and the last
  // line would pass without a check.
  expect(texts).not.toEqual([])
  const said = uses.filter((use) => isLoaded(use) && !SAID_LATER.has(use.key))
  expect(useProblems(said, texts)).toEqual([])
})

test('every text is a whole one, and none is joined with words', () => {
  const broken = fragments(english).filter(({ key }) => !JOINED.has(key))
  expect(broken.map(({ place, text }) => `${place}  "${text}"`)).toEqual([])
  expect(gluedTexts(code)).toEqual([])
})

test('decimals reach a text as numbers: withDecimals(area, 2), not area.toFixed(2)', () => {
  const window = code.filter(({ path }) => path.startsWith('src/') && !PLAIN_DECIMALS.has(path))
  expect(window.filter(({ code }) => code.includes('.toFixed(')).map(({ path }) => path)).toEqual([])
})

test('every text is shown somewhere', () => {
  // The English texts in ELSEWHERE are left out here, so they may stand without a lookup.
  const own = catalogueEntries(readSources('src/locales/en', /./))
  const unused = unusedTexts(uses, writtenStrings(code), own)
  expect(unused.map(({ key }) => key)).toEqual([])
})

test.each(Object.entries({ en: async () => en, ...TRANSLATIONS }))(
  '%s has each text once, with its plurals',
  async (language, load) => {
    const entries = languageEntries(language)
    expect(entryProblems(entries)).toEqual([])

    // Flattens the loaded tree to full keys: { dock: { open: '…' } } gives 'dock.open'.
    const keysOf = (tree: TextTree, path = ''): string[] =>
      Object.entries(tree).flatMap(([name, text]) =>
        typeof text === 'string' ? [path + name] : keysOf(text, `${path}${name}.`),
      )
    // A module that nobody put into the catalogue would show here.
    expect(keysOf(await load()).sort()).toEqual(entries.map(({ key }) => key).sort())
  },
)

test.each(Object.keys(TRANSLATIONS) as TranslatedLanguage[])(
  '%s has the texts and placeholders of English',
  (language) => {
    expect(translationProblems(language, english, languageEntries(language))).toEqual([])
  },
)

test.each(Object.keys(TRANSLATIONS))('%s names the repair tools as the panel does', (language) => {
  const texts = new Map(languageEntries(language).map(({ key, text }) => [key, text]))
  const tools = english.filter(({ key }) => /^autofixPanel\.tools\.\w+\.label$/.test(key))
  // Pairs each message with every tool whose English label it quotes, then keeps the pairs where
  // the translated message lacks that tool's translated label.
  const lost = english
    .filter(({ key }) => /^(autofix|autofixPanel|preflight)\./.test(key))
    .flatMap(({ key, text }) =>
      tools.filter((tool) => text.includes(tool.text)).map((tool) => [key, tool.key]),
    )
    .filter(([key, tool]) => !texts.get(key)!.includes(texts.get(tool)!))
  expect(lost).toEqual([])
})

test('the check finds keys through the functions that they go through, and what they lack', () => {
  const catalogue = catalogueEntries([
    parseSource(
      'en/threads.ts',
      "export const threads = { list_one: 'a', list_other: '{{count, number}}', of: '{{a}}' }",
    ),
  ])
  const code = parseSource(
    'panel.ts',
    `
    export const threadText = (key: string, english: string, values?: object) => sharedT(\`threads.\${key}\`, values) ?? english
    const counted = (count: number) => threadText('list', 'threads', { count })
    threadText('off', 'Off')
    threadText(on ? 'of' : 'list', 'Of', { a })
    t('threads.' + kind)
    t(\`thread.\${kind}\`)
    const tools = [{ label: 'threads.tools.cut' }]
    `,
  )
  expect(useProblems(textUses([code], ['threads']), catalogue)).toEqual([
    'panel.ts:4  "threads.off" is not in the catalogue',
    'panel.ts:5  "threads.list" needs a value for {{count}}',
    'panel.ts:7  no text has a key like "thread.*"',
    'panel.ts:8  no text has a key like "threads.tools.cut*"',
  ])
})

test('the check finds texts that are joined with words, and halves of sentences', () => {
  const joined = parseSource(
    'panel.ts',
    `
    const text = (name: string) => t(\`app.dock.\${name}\`)
    text('now') + size
    const tip = \`\${text('open')}, \${size}\`
    const more = \`\${text('open')}\${t('app.dock.closed')}\`
    const fine = [text('open'), \`\${text('open')} \${text('closed')}\`, \`\${size} · \${text('open')}\`]
    `,
  )
  expect(gluedTexts([joined]).map((problem) => problem.split(' ')[0])).toEqual([
    'panel.ts:3',
    'panel.ts:4',
    'panel.ts:5',
  ])
  // The first three are fragments: one opens with a comma, one ends in a blank, one has a value
  // fixed to a word. The other three must pass.
  const texts = [', hidden', 'Open ', 'object{{v}}', '.pdf', '{{count}} objects (2)', 'Closed.\n{{why}}']
  const entries = texts.map((text) => ({ key: text, text, place: '' }))
  expect(fragments(entries).map(({ key }) => key)).toEqual(texts.slice(0, 3))
})

test('the check finds what a translation lacks', () => {
  const entriesOf = (language: string, texts: string) =>
    catalogueEntries([parseSource(`${language}/app/dock.ts`, `export const dock = {\n${texts}\n}`)])
  const reference = entriesOf(
    'en',
    `picked: '{{n, number}} object{{v}}',
    open: 'Open {{name}}…',
    close: 'Close',
    lost: 'Nothing is lost.',
    ask: 'Close “{{name}}”?',
    size: '{{w}} x {{h}} mm',`,
  )
  const translation = entriesOf(
    'fr',
    `picked: '{{n}} objets',
    open: 'Ouvrir {{name}}',
    closed: 'Fermé',
    lost: 'Nothing is lost.',
    ask: 'Fermer “{{name}}”?',
    size: '{{w}} × {{h}} mm',`,
  )
  // {{n}} and {{n, number}} count as different, hence two problems for one text, while {{v}} may
  // go because it only ends an English word. ' x ' equals ' × ', so size passes. A missing key is
  // placed in the English file, and surplus keys come last.
  expect(translationProblems('fr', reference, translation)).toEqual([
    'fr/app/dock.ts:2  "app.dock.picked" lacks {{n, number}}',
    'fr/app/dock.ts:2  "app.dock.picked" has {{n}}, which nothing fills',
    'fr/app/dock.ts:3  "app.dock.open" should have the signs of "Open {{name}}…"',
    'en/app/dock.ts:4  "app.dock.close" is not translated',
    'fr/app/dock.ts:5  "app.dock.lost" is English',
    'fr/app/dock.ts:6  "app.dock.ask" has quotation marks of another language',
    'fr/app/dock.ts:6  "app.dock.ask" lacks a blank before ":", ";", "?" or "!"',
    'fr/app/dock.ts:4  "app.dock.closed" is not in the English catalogue',
  ])
  // slice(1, 2) adds `open` a second time, so both places in the message are the same.
  expect(entryProblems([...reference, ...reference.slice(1, 2)])).toEqual([
    'en/app/dock.ts:3  "app.dock.open" is already at en/app/dock.ts:3',
  ])
})
