/*
 * Collects the photography and cinema drawings of the sibling modules into one exported section.
 * Each design joins an id, a title and search words to a function that is passed on uncalled. The
 * line art and badge entries that close the list carry an id of their own and point back to a
 * design by its id, so they reuse a picture already listed here. The five designs drawn by the
 * geometric module are marked both in their id and in their title.
 */
import { badge, design, lineArt, section } from '../../../drawing'
import * as cameras from './cameras'
import * as film from './film'
import * as geometric from './geometric'
import * as set from './set'

/**
 * Four designs are referred to again by id at the end of the list: the cinema seats, the film
 * canister, the open clapperboard and the mirrorless camera. The clapperboard is used twice, for a
 * line art and for a badge, so changing the id phoClapperOpen touches three entries. Its drawing
 * function has a further user, since the geometric clapperboard takes its sticks from the same
 * pieces. The badges differ in their options: the mirrorless one gives just a scale, while the
 * clapperboard also asks for a square frame.
 */
export const shapes = section(
  design(
    'phoBellowsCamera',
    'Vintage bellows camera on a tripod',
    'bellows camera, vintage camera, large format, tripod, photography',
    cameras.bellowsCamera,
  ),
  design(
    'phoTwinLens',
    'Twin-lens reflex camera',
    'twin lens reflex, tlr, vintage camera, medium format, photography',
    cameras.twinLens,
  ),
  design(
    'phoMirrorless',
    'Mirrorless camera, front view',
    'mirrorless camera, camera, digital camera, lens, photography',
    cameras.mirrorless,
  ),
  design(
    'phoInstantCamera',
    'Instant camera with its print',
    'instant camera, instant photo, print, snapshot, photography',
    cameras.instantCamera,
  ),
  design(
    'phoFilmReelStrip',
    'Film reel with its film unspooling',
    'film reel, movie, cinema, film strip, sprockets',
    film.unspoolingReel,
  ),
  design(
    'phoClapperOpen',
    'Clapperboard with its sticks open',
    'clapperboard, clapper, film set, movie, director',
    set.clapper,
  ),
  design(
    'phoFilmCanister',
    '35 mm film canister with its leader',
    'film canister, 35mm film, film roll, analogue, photography',
    film.filmCanister,
  ),
  design(
    'phoProjector',
    'Cine projector with its beam',
    'projector, cine projector, film reels, movie night, cinema',
    film.projector,
  ),
  design(
    'phoMovieCamera',
    'Movie camera on a tripod',
    'movie camera, film camera, tripod, filmmaking, cinema',
    cameras.movieCamera,
  ),
  design(
    'phoBoxCamera',
    'Vintage box camera with a carry handle',
    'box camera, vintage camera, carry handle, retro, photography',
    cameras.boxCamera,
  ),
  design(
    'phoDirectorsChair',
    "Director's chair",
    "director's chair, film set, director, hollywood, movie",
    set.directorsChair,
  ),
  design(
    'phoCinemaSeats',
    'Row of cinema seats',
    'cinema seats, movie theater, auditorium, seats, cinema',
    set.cinemaSeats,
  ),
  design(
    'phoGeoAperture',
    'Lens aperture blades (geometric)',
    'aperture, iris, lens, shutter, geometric',
    geometric.apertureBlades,
  ),
  design(
    'phoGeoInstantPrint',
    'Instant photo print (geometric)',
    'instant photo, photo print, snapshot, picture, geometric',
    geometric.instantPrint,
  ),
  design(
    'phoGeoCamera',
    'Compact camera (geometric)',
    'camera, compact camera, photography, logo, geometric',
    geometric.facetedCamera,
  ),
  design(
    'phoGeoClapper',
    'Clapperboard, open (geometric)',
    'clapperboard, film set, movie, director, geometric',
    geometric.facetedClapper,
  ),
  design(
    'phoGeoFilmReel',
    'Film reel (geometric)',
    'film reel, movie, cinema, reel, geometric',
    geometric.facetedReel,
  ),
  lineArt('phoCinemaSeatsLine', 'Row of cinema seats (line art)', 'phoCinemaSeats'),
  lineArt('phoFilmCanisterLine', '35 mm film canister (line art)', 'phoFilmCanister'),
  lineArt('phoClapperLine', 'Clapperboard with its sticks open (line art)', 'phoClapperOpen'),
  badge('phoMirrorlessBadge', 'Mirrorless camera badge', 'phoMirrorless', { scale: 0.7 }),
  badge('phoClapperBadge', 'Clapperboard square badge', 'phoClapperOpen', { frame: 'square', scale: 0.68 }),
)
