import { safeFileStem, suggestedFileStem } from '../../shared/document/file-stem'
import type { DesignTab } from '../tabs/design-tab'

/** A name without the characters that some system refuses, and without a way out of its folder. */
export const cleanFileName = (name: string): string => name.replace(/[\\/:*?"<>|]+/g, '_')

/** A typed name as that of the files of an export, without their extensions. */
export const cleanBaseName = (typed: string): string => safeFileStem(cleanFileName(typed)) || 'design'

/** What the files of a design are called unless the user says otherwise. */
export const defaultExportBaseName = ({ bus, filePath, recoveredFrom, saveStem }: DesignTab): string =>
  suggestedFileStem(bus.documentName(), filePath ?? recoveredFrom, saveStem)
