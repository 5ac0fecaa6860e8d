// Reading and writing.
import {
  band,
  both,
  disc,
  each,
  figure,
  grid,
  k,
  type Piece,
  rect,
  strip,
  together,
  trapezoid,
} from '../../../drawing'

/**
 * Where holes are cut decides how they are placed. A cover moved first and pierced afterwards, as
 * in the closed book and the stack, needs its holes in final positions: the closed book's label
 * sits at x = 0.14 because the cover does. The notebook's rings run from -0.86 to -0.5 and so
 * straddle the cover's edge at -0.6. The fountain pen is drawn nib up, and the turn of -148
 * degrees points it down to the left. The feather helper at the end can be used here because
 * function declarations are hoisted.
 */
export const BOOKS = [
  figure('hobBookOpen', 'Open book', () => [
    both(
      k`0.04 -0.32, 0.3 -0.46, 0.9 -0.42, 0.9 0.4, 0.3 0.36, 0.04 0.5`.holed(
        each([-0.16, 0.06], (y) => rect(0.24, 0.04).at(0.5, y)),
      ),
    ),
    k`-0.95 0.5, -0.3 0.46, 0 0.6, 0.3 0.46, 0.95 0.5, 0.95 0.6, 0.3 0.58, 0 0.74, -0.3 0.58, -0.95 0.6`,
  ]),
  figure('hobBookClosed', 'Book', () => [
    rect(0.54, 0.86)
      .chamfered(0.08, 1, 2)
      .at(0.14, 0)
      .holed(rect(0.3, 0.16).at(0.14, -0.4), rect(0.38, 0.04).at(0.14, 0.64)),
    rect(0.12, 0.86).at(-0.6, 0),
  ]),
  figure('hobBookStack', 'Stack of books', () => [
    rect(0.86, 0.16).at(-0.04, 0.74).holed(rect(0.05, 0.08).at(-0.62, 0.74)),
    rect(0.76, 0.15).at(0.08, 0.36).holed(rect(0.05, 0.07).at(0.56, 0.36)),
    rect(0.8, 0.15).at(-0.06, -0.01).holed(rect(0.05, 0.07).at(-0.58, -0.01)),
    rect(0.62, 0.14).at(0.04, -0.37).holed(rect(0.05, 0.07).at(0.4, -0.37)),
    rect(0.54, 0.12).at(-0.02, -0.74, -7),
  ]),
  figure('hobBookmark', 'Bookmark', () =>
    k`-0.34 -0.9, 0.34 -0.9, 0.34 0.9, 0 0.56, -0.34 0.9`
      .chamfered(0.1, 0, 1)
      .holed(disc(0.1, 8).at(0, -0.66)),
  ),
  figure('hobQuill', 'Quill', { soft: true }, () => feather(0.34, 0.5)),
  figure('hobFountainPen', 'Fountain pen', () =>
    together(
      [
        k`0 -0.95, 0.17 -0.6, 0.12 -0.42, -0.12 -0.42, -0.17 -0.6`.holed(disc(0.05, 8).at(0, -0.58)),
        rect(0.12, 0.12).at(0, -0.34),
        rect(0.17, 0.56).chamfered(0.05).at(0, 0.32),
        strip(0.07, k`0.15 0.06, 0.27 0.06, 0.27 0.5`),
      ],
      0,
      0,
      -148,
    ),
  ),
  figure('hobInkQuill', 'Quill & inkwell', () => [
    rect(0.46, 0.32).chamfered(0.12).at(-0.3, 0.6),
    trapezoid(0.22, 0.4, 0.1).at(-0.3, 0.22),
    rect(0.26, 0.05).at(-0.3, 0.1),
    together(feather(0, 0), 0.02, -0.22, 8, 0.8),
  ]),
  figure('hobTypewriter', 'Typewriter', () => [
    k`-0.7 0.06, 0.7 0.06, 0.95 0.82, -0.95 0.82`.holed(
      together(grid([6, 2], [0.22, 0.24], disc(0.07, 8)), 0, 0.34),
      rect(0.4, 0.045).at(0, 0.68),
    ),
    rect(0.62, 0.16).chamfered(0.05).at(0, -0.06),
    rect(0.86, 0.09).chamfered(0.04).at(0, -0.26),
    rect(0.42, 0.3)
      .at(0, -0.6)
      .holed(each([-0.7, -0.52], (y) => rect(0.26, 0.035).at(0, y))),
  ]),
  figure('hobNotebook', 'Notebook', () => [
    rect(0.7, 0.9).chamfered(0.1, 1, 2).at(0.1, 0).holed(rect(0.34, 0.2).at(0.2, -0.38)),
    each([-0.6, -0.3, 0, 0.3, 0.6], (y) => strip(0.09, k`-0.86 ${y}, -0.5 ${y}`)),
  ]),
  figure('hobGlassesRead', 'Reading glasses', { soft: true }, () => [
    both(band(0.1, rect(0.38, 0.3).chamfered(0.14).at(0.52, 0.06))),
    strip(0.1, k`-0.2 0, 0 -0.1, 0.2 0`),
    both(strip(0.09, k`0.84 -0.04, 0.97 -0.34, 0.86 -0.5`)),
  ]),
]

/** A feather whose shaft is cut to a nib. */
function feather(x: number, y: number): Piece[] {
  // The origin is where vane and bare shaft meet, and the vane reaches 0.04 below it to overlap
  // the shaft.
  const vane = k`0 0.04, -0.24 -0.16, -0.3 -0.42, -0.22 -0.76, 0.02 -1.16, 0.12 -0.8, 0.16 -0.42, 0.12 -0.14`
  // Both parts are turned 36 degrees about that joint and then moved, so x and y place the joint
  // and not the nib. With 0.34 and 0.5 the nib ends near (0.05, 0.9). The inkwell passes zeros and
  // turns the feather 8 degrees more at 0.8 of its size, which brings the nib to the rim of the
  // bottle.
  return [vane.holed(strip(0.05, k`-0.03 -0.08, -0.03 -0.82`)), strip(0.08, k`0 0, 0 0.5`)].map((piece) =>
    piece.at(x, y, 36),
  )
}
