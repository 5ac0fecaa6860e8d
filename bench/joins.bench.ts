// How often the thread is cut in a word, and what is seen of it between the letters, in all faces that ship. Each face sews every
// fourth of 60 words, another quarter than the face before it; `node scripts/run.mjs bench/joins.bench.ts --all` sews them all,
// `--names` 20 first names, `--letters` letters with dots and accents, and `--face NAME --height MM` some of it.
import { parseArgs } from 'node:util'
import { builtInFaces } from '../sidecar/lettering/faces/built-in-faces'
import { lettering, RESOURCES, sewnWord, type WordFigures, wordFigures } from './joins/sewn-word'
import { LETTERS, NAMES, WORDS } from './joins/words'
import { report } from './measure'

const { values: options } = parseArgs({
  options: {
    all: { type: 'boolean', default: false },
    face: { type: 'string', multiple: true, default: [''] },
    height: { type: 'string', multiple: true, default: ['8', '12', '20', '40'] },
    names: { type: 'boolean', default: false },
    letters: { type: 'boolean', default: false },
    where: { type: 'boolean', default: false },
  },
})
const faces = Object.keys(builtInFaces(RESOURCES)).filter(
  (face) => !face.includes('QDL-Run') && options.face.some((name) => face.includes(name)),
)
const sewn = options.letters ? LETTERS : options.names ? NAMES : WORDS
const every = options.all || sewn !== WORDS ? 1 : 4

const mean = (words: readonly WordFigures[], figure: (word: WordFigures) => number) =>
  words.reduce((sum, word) => sum + figure(word), 0) / words.length

function written(words: readonly WordFigures[]): string {
  const of = (figure: (word: WordFigures) => number, digits = 1) => mean(words, figure).toFixed(digits)
  const longest = Math.max(...words.map(({ longest }) => longest))
  return [
    `${of(({ inside, between, atBlanks }) => inside + between + atBlanks, 2)} cuts`,
    `${of(({ inside }) => inside, 2)} in letters, ${of(({ between }) => between, 2)} between`,
    `${of(({ shown }) => shown)} mm shown, ${of(({ high }) => high)} of it high, at most ${longest.toFixed(1)}`,
    `${of(({ stitches }) => stitches, 0)} stitches`,
  ].join(' · ')
}

for (const height of options.height.map(Number)) {
  const all: WordFigures[] = []
  const places = new Map<string, number>()
  for (const [i, face] of faces.entries()) {
    const words: WordFigures[] = []
    for (const text of sewn.filter((_, k) => k % every === i % every)) {
      words.push(wordFigures(await sewnWord(lettering(text, face, height))))
    }
    for (const place of words.flatMap(({ where }) => where)) places.set(place, (places.get(place) ?? 0) + 1)
    all.push(...words)
    report(`${face.replace('quendle://', '')} at ${height} mm`, written(words))
  }
  report(`a word at ${height} mm`, written(all))
  if (!options.where) continue
  const most = [...places].toSorted((a, b) => b[1] - a[1]).slice(0, 40)
  report('cut most often', most.map(([place, times]) => `${place} ${times}`).join(', '))
}
