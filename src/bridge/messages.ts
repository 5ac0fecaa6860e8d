/** What goes over the channel. Names of grouped operations are joined with a full stop ("updates.check"). */
export type PageMessage =
  | { kind: 'request'; id: number; name: string; values: unknown[] }
  | { kind: 'notice'; name: string; values: unknown[] }
  | { kind: 'listening'; name: string; on: boolean }

export type MainMessage =
  | { kind: 'answer'; id: number; value?: unknown }
  | { kind: 'failure'; id: number; message: string }
  | { kind: 'push'; name: string; values: unknown[] }
