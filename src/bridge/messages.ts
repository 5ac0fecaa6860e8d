/** What goes over the channel. Names of grouped operations are joined with a full stop ("updates.check"). */
export type PageMessage =
  | { kind: 'request'; id: number; name: string; values: unknown[] }
  | { kind: 'notice'; name: string; values: unknown[] }
  | { kind: 'listening'; name: string; on: boolean }

export type MainMessage =
  | { kind: 'answer'; id: number; value?: unknown }
  | { kind: 'failure'; id: number; message: string }
  | { kind: 'push'; name: string; values: unknown[] }

/** Goes before a message: more of the long list in it. */
export interface MainPiece {
  kind: 'piece'
  items: unknown[]
}

/** The fields that lead to a list in its message. */
export type ListPlace = readonly string[]
