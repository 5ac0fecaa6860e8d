import { EngineError } from './engine-error'

// Readers for the top-level parameters of a request: whatever their types promise, they come from another program. An absent
// parameter and null mean the default (a number that wasn't finite arrives as null); a parameter without a default has to be
// there.

/** The parameters that hold such a value. */
type Named<Params, Value> = {
  [Name in keyof Params]-?: NonNullable<Params[Name]> extends Value ? Name : never
}[keyof Params] &
  string

export const numberParam = <Params extends object>(
  params: Params,
  name: Named<Params, number>,
  fallback?: number,
): number => read(params, name, fallback, 'parameterNotNumber', (value) => typeof value === 'number')

/** A length, a height or a width. */
export const sizeParam = <Params extends object>(
  params: Params,
  name: Named<Params, number>,
  fallback?: number,
): number =>
  read(
    params,
    name,
    fallback,
    'parameterNotPositive',
    (value) => typeof value === 'number' && value > 0 && value < Infinity,
  )

export const textParam = <Params extends object, Name extends Named<Params, string>>(
  params: Params,
  name: Name,
  fallback?: NonNullable<Params[Name]>,
): NonNullable<Params[Name]> =>
  read(params, name, fallback, 'parameterNotText', (value) => typeof value === 'string')

export const listParam = <Params extends object, Name extends Named<Params, readonly unknown[]>>(
  params: Params,
  name: Name,
  fallback?: NonNullable<Params[Name]>,
): NonNullable<Params[Name]> => read(params, name, fallback, 'parameterNotList', Array.isArray)

export const recordParam = <Params extends object, Name extends Named<Params, object>>(
  params: Params,
  name: Name,
  fallback?: Partial<NonNullable<Params[Name]>>,
): NonNullable<Params[Name]> =>
  read(
    params,
    name,
    fallback as NonNullable<Params[Name]> | undefined,
    'parameterNotRecord',
    (value) => typeof value === 'object' && !Array.isArray(value),
  )

function read<T>(
  params: object,
  name: string,
  fallback: T | undefined,
  mismatch: `parameterNot${'Number' | 'Positive' | 'Text' | 'List' | 'Record'}`,
  fits: (value: unknown) => boolean,
): T {
  const value = (params as Readonly<Record<string, unknown>>)[name] ?? fallback
  if (value === undefined) throw new EngineError('parameterMissing', { name })
  if (!fits(value)) throw new EngineError(mismatch, { name })
  return value as T
}
