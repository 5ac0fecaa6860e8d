// Pictures to judge by eye, in build/sheets.
import { mkdirSync, writeFileSync } from 'node:fs'
import path from 'node:path'
import { type Canvas, createCanvas, type SKRSContext2D } from '@napi-rs/canvas'

export const CLOTH = '#ece7dc'

interface Grid {
  /** Of each cell, in pixels. */
  readonly width: number
  readonly height: number
  readonly columns: number
  /** So many cells fill a picture; the others get another one. */
  readonly most?: number
}

/** Draws each cell in a place of its own, row by row. */
export async function writeSheet<Cell>(
  name: string,
  cells: readonly Cell[],
  { most = cells.length, ...grid }: Grid,
  draw: (context: SKRSContext2D, cell: Cell) => unknown,
): Promise<void> {
  for (let first = 0; first < cells.length; first += most) {
    const number = cells.length > most ? `-${first / most + 1}` : ''
    await writePage(name + number, cells.slice(first, first + most), grid, draw)
  }
}

async function writePage<Cell>(
  name: string,
  cells: readonly Cell[],
  { width, height, columns }: Grid,
  draw: (context: SKRSContext2D, cell: Cell) => unknown,
): Promise<void> {
  const across = Math.min(columns, cells.length)
  const canvas = clothOf(across * width, Math.ceil(cells.length / across) * height)
  const context = canvas.getContext('2d')
  for (const [i, cell] of cells.entries()) {
    context.save()
    context.translate((i % across) * width, Math.floor(i / across) * height)
    await draw(context, cell)
    context.restore()
  }
  writePicture(name, canvas)
}

export function clothOf(width: number, height: number, colour = CLOTH): Canvas {
  const canvas = createCanvas(Math.ceil(width), Math.ceil(height))
  const context = canvas.getContext('2d')
  context.fillStyle = colour
  context.fillRect(0, 0, canvas.width, canvas.height)
  return canvas
}

export function writePicture(name: string, canvas: Canvas): void {
  const file = `build/sheets/${name}.png`
  mkdirSync(path.dirname(file), { recursive: true })
  writeFileSync(file, canvas.toBuffer('image/png'))
  console.log(file)
}
