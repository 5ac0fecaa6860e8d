/*
 * Builds the baby section by spreading the lists of the neighbouring modules into one section
 * call, adding a bib and a bottle defined here and a badge based on the owl.
 */
import { badge, design, figure, rect, section, trapezoid } from '../../../drawing'
import { CARE } from './care'
import { bib, CLOTHES } from './clothes'
import { BATH_AND_BEDTIME, FACETS, FIRST_YEAR } from './first-year'
import { MARKS } from './marks'
import { NURSERY } from './nursery'
import { PULL_SNAIL, SOFT_ANIMALS } from './soft-animals'
import { TOYS } from './toys'

/**
 * The bottle's marks are cut after the body has moved, so their heights are final coordinates.
 */
const EMBLEMS = [
  design('babyBib', 'Bib', 'bib, baby, feeding', () => bib()),
  figure('babyBottle', 'Bottle', { soft: true }, () => [
    rect(0.34, 0.54)
      .chamfered(0.13)
      .at(0, 0.36)
      .holed([0.08, 0.32, 0.56].map((y) => rect(0.1, 0.04).at(-0.12, y))),
    trapezoid(0.19, 0.33, 0.14).at(0, -0.26),
    rect(0.2, 0.09).at(0, -0.44),
    trapezoid(0.075, 0.15, 0.16).at(0, -0.65),
  ]),
]

/**
 * The badge finds its owl by the id 'bbyOwl', which must match soft-animals.ts.
 */
export const shapes = section(
  ...EMBLEMS,
  ...CLOTHES,
  ...CARE,
  ...NURSERY,
  ...TOYS,
  ...MARKS,
  ...FIRST_YEAR,
  ...SOFT_ANIMALS,
  ...BATH_AND_BEDTIME,
  PULL_SNAIL,
  ...FACETS,
  badge('bbyOwlBadge', 'Owl soft toy badge', 'bbyOwl', { scale: 0.7 }),
)
