// How an operation of the bridge is declared. The table of operations is the only place that knows their types;
// the page's `appBridge` and the main process's handlers are both derived from it.

// biome-ignore lint/suspicious/noExplicitAny: any signature may be declared
type Signature = (...values: any[]) => unknown

declare const signature: unique symbol

/** The page asks and gets an answer, or a rejection with the message of what failed. */
export interface Request<F extends Signature = Signature> {
  readonly kind: 'request'
  readonly [signature]?: F
}

/** The page tells; nothing comes back. */
export interface Notice<F extends Signature = Signature> {
  readonly kind: 'notice'
  readonly [signature]?: F
}

/** The main process tells every subscriber of the page. */
export interface Push<F extends Signature = Signature> {
  readonly kind: 'push'
  readonly [signature]?: F
}

export type Operation = Request | Notice | Push

/** Operations by name; a record inside it is a group, such as `appBridge.updates`. */
export interface OperationTable {
  readonly [name: string]: Operation | OperationTable
}

export const request = <F extends Signature>(): Request<F> => ({ kind: 'request' })
export const notice = <F extends Signature>(): Notice<F> => ({ kind: 'notice' })
export const push = <F extends Signature>(): Push<F> => ({ kind: 'push' })

/** What the page calls. Subscribing to a push answers the function that ends the subscription. */
export type PageSide<T> = {
  readonly [K in keyof T]: T[K] extends Request<infer F>
    ? (...values: Parameters<F>) => Promise<Awaited<ReturnType<F>>>
    : T[K] extends Notice<infer F>
      ? (...values: Parameters<F>) => void
      : T[K] extends Push<infer F>
        ? (listener: (...values: Parameters<F>) => void) => () => void
        : PageSide<T[K]>
}

/** What the main process answers: a function for every request and notice. */
export type Handlers<T> = {
  readonly [K in keyof T as T[K] extends Push ? never : K]: T[K] extends Request<infer F>
    ? (...values: Parameters<F>) => ReturnType<F> | Promise<Awaited<ReturnType<F>>>
    : T[K] extends Notice<infer F>
      ? (...values: Parameters<F>) => void
      : Handlers<T[K]>
}

type PushName<T> = {
  [K in keyof T & string]: T[K] extends Push ? K : T[K] extends Operation ? never : `${K}.${PushName<T[K]>}`
}[keyof T & string]

type PushValues<T, Name> = Name extends keyof T
  ? T[Name] extends Push<infer F>
    ? Parameters<F>
    : never
  : Name extends `${infer Group extends keyof T & string}.${infer Rest}`
    ? PushValues<T[Group], Rest>
    : never

/** The names of the pushes of a table, such as "onState" or "updates.onState", with the values each carries. */
export type Pushes<T> = { readonly [Name in PushName<T>]: PushValues<T, Name> }

export const isOperation = (entry: Operation | OperationTable): entry is Operation =>
  typeof entry.kind === 'string'
