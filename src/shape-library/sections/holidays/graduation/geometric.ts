// School things of straight edges. Where a window is too sharp for a needle, its corner is cut off.
import { blunted, both, box, fused, k, layered, ngon, type Piece, star, strip } from '../../../drawing'

/** A piece of straight edges with its windows. */
const pane = (outline: Piece, ...windows: readonly Piece[]): Piece =>
  outline.straight().holed(windows.map((window) => k`${blunted([...window])}`.straight()))

/**
 * Tassel, board and crown are listed from front to back. The cord starts at 0, -47, the middle of
 * the board, which spans -66 to -28.
 */
export const geoCap = () => {
  const tassel = fused(
    strip(4, k`0 -47, 38 -45, 38 -22`).cornered(),
    ngon(6, 4.6).at(0, -47).cornered(),
    k`35 -26, 41 -26, 45 -4, 31 -4`.cornered(),
  )
  const board = k`0 -66, 52 -47, 0 -28, -52 -47`.cornered()
  const crown = k`-27 -34.4, 0 -24.6, 27 -34.4, 27 -12, 0 -2, -27 -12`
    .cornered()
    .holed(both(k`5 -20.4, 21.6 -26.4, 5 -9`.cornered()))
  return layered([tassel, board, crown], { gap: 2.8 })
}

/**
 * The three parts are drawn upright with gaps of 3.4 between them, then all turned and moved by
 * the same amounts, so the gaps survive.
 */
export const geoPencil = () =>
  [
    pane(box(-8, -50, 8, 26), box(-4.4, -44, -0.6, 20)),
    pane(k`-8 29.4, 8 29.4, 0 52`),
    pane(k`-5 -64, 5 -64, 8 -60, 8 -53.4, -8 -53.4, -8 -60`),
  ].map((piece) => piece.at(0, -56, 40))

/** Its pages rise outwards from the spine. */
export const geoBook = () => {
  // Lifts a point by 0.16 for each unit it lies beyond 1.4 from the spine: -50, -16 moves up to
  // about y -23.8, while -1.4, -16 stays put.
  const risen = (piece: Piece) => piece.moved(({ x, y }) => ({ x, y: y - 0.16 * (Math.abs(x) - 1.4) }))
  // Text lines fall towards the spine with a slope of 0.12, close to the page's top edge, which
  // falls 5 over 40. From -42 to -12 that is a drop of 3.6.
  const line = (y: number, from: number, to: number) => {
    const end = y + 0.12 * (to - from)
    return k`${from} ${y}, ${to} ${end}, ${to} ${end + 3.2}, ${from} ${y + 3.2}`
  }
  const page = k`-1.4 -54, -10 -62, -50 -67, ${risen(k`-50 -16, -1.4 -16`)}`
  const edges = risen(k`-1.4 -13.4, -52.5 -13.4, -52.5 -7.2, -55 -7.2, -55 -3.6, -1.4 -3.6`)
  const left = [
    pane(page, line(-56.5, -42, -12), line(-47, -42, -12), line(-37.5, -42, -12), line(-28, -42, -20)),
    pane(edges, risen(k`-4.4 -9.9, -49 -9.9, -49 -7.1, -4.4 -7.1`)),
  ]
  // The cover already spans both sides, so only the pages are mirrored.
  return [both(left), pane(k`-60 -10.4, 0 -1, 60 -10.4, 60 -6, 0 3.4, -60 -6`)]
}

export const geoPlane = () => [
  pane(k`58 -76, -58 -42, -16 -29`, k`16 -58.6, -36 -43.4, -16 -37.4`),
  pane(k`44 -59, -8 -23, 2 0`),
]

export const geoTrophy = () => {
  const cup = k`-27 -98, 27 -98, 23 -72, 10 -58, 5 -50, 5 -36, 16 -30, 16 -22, -16 -22, -16 -30, -5 -36,
    -5 -50, -10 -58, -23 -72`
  const handle = k`-29.6 -92, -42 -92, -42 -72, -22 -58, -19.4 -62, -36 -75, -36 -86, -29 -86`
  return [pane(cup, k`-19 -92, 19 -92, 0 -66`), both(pane(handle)), pane(k`-18 -19, 18 -19, 24 -4, -24 -4`)]
}

/**
 * Handle, bell and clapper never touch: gaps of 3 and 4 lie between them.
 */
export const geoBell = () => [
  pane(
    k`-6 -70, 6 -70, 14 -62, 18 -42, 28 -24, 28 -16, -28 -16, -28 -24, -18 -42, -14 -62`,
    ...both(k`2 -64, 10 -62, 21 -22, 2 -22`),
  ),
  pane(k`-6 -104, 6 -104, 7 -98, 3 -94, 4 -73, -4 -73, -3 -94, -7 -98`),
  pane(k`-6 -12, 6 -12, 0 -2`),
]

/**
 * The turn of 22.5 degrees gives the octagon a flat top at about y -52.2, which leaves nearly 4
 * below the ribbons.
 */
export const geoMedal = () => [
  ...both(pane(k`15 -104, 28 -104, 12 -56, 1.5 -56`)).toReversed(),
  pane(ngon(8, 24, 22.5).at(0, -30), star(5, 13, 5.6).at(0, -30)),
]
