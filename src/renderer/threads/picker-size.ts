// The size to which the user drew the thread picker, kept in local storage.

const SIZE_LS_KEY = 'quendle.threadPickerSize'
const LEAST = { w: 280, h: 160 }

export interface PickerSize {
  readonly w: number
  readonly h: number
}

const isSize = (value: unknown): value is PickerSize => {
  const { w, h } = (value ?? {}) as Partial<PickerSize>
  return typeof w === 'number' && typeof h === 'number' && w >= LEAST.w && h >= LEAST.h
}

export function readThreadPickerSize(): PickerSize | null {
  try {
    const size: unknown = JSON.parse(localStorage.getItem(SIZE_LS_KEY) ?? 'null')
    return isSize(size) ? size : null
  } catch {
    return null
  }
}

export function keepThreadPickerSize(width: number, height: number): void {
  const size = { w: Math.round(width), h: Math.round(height) }
  if (!isSize(size)) return
  try {
    localStorage.setItem(SIZE_LS_KEY, JSON.stringify(size))
  } catch {
    // It then opens at its usual size.
  }
}
