// What the application calls the things that it makes. A name is made in the language of that moment and stays as it is.
import { sectionTexts } from '../localisation'

export const names = {
  untitled: 'Untitled',
  untitledNumber: 'Untitled {{number}}',
  untitledFrom: 'Untitled (from {{file}})',
  copyOf: 'Copy of {{name}}',
  mergedDesign: 'Merged design',
  recovered: '{{name}} (recovered)',
  importedChart: 'Imported chart',
  // maker: of sewing machines
  machinePalette: '{{maker}} machine palette',

  // Objects from a machine file, numbered in the order in which they sew
  fillStitches: 'fill stitches {{number}} ({{count, number}} st)',
  satinStitches: 'satin stitches {{number}} ({{count, number}} st)',
  runningStitches: 'running stitches {{number}} ({{count, number}} st)',
  rebuilt: '{{kind}} {{number}} ({{confidence}})',
  fill: 'fill',
  satin: 'satin',
  running: 'running',
  low: 'low',
  medium: 'medium',
  high: 'high',

  // Where the machine waits, by what the user does there
  layFabric: 'Stop: lay the fabric',
  layCutFabric: 'Stop: lay the fabric, cut to its outline',
  cutFabric: 'Stop: cut the fabric back',
  layFoam: 'Stop: lay the foam',
  wait: 'Stop',

  // The outlines of an appliqué
  placementLine: 'Placement line',
  cutLine: 'Cut-line',
  tackDown: 'Tack-down',

  // Objects without a name of their own
  object: 'Object',
  border: 'Border',
  inRow: '{{kind}} (row {{row}})',
  quoted: '"{{name}}"',
  // a word of the design inside a sentence
  quotedWord: '“{{word}}”',
  letterOf: 'the "{{letter}}" of "{{word}}"',
  someLetterOf: 'a letter of "{{word}}"',
  shadowOf: 'Shadow of “{{word}}”',
  text: '(text)',

  // The parts of a monogram
  monogramFrame: 'Monogram frame',
  monogramApplique: 'Monogram appliqué',
  monogramInnerRing: 'Monogram inner ring',
  monogramBar: 'Monogram bar',
  monogramBanner: 'Monogram banner',
  monogramPlate: 'Monogram plate',
  monogramDiamond: 'Monogram diamond',
  boldLetter: 'Letter {{char}}',
  appliqueLetter: 'Appliqué {{char}}',
  laurelStem: 'Laurel stem',
  laurelLeaf: 'Laurel leaf',
}

export const nameText = sectionTexts('names', names)
