import { mainT } from '../localisation'

/** The system's own words for what happens to files in everyday use are no help to the user. */
const PROBLEMS: Readonly<Record<string, string>> = {
  ENOENT: 'missing',
  ENOTDIR: 'missing',
  EACCES: 'denied',
  EPERM: 'denied',
  EROFS: 'denied',
  ENOSPC: 'full',
  EDQUOT: 'full',
  EISDIR: 'folder',
  EBUSY: 'busy',
  ENAMETOOLONG: 'longName',
  EIO: 'disk',
}

/** Why a file could not be read or written, for the user. The log keeps the error itself. */
export function fileErrorText(error: unknown): string {
  if (!(error instanceof Error)) return String(error)
  const { code = '', message } = error as NodeJS.ErrnoException
  return Object.hasOwn(PROBLEMS, code) ? mainT(`files.problems.${PROBLEMS[code]}`) : message
}
