// What rows are to show: the photo in the colours and the light that it needs in thread, and what counts more or less where.
import { partCells } from './faces/face-areas'
import { likelyFace } from './faces/face-colours'
import { rimCells } from './faces/glasses'
import type { KnownFace } from './faces/known-faces'
import { apartGrounds } from './grounds/apart-grounds'
import { calmGrounds, calmOrPlain } from './grounds/calm-grounds'
import { fineOutline } from './grounds/fine-outline'
import { evenGrounds, plainPlaces } from './grounds/plain-places'
import type { PhotoRows } from './light/photo-rows'
import { clearEyes } from './people/clear-eyes'
import { clearFeatures } from './people/clear-features'
import { clearGlasses } from './people/clear-glasses'
import { clearLips } from './people/clear-lips'
import { warmedPeople } from './people/cool-light'
import { gingerBeards } from './people/ginger-beards'
import { goldenHair } from './people/golden-hair'
import { liftedShades } from './people/lifted-shades'
import { likelyPeople, likelySkin } from './people/likely-people'
import { type Portrait, portraitOf } from './people/portrait'
import { seemingFaces } from './people/seen-skin'
import { shadedNecks } from './people/shaded-necks'
import { shadedNoses } from './people/shaded-noses'
import { dullHair } from './people/shining-hair'
import { softShades } from './people/soft-shades'
import { whiteTeeth } from './people/white-teeth'
import type { ChosenThread } from './threads/chosen-threads'
import { hairPrices } from './threads/hair-prices'
import type { KeptCells } from './threads/kept-runs'
import type { SeenCells } from './threads/row-threads'
import { skinPrices } from './threads/skin-prices'

/** How much stronger features are in a portrait's rows than in the photo, as a share of what its threads are chosen for. */
const GENTLE = 0.55

export interface PhotoToSew extends SeenCells, KeptCells {
  readonly photo: PhotoRows
}

export function photoToSew(
  seen: PhotoRows,
  faces: readonly KnownFace[],
  threads: readonly ChosenThread[],
  isLikely: boolean,
): PhotoToSew {
  const found = portraitOf(seen, faces)
  if (found) return portraitToSew(seen, found, threads)
  const focus = likelyFace(seen)
  const photo = clearFeatures(seen, focus, [])
  return isLikely ? likelyToSew(seen, photo, focus) : { photo, focus, people: null }
}

/** Where people are likely and no face was made out. */
function likelyToSew(seen: PhotoRows, clear: PhotoRows, focus: Float32Array): PhotoToSew {
  const people = { ...likelyPeople(seen), plain: plainPlaces(seen) }
  const skin = likelySkin(clear)
  const lit = liftedShades(clear, { faces: skin, person: skin })
  return { photo: evenGrounds(lit, people.plain, people.person), focus, people }
}

function portraitToSew(seen: PhotoRows, found: Portrait, threads: readonly ChosenThread[]): PhotoToSew {
  const calmed = fineOutline(seen, found, apartGrounds(seen, calmGrounds(seen, found), threads))
  const { portrait, calm } = calmed
  const faces = portrait.found
  const photo = dullHair(warmedPeople(calmed.photo, portrait), portrait)
  const features = partCells(photo, faces, 'eyes', 'brows', 'nostrils', 'lips')
  const onSkin = skinPrices(photo, portrait, threads)
  const clear = clearFeatures(
    gingerBeards(goldenHair(photo, portrait), faces),
    features.map((share) => GENTLE * share),
    faces,
  )
  const lit = asThreadShows(clearGlasses(clear, rimCells(photo, faces)), portrait, onSkin.skin)
  const plain = plainPlaces(photo)
  const noses = partCells(photo, faces, 'nose')
  // Teeth are few stitches, also where eyes are hidden behind dark glasses.
  const mouths = partCells(photo, seemingFaces(faces), 'lips')
  return {
    photo: evenGrounds(lit, plain, portrait.person, calm),
    focus: portrait.faces,
    people: { ...portrait, plain: calmOrPlain(calmed, plain) },
    onSkin,
    inHair: hairPrices(photo, calmed, onSkin.skin, threads),
    // A nose may have no other shade.
    plainSkin: onSkin.skin.map((share, cell) => share * (1 - noses[cell])),
    features: features.map((share, cell) => {
      // What is no skin in a nose is a nostril, also a little beside the place where it was found.
      const nostril = noses[cell] * (1 - onSkin.skin[cell])
      return Math.max(share, nostril, mouths[cell])
    }),
  }
}

/** People with the light and shade that they need in thread. */
function asThreadShows(photo: PhotoRows, portrait: Portrait, skin: Float32Array): PhotoRows {
  const faces = portrait.found
  const clear = clearEyes(clearLips(whiteTeeth(photo, faces), faces), faces)
  const soft = softShades(clear, skin, faces)
  const lifted = liftedShades(shadedNoses(soft, skin, faces), portrait)
  return shadedNecks(lifted, skin, faces)
}
