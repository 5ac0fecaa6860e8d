import type { Point } from '../../geometry/point'
import type { CoverQuery } from '../cover-query'
import type { SewnGround } from './cover-grid'
import { ROWS_ALLOWED_UNITS, wayIsHidden } from './hidden-way'
import { RouteSearch } from './route-search'

/** Answers for the stitches or outlines that lie on a grid. */
export class GridCover implements CoverQuery {
  readonly #search: RouteSearch
  readonly #routes = new Map<string, readonly Point[] | null>()

  constructor(
    private readonly grid: SewnGround,
    private readonly allowedBareUnits: number,
  ) {
    this.#search = new RouteSearch(grid, allowedBareUnits)
  }

  /** How many cells were searched for routes so far. */
  get cellCount(): number {
    return this.#search.cellCount
  }

  /** After the order of the objects changed. */
  forget(): void {
    this.#search.forget()
    this.#routes.clear()
  }

  hidden(from: Point, to: Point, after: number, color: string, bareUnits = this.allowedBareUnits): boolean {
    const colour = this.grid.colourNumber(color)
    return wayIsHidden(this.grid, from, [to], { after, colour, bareUnits, wallUnits: ROWS_ALLOWED_UNITS })
  }

  route(
    from: Point,
    to: Point,
    after: number,
    color: string,
    maxUnits: number,
    bareUnits = this.allowedBareUnits,
  ): readonly Point[] | null {
    const colour = this.grid.colourNumber(color)
    const key = [from.x, from.y, to.x, to.y, after, colour, maxUnits, bareUnits].join()
    let route = this.#routes.get(key)
    if (route === undefined) {
      route = this.#search.route({ from, to, after, colour, maxUnits, bareUnits })
      this.#routes.set(key, route)
    }
    return route
  }
}
