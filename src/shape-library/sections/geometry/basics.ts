import { UNITS_PER_MM } from '../../../shared/geometry/units'
import { k, ngon, section, solo, squircle } from '../../drawing'
import { OUTLINES, roundedBox } from '../../outlines'

const outline = (name: keyof typeof OUTLINES) => () => k`${OUTLINES[name]}`
const curve = (name: keyof typeof OUTLINES) => () => k`${OUTLINES[name]}`.curved()

export const shapes = section(
  solo('circle', 'Circle (always round)', { regular: true }, curve('circle')),
  solo('oval', 'Oval / Ellipse', curve('circle')),
  solo('square', 'Square (always equal-sided)', { regular: true }, outline('square')),
  solo(
    'roundedRect',
    'Rounded Rectangle',
    {
      wide: true,
      build: (box, cornerRadiusMm) =>
        roundedBox(box, (cornerRadiusMm * UNITS_PER_MM) / Math.min(box.halfWidth, box.halfHeight)),
    },
    curve('roundedRect'),
  ),
  solo('rectangle', 'Rectangle', { wide: true }, outline('square')),
  solo('capsule', 'Capsule / Stadium', { wide: true }, curve('capsule')),
  solo('squircle', 'Squircle (app icon)', () => squircle(4).curved()),
  solo('triangle', 'Triangle', outline('triangle')),
  solo('rightTriangle', 'Right Triangle', () => k`-1 -1, 1 1, -1 1`),
  solo('diamond', 'Diamond', outline('diamond')),
  solo('kite', 'Kite', () => k`0 -1, 0.72 -0.2, 0 1, -0.72 -0.2`),
  solo('trapezoid', 'Trapezoid', () => k`-0.55 -1, 0.55 -1, 1 1, -1 1`),
  solo('parallelogram', 'Parallelogram', () => k`-0.5 -1, 1 -1, 0.5 1, -1 1`),
  solo('pentagon', 'Pentagon', () => ngon(5, 1)),
  solo('hexagon', 'Hexagon', () => ngon(6, 1, 0)),
  solo('hexagonPointy', 'Hexagon (pointy top)', () => ngon(6, 1)),
  solo('heptagon', 'Heptagon', () => ngon(7, 1)),
  solo('octagon', 'Octagon', () => ngon(8, 1, 22.5)),
  solo('decagon', 'Decagon', () => ngon(10, 1)),
  solo('semicircle', 'Semicircle / Dome', curve('semicircle')),
  solo('quarterRound', 'Quarter Round / Fan', curve('quarterRound')),
  solo('pieSlice', 'Pie Slice / Fan', curve('pieSlice')),
  solo('arcChord', 'Arc & String (dome segment)', { wide: true }, curve('domeSegment')),
  solo('arcOpen', 'Arc (open line)', { wide: true, open: true }, curve('openArc')),
  solo('egg', 'Egg', curve('egg')),
  solo('arch', 'Archway', curve('arch')),
)
