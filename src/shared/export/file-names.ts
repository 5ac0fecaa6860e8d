import { safeFileStem } from '../document/file-stem'
import { fileFormatOf } from '../machine-files/formats'

/** A name without the characters that some system refuses, and without a way out of its folder. */
export const cleanFileName = (name: string): string => name.replace(/[\\/:*?"<>|]+/g, '_')

/** A typed name without the extension that its file gets anyway. */
export const withoutExtension = (typed: string): string =>
  /\.qndl\s*$/i.test(typed) || fileFormatOf(typed.trimEnd()) ? typed.slice(0, typed.lastIndexOf('.')) : typed

/** A name without an extension as that of files which every disk takes. */
export const safeBaseName = (name: string): string => safeFileStem(cleanFileName(name)) || 'design'

/** A typed name as that of the files of an export, without their extensions. */
export const cleanBaseName = (typed: string): string => safeBaseName(withoutExtension(typed))
