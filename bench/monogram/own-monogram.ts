// Monograms by the application's own functions, in this process.
import { generateStitches } from '../../sidecar/sewing/generate-stitches'
import type { MonogramPlace } from '../../src/main/monogram/build-monogram'
import { sizedMonogram } from '../../src/main/monogram/sized-monogram'
import { objectStitches } from '../../src/main/stitches/engine-stitches'
import type { Shape } from '../../src/shared/document/shape'
import type { MonogramSettings } from '../../src/shared/monogram/settings'
import { sewnRecord } from '../../src/shared/stitches/sewn-record'
import { ownLetters } from './letters'

export const ownMonogram = (settings: MonogramSettings, place: MonogramPlace) =>
  sizedMonogram(settings, place, ownLetters, async (shapes) => shapes.map(stitchesOf))

function stitchesOf(shape: Shape) {
  try {
    return objectStitches(generateStitches({ shape: sewnRecord(shape, []) }))
  } catch {
    return null
  }
}
