// Reptiles, amphibians and a hermit crab.
import { both, crease, dot, fused, half, k, limb, type Piece, slot, stroke, taper } from '../../../drawing'

/** Seen from above. */
export const turtle = (): Piece => {
  // The middle plates are cut whole, across x = 0. About 4 units of shell stay between them as a
  // ridge: the first ends at y -14 and the second begins at -10.
  const plates = [
    k`-9 -34 c, 9 -34 c, 13 -21 c, 0 -14 c, -13 -21 c`,
    k`0 -10 c, 12 -17 c, 12 0 c, 0 7 c, -12 0 c, -12 -17 c`,
    k`0 11 c, 13 4 c, 8 18 c, -8 18 c, -13 4 c`,
  ]
  // Only the right-hand plates are written out; the left ones are their mirror images, so an edit
  // here changes both flanks.
  const sides = [
    k`14 -33 c, 26 -24 c, 28 -12 c, 17 -19 c`,
    k`16 -15 c, 29 -8 c, 28 5 c, 16 0 c`,
    k`16 4 c, 27 9 c, 18 19 c, 12 18 c`,
  ]
  // The half outline is completed by mirroring, but its cuts are not, which is why both eyes are
  // listed and the side plates are passed a second time mirrored.
  return half`0 -66, 6 -65, 10 -58, 9 -49, 7 -44, 16 -41, 26 -34, 34 -42, 44 -48, 50 -44, 48 -34, 40 -24,
    35 -18, 36 0, 34 8, 42 14, 46 24, 40 28, 30 22, 26 18, 14 26, 4 28, 0 38`.holed(
    dot(4.4, -57, 1.7),
    dot(-4.4, -57, 1.7),
    plates,
    sides,
    sides.map((plate) => plate.mirrored()),
  )
}

/** Seen from above, with round toes. */
export const gecko = (): Piece => {
  // Three toes fan out from one point. They are drawn from the origin so that each turns about its
  // root: at -70 degrees they point to -112, -70 and -28, and since y grows downwards a negative
  // angle points up.
  const foot = (x: number, y: number, degrees: number) =>
    [-42, 0, 42].map((turn) => stroke(4.4, k`0 0, 9 0`.at(x, y, degrees + turn)))
  const leg = (way: Piece, degrees: number) => {
    // The foot sits on the last node of the leg's path, so moving that end carries the toes along.
    // The path needs at least one node, or reading end.x would throw.
    const end = way.nodes[way.nodes.length - 1]
    return [stroke(6, way), foot(end.x, end.y, degrees)]
  }
  // The tail thins from 10 at the body to 4 at the tip. The legs are listed one by one because
  // left and right differ in pose; as const keeps each pair a tuple of path and angle, and flat()
  // turns every leg into four plain pieces for fused.
  return fused(
    half`0 -68, 7 -66, 12 -57, 11 -48, 7 -41, 10 -32, 12 -18, 10 -4, 6 6, 0 8`,
    stroke((share) => 10 - 6 * share, k`0 2, -2 18, 6 32, 18 38, 28 32, 28 22`),
    ...(
      [
        [k`6 -32, 24 -34, 30 -46`, -70],
        [k`-6 -32, -24 -30, -32 -40`, -115],
        [k`6 -4, 24 -6, 30 6`, 70],
        [k`-6 -4, -24 0, -30 12`, 115],
      ] as const
    ).map(([way, degrees]) => leg(way, degrees).flat()),
  ).holed(dot(6, -56, 2), dot(-6, -56, 2))
}

/**
 * The parts join by overlapping: the tongue starts at x 34 inside the head, and both prongs start
 * at 43, one unit before the tongue ends. The slots mark the coils.
 */
export const snake = (): Piece =>
  fused(
    half`0 -34, 20 -33, 32 -26, 33 -19, 40 -14, 42 -6, 34 1, 0 2`,
    stroke(11, k`0 -30, -14 -42, -16 -56, -4 -66, 8 -74, 10 -84, 12 -90`),
    k`4 -99, 14 -103, 26 -102, 36 -95, 38 -90, 32 -86, 18 -84, 6 -86`,
    stroke(2.8, k`34 -91, 44 -92`),
    stroke(2.8, k`43 -92, 50 -97`),
    stroke(2.8, k`43 -92, 50 -88`),
    limb(k`34 -6, 48 -4, 58 -10, 62 -20`, (share) => 9 - 5 * share),
  ).holed(
    dot(24, -95, 2),
    slot(k`-27 -18, -10 -14, 10 -14, 27 -18`, 2.8),
    slot(k`-12 -26, 0 -25, 14 -27`, 2.8),
  )

/** From the front: eyes on top of its head, a wide mouth, and toes with round tips. */
export const treeFrog = (): Piece => {
  // Each toe is a stem with a round tip, fused first and then leaned about its root at y -9, so
  // the tip stays attached at any lean.
  const toes = (x: number, leans: readonly number[]) =>
    leans.map((lean) => fused(stroke(5.4, k`0 0, 0 11`), dot(0, 12, 4.2)).at(x, -9, lean))
  return fused(
    half`0 -64, 9 -65, 12 -76, 22 -81, 32 -76, 35 -65, 42 -54, 42 -42, 34 -32, 38 -22, 50 -34, 62 -30, 66 -16, 56 -4, 38 -4, 30 -10, 14 -12, 0 -12`,
    both(stroke(taper(13, 10), k`18 -30, 21 -10`), toes(21, [34, 0, -34]), toes(56, [20, -20])),
  ).holed(both(dot(23, -67, 4.6)), crease(k`-28 -47, -14 -40, 0 -38, 14 -40, 28 -47`, 4.8))
}

export const tortoise = (): Piece =>
  k`32 -22, 40 -30, 46 -38, 54 -40, 61 -36, 62 -30, 56 -25, 48 -22, 42 -12, 36 -9, 36 0 c, 20 0 c, 19 -8,
    -16 -8, -17 0 c, -33 0 c, -34 -9, -42 -9, -51 -5 c, -46 -15, -40 -20, -36 -34, -24 -48, -4 -55, 14 -50,
    27 -38`.holed(
    dot(54, -33, 2),
    k`-7 -48 c, 8 -47 c, 12 -32 c, 0 -26 c, -12 -32 c`,
    k`-12 -45 c, -17 -32 c, -29 -30 c, -24 -40 c`,
    k`13 -44 c, 17 -32 c, 27 -28 c, 22 -38 c`,
    k`-30 -25 c, -16 -27 c, -4 -21 c, -4 -15 c, -33 -15 c`,
    k`28 -23 c, 16 -27 c, 3 -21 c, 3 -15 c, 28 -15 c`,
  )

/** Seen from above: a spiny beard, and spines along its flanks. */
export const beardedDragon = (): Piece => {
  // Each toe is turned before it is moved, so all three meet at the given point.
  const toes = (x: number, y: number, degrees: number) =>
    [-44, 0, 44].map((turn) => stroke(4.6, k`0 0, 12 0`).at(x, y, degrees + turn))
  // The tail bends to one side and therefore stays outside both(). Its five widths belong to its
  // five points, so adding a point calls for another width.
  return fused(
    half`0 -88, 8 -85, 14 -74, 20 -64 c, 30 -62 c, 22 -56 c, 28 -50 c, 16 -48 c, 20 -40 c, 30 -36 c, 23 -30 c, 33 -24 c, 25 -18 c,
      33 -11 c, 23 -6 c, 27 2 c, 14 6, 0 12`,
    both(stroke(7.6, k`12 -40, 34 -46, 42 -58`), toes(42, -59, -70)),
    both(stroke(7.6, k`10 -2, 32 4, 40 18`), toes(40, 19, 65)),
    limb(k`0 -2, 0 18, 6 38, 20 54, 42 58`, [28, 19, 13, 9, 5]),
  ).holed(both(dot(8.4, -70, 3.2, 3.8)), crease(k`0 -42, 0 6`, 4.4))
}

/** Seen from above: feathery gills round a smiling head. */
export const axolotl = (): Piece => {
  // A stem with two barbs, turned about the head's centre at 0 -44. It starts 14 out, which is
  // inside the head, so it fuses at each of the angles used.
  const gill = (degrees: number) =>
    [stroke(5, k`14 0, 36 0`), stroke(4, k`22 0, 28 -7`), stroke(4, k`22 0, 28 7`)].map((piece) =>
      piece.at(0, -44, degrees),
    )
  const right = [
    ...gill(-44),
    ...gill(-12),
    ...gill(20),
    stroke(6.4, k`6 -14, 20 -12, 28 -20`),
    stroke(6.4, k`6 12, 20 14, 28 24`),
  ]
  return fused(
    half`0 -66, 12 -64, 21 -56, 23 -46, 18 -36, 10 -28, 12 -14, 12 4, 9 18, 12 32, 10 48, 4 62, 0 68`,
    ...right,
    ...right.map((piece) => piece.mirrored()),
  ).holed(dot(11, -51, 3), dot(-11, -51, 3), slot(k`-7 -42, 0 -39, 7 -42`, 3))
}

/** A large claw before a borrowed shell. */
export const hermitCrab = (): Piece =>
  fused(
    k`-34 -10, -48 -24, -50 -44, -40 -60, -50 -70, -54 -82 c, -40 -84, -26 -78, -18 -70, 0 -68, 14 -56,
      20 -40, 20 -24, 10 -8, -12 -4`,
    k`8 -36, 24 -38, 34 -30, 42 -26, 46 -34, 56 -44, 68 -46, 76 -40 c, 70 -34, 62 -31 c, 72 -30, 78 -24 c,
      72 -14, 58 -10, 46 -14, 34 -14, 20 -8, 10 -12`,
    stroke(5, k`24 -14, 38 -6, 40 4`),
    stroke(5, k`14 -12, 24 -6, 24 4`),
    stroke(5, k`0 -8, 8 -4, 8 4`),
    stroke(4, k`22 -32, 22 -52`),
    stroke(4, k`30 -30, 34 -50`),
    dot(22, -54, 4.4),
    dot(35, -52, 4.4),
  ).holed(slot(k`-4 -16, -22 -14, -36 -28, -34 -48, -18 -56, -4 -46, -6 -32, -16 -30, -20 -38`, 3))
