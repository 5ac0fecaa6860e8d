/**
 * A record in which nothing can be changed in place. Designs are made of such records, so that the states of an undo
 * history share whatever they have in common; a change makes new records of what it touches.
 */
export type Immutable<T> = T extends object ? { readonly [K in keyof T]: Immutable<T[K]> } : T
