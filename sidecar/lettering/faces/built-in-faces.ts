import type { Face } from '../letter'

/** The faces that ship with the application, by the path that names them in a design. */
export const builtInFaces: Readonly<Record<string, () => Face>> = {}
