/*
 * Draws a face in profile, runs the colour step on the file and looks up what colour single places
 * ended up with. Both cases share one temporary folder, which goes when the tests end.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterAll, expect, it } from 'vitest'
import { hexToLab, labDistance } from '../../../../src/shared/threads/colour'
import { colourAreas } from '../colour-areas'
import { drawnFace } from '../test-face'

const folder = mkdtempSync(path.join(tmpdir(), 'irises-'))
afterAll(() => rmSync(folder, { recursive: true }))

const IRIS = '#7d4533'
const MOUTH = '#990838'

it.each([
  { picture: 'a small clean picture', side: 300, type: 'png' as const },
  { picture: 'a small compressed picture', side: 500, type: 'jpeg' as const },
])(
  'gives the one eye of a face in profile its iris in $picture, and leaves the mouth alone',
  async ({ side, type }) => {
    const canvas = drawnFace(side, (draw) => {
      draw('#8d65c5', 150, 220, 60)
      draw('#573739', 150, 110, 50)
      // The white reaches from 120 to 131, so it lies on one side of the pupil alone, as in a
      // profile.
      draw('#ffffff', 125.5, 100, 5.5, 4)
      draw(IRIS, 120, 100, 3.7)
      draw('#000000', 120, 100, 2)
      draw(MOUTH, 128, 128, 7, 2.5)
    })
    const file = path.join(folder, `profile.${type}`)
    writeFileSync(file, type === 'png' ? await canvas.encode('png') : await canvas.encode('jpeg', 85))

    const { raster, labels, colours } = await colourAreas(file)
    const drawn = [IRIS, MOUTH, '#ffffff', '#573739', '#000000']
    // Takes places in the drawing's 300 units and scales them to the raster. The palette's colour
    // need not equal the drawn one exactly, so the nearest drawn colour is the answer.
    const seen = (x: number, y: number) => {
      const scale = raster.width / 300
      const label = labels[Math.round(y * scale) * raster.width + Math.round(x * scale)]
      const distance = (hex: string) => labDistance(hexToLab(colours[label].hex), hexToLab(hex))
      return drawn.toSorted((a, b) => distance(a) - distance(b))[0]
    }
    // From the middle at 120, the places 117 and 122.8 are 3 and 2.8 away: beyond the pupil's 2,
    // within the iris's 3.7.
    expect([117, 120, 122.8, 127.5].map((x) => seen(x, 100))).toEqual([IRIS, '#000000', IRIS, '#ffffff'])
    expect(seen(128, 128)).toBe(MOUTH)
  },
)
