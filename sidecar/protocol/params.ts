import { EngineError } from './engine-error'

// Readers for the top-level parameters of a request. An absent parameter and null mean the default (a number that
// wasn't finite arrives as null); a parameter without a default has to be there.

type Params = Readonly<Record<string, unknown>>

export const numberParam = (params: Params, name: string, fallback?: number): number =>
  read(params, name, fallback, 'parameterNotNumber', (value) => typeof value === 'number')

/** A length, a height or a width. */
export const sizeParam = (params: Params, name: string, fallback?: number): number =>
  read(
    params,
    name,
    fallback,
    'parameterNotPositive',
    (value) => typeof value === 'number' && value > 0 && value < Infinity,
  )

export const textParam = (params: Params, name: string, fallback?: string): string =>
  read(params, name, fallback, 'parameterNotText', (value) => typeof value === 'string')

export const listParam = <T = unknown>(params: Params, name: string, fallback?: T[]): T[] =>
  read(params, name, fallback, 'parameterNotList', Array.isArray)

export const recordParam = <T extends object>(params: Params, name: string, fallback?: T): T =>
  read(
    params,
    name,
    fallback,
    'parameterNotRecord',
    (value) => typeof value === 'object' && !Array.isArray(value),
  )

function read<T>(
  params: Params,
  name: string,
  fallback: T | undefined,
  mismatch: `parameterNot${'Number' | 'Positive' | 'Text' | 'List' | 'Record'}`,
  fits: (value: unknown) => boolean,
): T {
  const value = params[name] ?? fallback
  if (value === undefined) throw new EngineError('parameterMissing', { name })
  if (!fits(value)) throw new EngineError(mismatch, { name })
  return value as T
}
