/*
 * Draws a face and a hand with three faint lines, writes the picture to a temporary folder and has
 * `colourAreas` label it from there. The labels are then read back along each line and compared
 * with one place on the bare hand. Places are given for a side of 300, whatever the size of the
 * picture.
 */
import { mkdtempSync, rmSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import path from 'node:path'
import { afterAll, expect, it } from 'vitest'
import { colourAreas } from '../colour-areas'
import { drawnFace } from '../test-face'

const folder = mkdtempSync(path.join(tmpdir(), 'faint-lines-'))
afterAll(() => rmSync(folder, { recursive: true }))

/** Between the fingers of a hand, in a drawing of 300 pixels: the lines run down a little. */
const LINES = [210, 224, 238]
const [FROM, TO] = [95, 128]
/**
 * The first line falls from 210 at its left end to 213.3 at its right.
 */
const heightAt = (line: number, x: number) => line + (x - FROM) / 10

it.each([
  { skin: '#ffd7c2', ears: '#f4c6ad', nose: '#e5af93', line: '#e5af93', side: 800, quality: 85 },
  { skin: '#c68d7b', ears: '#b87a66', nose: '#ab6a55', line: '#a9715f', side: 800, quality: 0 },
  { skin: '#c68d7b', ears: '#b87a66', nose: '#ab6a55', line: '#a9715f', side: 300, quality: 85 },
  { skin: '#ed6d30', ears: '#f59a6c', nose: '#7d4533', line: '#e65100', side: 800, quality: 85 },
])(
  'draws each line of a $skin hand whole, and all in one colour, at $side pixels and quality $quality',
  async ({ skin, ears, nose, line, side, quality }) => {
    const canvas = drawnFace(side, (draw) => {
      draw('#7d4533', 150, 60, 62, 50)
      draw(ears, 150, 85, 66, 14)
      draw(skin, 150, 85, 55)
      draw(nose, 150, 95, 7, 11)
      for (const x of [130, 170]) draw('#000000', x, 80, 5)
      draw(skin, 120, 225, 75, 38)
    })
    const context = canvas.getContext('2d')
    context.strokeStyle = line
    for (const y of LINES) {
      context.beginPath()
      context.moveTo(FROM, heightAt(y, FROM))
      context.lineTo(TO, heightAt(y, TO))
      context.stroke()
    }
    const file = path.join(folder, `${skin.slice(1)}-${side}-${quality}`)
    // A quality of 0 stands for PNG, without loss.
    writeFileSync(file, quality ? await canvas.encode('jpeg', quality) : await canvas.encode('png'))

    const { raster, labels } = await colourAreas(file)
    const labelAt = (x: number, y: number) =>
      labels[Math.floor((y * raster.width) / 300) * raster.width + Math.floor((x * raster.width) / 300)]
    // The ends are left out: 27 places from 98 to 124 on each line, 81 in all.
    const seen = LINES.flatMap((y) =>
      Array.from({ length: TO - FROM - 6 }, (_, i) => labelAt(FROM + 3 + i, heightAt(y, FROM + 3 + i))),
    )
    expect(new Set(seen)).toEqual(new Set([seen[0]]))
    // Lines that had all vanished into the hand would have one colour, too.
    expect(seen[0]).not.toBe(labelAt(60, 225))
  },
)
