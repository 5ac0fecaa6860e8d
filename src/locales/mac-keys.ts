import { mapTexts, type TextTree } from '../shared/localisation'

/** A catalogue with the keys of a Mac: "Zoom in (⌘=)" for "Zoom in (Ctrl+=)". */
export const withMacKeys = (texts: TextTree): TextTree =>
  mapTexts(texts, (text) =>
    text
      .replaceAll('CmdOrCtrl+', '⌘')
      .replace(/\b(Ctrl|Strg)\+/g, '⌘')
      .replace(/\b(Ctrl|Strg)\b/g, 'Cmd'),
  )
