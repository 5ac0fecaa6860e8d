/*
 * Gathers the graduation and school drawings of four sibling modules into one exported section.
 * Each drawing module supplies functions that return pieces, and a design entry ties one such
 * function to an id, a title and a string of search words. The functions are passed on uncalled,
 * so listing a design does not itself run its drawing here. The line-art and badge entries at the
 * end have no drawing function; they point back to a design by its id.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as caps from './caps'
import * as geometric from './geometric'
import * as graduates from './graduates'
import * as school from './school'

/**
 * An id is the link between entries: gradCapTassel is named by both a line-art entry and the
 * shield badge, so renaming it means changing three places. Line art gets nothing but that id,
 * unlike the Eid lantern's variant, which supplies its own drawing. Badges add a scale and may
 * choose a frame; the one with the apple leaves the frame out and takes the default. To add a
 * drawing, export its function from one of the four modules and list it here, since exports such
 * as mortarboard and DIPLOMA, which serve as parts, do not appear by themselves.
 */
export const shapes = section(
  design(
    'gradCapTassel',
    'Mortarboard with its tassel',
    'mortarboard, graduation cap, tassel, graduation, academic',
    caps.capTassel,
  ),
  design(
    'gradCapsTossed',
    'Mortarboards tossed in the air',
    'mortarboards, caps tossed, graduation, celebration, class of',
    caps.capsTossed,
  ),
  design(
    'gradDiploma',
    'Diploma scroll with a ribbon',
    'diploma, scroll, ribbon, certificate, graduation',
    caps.diplomaScroll,
  ),
  design(
    'gradCapDiploma',
    'Mortarboard and diploma',
    'mortarboard, diploma, scroll, graduation, degree',
    caps.capDiploma,
  ),
  design(
    'gradBooksCap',
    'Books with a mortarboard on top',
    'books, stack, mortarboard, study, graduation',
    caps.booksCap,
  ),
  design(
    'gradAppleBooks',
    'Apple on a stack of books',
    'apple, books, teacher, school, study',
    caps.appleBooks,
  ),
  design(
    'gradPencils',
    'Three pencils fanned out',
    'pencils, sharpened, school, writing, stationery',
    school.pencilsFanned,
  ),
  design(
    'gradLaurelCap',
    'Laurel wreath with a mortarboard',
    'laurel, wreath, mortarboard, achievement, graduation',
    caps.laurelCap,
  ),
  design(
    'gradFlask',
    'Conical flask bubbling',
    'flask, science, chemistry, laboratory, school',
    school.flask,
  ),
  design(
    'gradBusStopArm',
    'School bus with its stop arm out',
    'school bus, bus, stop sign, school, transport',
    school.busStopArm,
  ),
  design(
    'gradOwlCap',
    'Owl in a mortarboard on a branch',
    'owl, mortarboard, wise owl, graduation, school',
    graduates.owlCap,
  ),
  design(
    'gradGraduate',
    'Graduate in a gown, in profile',
    'graduate, gown, mortarboard, diploma, graduation',
    graduates.graduateProfile,
  ),
  design(
    'gradDeskGlobe',
    'Desk globe on its stand',
    'globe, desk globe, geography, world, school',
    school.deskGlobe,
  ),
  design(
    'gradRulerSetSquare',
    'Ruler and set square',
    'ruler, set square, geometry, maths, school',
    school.rulerSetSquare,
  ),
  design('gradCalculator', 'Calculator', 'calculator, maths, keys, school, exam', school.calculator),
  design(
    'gradEaselBoard',
    'Chalkboard on an easel',
    'chalkboard, easel, blackboard, classroom, school',
    school.easelBoard,
  ),
  design(
    'gradAbacus',
    'Abacus in a footed wooden frame',
    'abacus, counting, beads, maths, school',
    school.abacus,
  ),
  design(
    'gradGeoCap',
    'Mortarboard (geometric)',
    'mortarboard, graduation cap, faceted, geometric, logo',
    geometric.geoCap,
  ),
  design(
    'gradGeoPencil',
    'Pencil (geometric)',
    'pencil, faceted, geometric, school, logo',
    geometric.geoPencil,
  ),
  design(
    'gradGeoBook',
    'Open book (geometric)',
    'open book, book, faceted, geometric, school',
    geometric.geoBook,
  ),
  design(
    'gradGeoPlane',
    'Paper aeroplane (geometric)',
    'paper aeroplane, paper plane, faceted, geometric, school',
    geometric.geoPlane,
  ),
  design(
    'gradGeoTrophy',
    'Trophy cup (geometric)',
    'trophy, cup, award, faceted, geometric',
    geometric.geoTrophy,
  ),
  design(
    'gradGeoBell',
    'Hand bell (geometric)',
    'hand bell, school bell, bell, faceted, geometric',
    geometric.geoBell,
  ),
  design(
    'gradGeoMedal',
    'Medal on a ribbon (geometric)',
    'medal, ribbon, award, faceted, geometric',
    geometric.geoMedal,
  ),
  lineArt('gradCapTasselLine', 'Mortarboard with its tassel (line art)', 'gradCapTassel'),
  lineArt('gradCalculatorLine', 'Calculator (line art)', 'gradCalculator'),
  lineArt('gradRulerSetSquareLine', 'Ruler and set square (line art)', 'gradRulerSetSquare'),
  badge('gradCapBadge', 'Mortarboard shield badge', 'gradCapTassel', { frame: 'shield', scale: 0.62 }),
  badge('gradAppleBooksBadge', 'Apple on books badge', 'gradAppleBooks', { scale: 0.64 }),
  badge('gradDiplomaBadge', 'Diploma scroll badge', 'gradDiploma', { frame: 'hexagon', scale: 0.62 }),
)
