import { EngineError, errorCode } from './engine-error'

// Readers for the top-level parameters of a request. An absent parameter and null mean the default (a number that
// wasn't finite arrives as null); a parameter without a default has to be there.

type Params = Readonly<Record<string, unknown>>

export const numberParam = (params: Params, name: string, fallback?: number): number =>
  read(params, name, fallback, 'a number', (value) => typeof value === 'number')

export const textParam = (params: Params, name: string, fallback?: string): string =>
  read(params, name, fallback, 'a text', (value) => typeof value === 'string')

export const listParam = <T = unknown>(params: Params, name: string, fallback?: T[]): T[] =>
  read(params, name, fallback, 'a list', Array.isArray)

export const recordParam = <T extends object>(params: Params, name: string, fallback?: T): T =>
  read(params, name, fallback, 'a record', (value) => typeof value === 'object' && !Array.isArray(value))

function read<T>(
  params: Params,
  name: string,
  fallback: T | undefined,
  kind: string,
  fits: (value: unknown) => boolean,
): T {
  const value = params[name] ?? fallback
  if (value === undefined)
    throw new EngineError(`The parameter "${name}" is missing.`, errorCode.badParameters)
  if (!fits(value)) throw new EngineError(`The parameter "${name}" must be ${kind}.`, errorCode.badParameters)
  return value as T
}
