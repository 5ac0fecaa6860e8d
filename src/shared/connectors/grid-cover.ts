/*
 * Answers travel questions from one cover grid that can be laid again and again. A straight travel
 * is tested directly on the grid, while detours go through a search that works on the same grid
 * and are remembered by question. Both the search and the remembered routes hold only for the
 * objects laid at the moment, so new objects have to come in through `layAnew`.
 */
import type { Point } from '../geometry/point'
import type { CoverGrid, CoverOwner } from './cover-grid'
import type { CoverQuery } from './cover-query'
import type { CoverStamp } from './cover-stamp'
import { ROWS_ALLOWED_UNITS, wayIsHidden } from './hidden-way'
import { RouteSearch } from './route-search'

/** Answers for the stitches or outlines that were laid on a cover grid. */
export class GridCover implements CoverQuery {
  readonly #search: RouteSearch
  readonly #routes = new Map<string, readonly Point[] | null>()

  constructor(
    private readonly grid: CoverGrid,
    private readonly allowedBareUnits: number,
  ) {
    this.#search = new RouteSearch(grid, allowedBareUnits)
  }

  /** Takes other objects, or the same ones in another order. */
  layAnew(objects: Iterable<{ readonly stamp: CoverStamp; readonly owner: CoverOwner }>): void {
    this.grid.clear()
    for (const { stamp, owner } of objects) this.grid.lay(stamp, owner)
    // The key of a route doesn't say what is laid, so an old route would otherwise be given for
    // the new order.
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
    // Null is a remembered answer as well, no way; only undefined means that the search hasn't run
    // yet.
    if (route === undefined) {
      route = this.#search.route({ from, to, after, colour, maxUnits, bareUnits })
      this.#routes.set(key, route)
    }
    return route
  }
}
