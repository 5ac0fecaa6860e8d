/*
 * Tells whether a straight travel stays unseen, looks for routes, and measures how much bare cloth
 * a way shows. Colours first become the grid's numbers, so those sewn with one thread share their
 * answers. Straight checks and measurements read the grid anew at each call, while both kinds of
 * route question go through one store of answers to a single search.
 */
import type { Point } from '../../geometry/point'
import type { CoverQuery } from '../cover-query'
import type { SewnGround } from './cover-grid'
import { BARE_ALLOWED_UNITS, ROWS_ALLOWED_UNITS, shownOf, wayIsHidden, withBareRims } from './hidden-way'
import type { RouteQuestion } from './route-ground'
import { RouteSearch } from './route-search'

/** Answers for the stitches or outlines that lie on a grid. */
export class GridCover implements CoverQuery {
  readonly #search: RouteSearch
  readonly #routes = new Map<string, readonly Point[] | null>()

  constructor(private readonly grid: SewnGround) {
    this.#search = new RouteSearch(grid)
  }

  /** How many cells were searched for routes so far. */
  get cellCount(): number {
    return this.#search.cellCount
  }

  /** After the order of the objects changed. */
  forget(): void {
    // The keys of kept routes say nothing of the order of the objects, so without clearing both,
    // old answers would come back for the new order.
    this.#search.forget()
    this.#routes.clear()
  }

  hidden(from: Point, to: Point, after: number, color: string, bareUnits = BARE_ALLOWED_UNITS): boolean {
    const colour = this.grid.colourNumber(color)
    return wayIsHidden(this.grid, from, [to], { after, colour, bareUnits, wallUnits: ROWS_ALLOWED_UNITS })
  }

  route(
    from: Point,
    to: Point,
    after: number,
    color: string,
    maxUnits: number,
    bareUnits = BARE_ALLOWED_UNITS,
  ): readonly Point[] | null {
    const colour = this.grid.colourNumber(color)
    return this.#routed({ from, to, after, colour, maxUnits, bareUnits, isThorough: false })
  }

  detour(
    from: Point,
    to: Point,
    after: number,
    color: string,
    maxUnits: number,
    bareUnits: number,
  ): readonly Point[] | null {
    const colour = this.grid.colourNumber(color)
    return this.#routed({ from, to, after, colour, maxUnits, bareUnits, isThorough: true })
  }

  bareLength(from: Point, corners: readonly Point[], after: number, color: string): number {
    const colour = this.grid.colourNumber(color)
    // Without limits the measuring never stops early, so the whole way counts. Only points between
    // corners are sampled: a straight leg of 10 units, all on bare cloth, gives 9.
    const anyLength = { bareUnits: Number.POSITIVE_INFINITY, wallUnits: Number.POSITIVE_INFINITY }
    return shownOf(withBareRims(this.grid), from, corners, { after, colour, ...anyLength }).bare
  }

  #routed(question: RouteQuestion): readonly Point[] | null {
    const { from, to, after, colour, maxUnits, bareUnits, isThorough } = question
    const key = [from.x, from.y, to.x, to.y, after, colour, maxUnits, bareUnits, isThorough].join()
    let route = this.#routes.get(key)
    // A null is a kept answer too, so a question that found no route isn't searched again.
    if (route === undefined) {
      route = this.#search.route(question)
      this.#routes.set(key, route)
    }
    return route
  }
}
