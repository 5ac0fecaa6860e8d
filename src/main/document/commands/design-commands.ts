// The design's name, notes, pictures and settings.
import { DEFAULT_GUIDE_OPACITY, type GuideImage } from '../../../shared/document/guide-image'
import { defaultConnectorSettings } from '../../../shared/document/settings/connector-settings'
import { defaultOverlapSettings } from '../../../shared/document/settings/overlap-settings'
import type { CommandHandlers } from './handler'

/**
 * The base for a picture that has no place yet: a payload with only an opacity of 0.3 still gives
 * a complete place, at 0, 0 and visible.
 */
const NEW_GUIDE: GuideImage = {
  x: 0,
  y: 0,
  width: 0,
  height: 0,
  opacity: DEFAULT_GUIDE_OPACITY,
  visible: true,
}

export const designCommands: CommandHandlers<
  | 'SetDocumentName'
  | 'AddPlaceholderItem'
  | 'RemovePlaceholderItem'
  | 'SetSourceImage'
  | 'SetGuideImage'
  | 'SetDesignNotes'
  | 'SetConnectorSettings'
  | 'SetOverlapSettings'
> = {
  SetDocumentName: (doc, { name }) => ({ ...doc, name }),

  AddPlaceholderItem: (doc, item) => ({ ...doc, items: [...doc.items, item] }),

  // Removes each item with that id; an unknown id leaves the list with the same items.
  RemovePlaceholderItem: (doc, { id }) => ({ ...doc, items: doc.items.filter((item) => item.id !== id) }),

  /** Without a picture there is nothing to place. */
  SetSourceImage: (doc, { imageData }) => ({
    ...doc,
    sourceImage: imageData,
    guideImage: imageData === null ? undefined : doc.guideImage,
  }),

  // Null takes the place away but leaves sourceImage alone. Anything else changes just the fields
  // it names.
  SetGuideImage: (doc, { guideImage }) => ({
    ...doc,
    guideImage: guideImage ? { ...(doc.guideImage ?? NEW_GUIDE), ...guideImage } : undefined,
  }),

  SetDesignNotes(doc, { notes: given }) {
    // Later spreads win: blanks first, then the stored notes, then what was given, so a payload
    // may hold one field only.
    const notes = { text: '', inPdf: false, ...doc.notes, ...given }
    // Notes go once both fields are empty: clearing the text while inPdf is true keeps them, and
    // turning inPdf off afterwards removes them.
    return { ...doc, notes: notes.text || notes.inPdf ? notes : undefined }
  },

  // The first change stores a full set, defaults included; later ones build on the stored set.
  SetConnectorSettings: (doc, { settings }) => ({
    ...doc,
    connectorSettings: { ...(doc.connectorSettings ?? defaultConnectorSettings()), ...settings },
  }),

  SetOverlapSettings: (doc, { settings }) => ({
    ...doc,
    overlapSettings: { ...(doc.overlapSettings ?? defaultOverlapSettings()), ...settings },
  }),
}
