// What the user chose for conversions, kept from one start to the next.
import type { ConvertOptions } from '../../bridge/convert'
import { storedChoice } from '../preferences/stored-choice'
import { CONVERT_FORMATS } from './convert-formats'

export interface ConvertPreferences extends ConvertOptions {
  /** Never none when they are loaded. */
  formats: readonly string[]
  /** Folders are searched with the folders in them. */
  recursive: boolean
}

const USUAL_FORMATS = ['dst']

export function parseConvertPreferences(stored: string | null): ConvertPreferences {
  let fields: Partial<Record<keyof ConvertPreferences, unknown>> = {}
  try {
    fields = JSON.parse(stored ?? '') ?? {}
  } catch {
    // Nothing that can be read: the user begins anew.
  }
  const { formats, preserveStructure, folderPerFormat, overwrite, recursive } = fields
  const known = Array.isArray(formats) ? CONVERT_FORMATS.filter(({ id }) => formats.includes(id)) : []
  return {
    formats: known.length ? known.map(({ id }) => id) : USUAL_FORMATS,
    preserveStructure: preserveStructure === true,
    folderPerFormat: folderPerFormat === true,
    overwrite: overwrite === true,
    recursive: recursive !== false,
  }
}

export const convertPreferences = storedChoice('quendle.convert', parseConvertPreferences, JSON.stringify)

export function changeConvertPreferences(change: Partial<ConvertPreferences>): void {
  convertPreferences.set({ ...convertPreferences.get(), ...change })
}

/** Adds a format or takes it out; they stay in the order in which they are offered. */
export function toggleConvertFormat(id: string): void {
  const { formats } = convertPreferences.get()
  const isChosen = (one: string) => formats.includes(one) !== (one === id)
  changeConvertPreferences({
    formats: CONVERT_FORMATS.map((format) => format.id).filter(isChosen),
  })
}
