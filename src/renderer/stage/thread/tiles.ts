// Pictures of the stitches at one zoom, cut into squares. Only squares that are in view are painted, and of a square
// that was painted before, only what has changed since.
import type { Box } from '../../../shared/geometry/box'
import type { Point } from '../../../shared/geometry/point'
import type { Vector } from '../../../shared/geometry/vector'
import type { StitchLook } from './sewn-object'

export const TILE = 192

export interface PixelRect {
  readonly x: number
  readonly y: number
  readonly width: number
  readonly height: number
}

/** Pictures that come from the painting threads are kept as they are: copying them would hold up the window. */
export type Picture = ImageBitmap | OffscreenCanvas

export interface Tile {
  /** Its place in the plane of all squares at this zoom, in pixels from the origin of the document. */
  x: number
  y: number
  /** Null while nothing has been painted. */
  picture: Picture | null
  /** What is still to be painted, in whole pixels; null when all is. */
  dirty: PixelRect | null
  isPainting: boolean
}

const WHOLE: PixelRect = { x: 0, y: 0, width: TILE, height: TILE }

export const isFinished = ({ dirty, isPainting }: Tile): boolean => !dirty && !isPainting

export class TilePlane {
  private readonly tiles = new Map<string, Tile>()

  /** `scale` is how many pixels a document unit has. A corner of the squares lies at the origin, in whole pixels. */
  constructor(
    readonly scale: number,
    readonly look: StitchLook,
    private origin: Point = { x: 0, y: 0 },
  ) {}

  /** The squares that meet a part of the plane, those nearest to its middle, or to another place, first. */
  within({ x, y, width, height }: PixelRect, near: Point = { x: x + width / 2, y: y + height / 2 }): Tile[] {
    const found: Tile[] = []
    const left = x - this.origin.x
    const top = y - this.origin.y
    for (let row = Math.floor(top / TILE); row * TILE < top + height; row++) {
      for (let column = Math.floor(left / TILE); column * TILE < left + width; column++) {
        found.push(this.tileAt(column, row))
      }
    }
    const away = (tile: Tile) => Math.hypot(tile.x + TILE / 2 - near.x, tile.y + TILE / 2 - near.y)
    return found.sort((a, b) => away(a) - away(b))
  }

  private tileAt(column: number, row: number): Tile {
    const key = `${column} ${row}`
    let tile = this.tiles.get(key)
    if (!tile) {
      const x = this.origin.x + column * TILE
      const y = this.origin.y + row * TILE
      tile = { x, y, picture: null, dirty: WHOLE, isPainting: false }
      this.tiles.set(key, tile)
    }
    return tile
  }

  /** The pictures go along with stitches that were moved, to the nearest pixel. The way is in document units. */
  move(way: Vector): void {
    const x = Math.round(way.x * this.scale)
    const y = Math.round(way.y * this.scale)
    this.origin = { x: this.origin.x + x, y: this.origin.y + y }
    for (const tile of this.tiles.values()) {
      tile.x += x
      tile.y += y
    }
  }

  /** Has a part of the document painted again. */
  soil({ minX, minY, maxX, maxY }: Box): void {
    const left = Math.floor(minX * this.scale)
    const top = Math.floor(minY * this.scale)
    const right = Math.ceil(maxX * this.scale)
    const bottom = Math.ceil(maxY * this.scale)
    for (const tile of this.tiles.values()) {
      const x = Math.max(0, left - tile.x)
      const y = Math.max(0, top - tile.y)
      const width = Math.min(TILE, right - tile.x) - x
      const height = Math.min(TILE, bottom - tile.y) - y
      if (width > 0 && height > 0) tile.dirty = joined(tile.dirty, { x, y, width, height })
    }
  }

  /** Gives up the squares outside a part of the plane. */
  keepWithin({ x, y, width, height }: PixelRect): void {
    for (const [key, tile] of this.tiles) {
      const isNear = tile.x + TILE > x && tile.x < x + width && tile.y + TILE > y && tile.y < y + height
      if (!isNear) this.tiles.delete(key)
    }
  }
}

/** Puts a picture where a part of a square was painted; null where nothing is sewn. */
export function paintTile(tile: Tile, part: PixelRect, picture: Picture | null): void {
  const { x, y, width, height } = part
  if (width === TILE && height === TILE) {
    tile.picture = picture
    return
  }
  if (!picture && !tile.picture) return
  const context = canvasOf(tile).getContext('2d')
  context?.clearRect(x, y, width, height)
  if (picture) context?.drawImage(picture, x, y)
}

/** What a square shows, as something that can be painted on. */
function canvasOf(tile: Tile): OffscreenCanvas {
  if (tile.picture instanceof OffscreenCanvas) return tile.picture
  const canvas = new OffscreenCanvas(TILE, TILE)
  canvas.addEventListener('contextrestored', () => {
    tile.dirty = WHOLE
  })
  if (tile.picture) canvas.getContext('2d')?.drawImage(tile.picture, 0, 0)
  tile.picture = canvas
  return canvas
}

function joined(a: PixelRect | null, b: PixelRect): PixelRect {
  if (!a) return b
  const x = Math.min(a.x, b.x)
  const y = Math.min(a.y, b.y)
  return {
    x,
    y,
    width: Math.max(a.x + a.width, b.x + b.width) - x,
    height: Math.max(a.y + a.height, b.y + b.height) - y,
  }
}
