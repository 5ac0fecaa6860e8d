// The user's own frames, and what is taken away from the catalogue's.
import { frameSizeMm, type HoopSize } from '../../shared/document/hoop-size'
import { FRAME_CATALOGUE } from '../../shared/frames/catalogue'
import { type CatalogueFrame, frameKind, OWN_BRAND, sameFrame } from '../../shared/frames/frame'

export const OWN_FRAME_NAME_MAX_CHARS = 60

/** What a sew-out has shown of a frame with several positions: how far each lies from where it should. */
export interface FrameCalibration {
  readonly corrections: readonly { readonly dx: number; readonly dy: number }[]
  readonly at: string
}

export interface FrameLibrary {
  readonly custom: readonly CatalogueFrame[]
  /** Ids of catalogue frames. */
  readonly hidden: readonly string[]
  /** By the frame's id. */
  readonly calibrations: Readonly<Record<string, FrameCalibration>>
}

export const EMPTY_FRAME_LIBRARY: FrameLibrary = { custom: [], hidden: [], calibrations: {} }

/** The frame that a hoop is, by its field: the user's own ones go first. */
export const knownFrame = ({ custom }: FrameLibrary, hoop: HoopSize): CatalogueFrame | undefined =>
  [...custom, ...FRAME_CATALOGUE].find((frame) => sameFrame(frame, hoop))

const KIND_NAMES = { rectangle: 'Frame', square: 'Square', round: 'Round', oval: 'Oval', cap: 'Frame' }

/** Keeps a frame, once; a frame without a name is called by its outline and size. */
export function addOwnFrame(library: FrameLibrary, hoop: HoopSize, id: string): FrameLibrary {
  const { width, height, shape = 'rect' } = hoop
  const name = hoop.name?.trim() || `${KIND_NAMES[frameKind(hoop)]} ${frameSizeMm(hoop)}`
  if (library.custom.some((frame) => frame.name === name && sameFrame(frame, hoop))) return library
  return { ...library, custom: [...library.custom, { id, name, brand: OWN_BRAND, width, height, shape }] }
}

/** What was measured of it goes, too. */
export function deleteOwnFrame(library: FrameLibrary, id: string): FrameLibrary {
  const { [id]: _gone, ...calibrations } = library.calibrations
  return { ...library, custom: library.custom.filter((frame) => frame.id !== id), calibrations }
}

export const hideFrame = (library: FrameLibrary, id: string): FrameLibrary =>
  library.hidden.includes(id) ? library : { ...library, hidden: [...library.hidden, id] }

export const restoreFrame = (library: FrameLibrary, id: string): FrameLibrary => ({
  ...library,
  hidden: library.hidden.filter((one) => one !== id),
})
