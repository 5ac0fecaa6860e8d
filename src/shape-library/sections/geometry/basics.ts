import { UNITS_PER_MM } from '../../../shared/document/point'
import { type LibraryShapeDef, solo } from '../../model'
import { OUTLINES, polygon, roundedBox } from '../../outlines'

export const BASIC_SHAPES: readonly LibraryShapeDef[] = [
  solo('circle', 'Circle (always round)', OUTLINES.circle, true, { regular: true }),
  solo('oval', 'Oval / Ellipse', OUTLINES.circle, true, { wide: true }),
  solo('square', 'Square (always equal-sided)', OUTLINES.square, false, { regular: true }),
  solo('roundedRect', 'Rounded Rectangle', OUTLINES.roundedRect, true, {
    wide: true,
    build: (box, cornerRadiusMm) =>
      roundedBox(box, (cornerRadiusMm * UNITS_PER_MM) / Math.min(box.halfWidth, box.halfHeight)),
  }),
  solo('rectangle', 'Rectangle', OUTLINES.square, false, { wide: true }),
  solo('capsule', 'Capsule / Stadium', OUTLINES.capsule, true, { wide: true }),
  solo('squircle', 'Squircle (app icon)', OUTLINES.squircle, true),
  solo('triangle', 'Triangle', OUTLINES.triangle, false),
  solo('rightTriangle', 'Right Triangle', OUTLINES.rightTriangle, false),
  solo('diamond', 'Diamond', OUTLINES.diamond, false),
  solo('kite', 'Kite', OUTLINES.kite, false),
  solo('trapezoid', 'Trapezoid', OUTLINES.trapezoid, false),
  solo('parallelogram', 'Parallelogram', OUTLINES.parallelogram, false),
  solo('pentagon', 'Pentagon', polygon(5), false),
  solo('hexagon', 'Hexagon', polygon(6, 0), false),
  solo('hexagonPointy', 'Hexagon (pointy top)', polygon(6), false),
  solo('heptagon', 'Heptagon', polygon(7), false),
  solo('octagon', 'Octagon', polygon(8, 22.5), false),
  solo('decagon', 'Decagon', polygon(10), false),
  solo('semicircle', 'Semicircle / Dome', OUTLINES.semicircle, true),
  solo('quarterRound', 'Quarter Round / Fan', OUTLINES.quarterRound, true),
  solo('pieSlice', 'Pie Slice / Fan', OUTLINES.pieSlice, true),
  solo('arcChord', 'Arc & String (dome segment)', OUTLINES.domeSegment, true, { wide: true }),
  solo('arcOpen', 'Arc (open line)', OUTLINES.openArc, true, { wide: true, open: true }),
  solo('egg', 'Egg', OUTLINES.egg, true),
  solo('arch', 'Archway', OUTLINES.arch, true),
]
