// How a message travels: as JSON text, or, when it carries typed arrays, as one binary frame that holds their
// bytes as they are. 200,000 stitches cost a copy that way, not 400,000 numbers in text.

const KINDS = {
  Float64Array,
  Float32Array,
  Int32Array,
  Uint32Array,
  Int16Array,
  Uint16Array,
  Uint8Array,
}
type KindName = keyof typeof KINDS
type Bulk = InstanceType<(typeof KINDS)[KindName]>

const ALIGNMENT = 8
const aligned = (length: number) => Math.ceil(length / ALIGNMENT) * ALIGNMENT

/** A frame: the header's length, the header, then each array from a multiple of 8 on. */
export function encodeMessage(message: unknown): string | Uint8Array {
  const arrays: Bulk[] = []
  const text = JSON.stringify(holdsBulk(message) ? setAside(message, arrays) : message)
  if (!arrays.length) return text
  const header = new TextEncoder().encode(text)
  const start = aligned(4 + header.length)
  const frame = new Uint8Array(arrays.reduce((size, array) => size + aligned(array.byteLength), start))
  new DataView(frame.buffer).setUint32(0, header.length, true)
  frame.set(header, 4)
  let at = start
  for (const array of arrays) {
    frame.set(new Uint8Array(array.buffer, array.byteOffset, array.byteLength), at)
    at += aligned(array.byteLength)
  }
  return frame
}

export function decodeMessage(message: string | Uint8Array): unknown {
  if (typeof message === 'string') return JSON.parse(message)
  // Views need aligned bytes; a frame that arrived inside a larger buffer is copied out of it once. (`slice` would not do:
  // what a socket hands over answers it with another view of the same bytes.)
  const frame = message.byteOffset % ALIGNMENT === 0 ? message : new Uint8Array(message)
  const length = new DataView(frame.buffer, frame.byteOffset).getUint32(0, true)
  let at = frame.byteOffset + aligned(4 + length)
  return JSON.parse(new TextDecoder().decode(frame.subarray(4, 4 + length)), (_key, value) => {
    if (value === null || typeof value !== 'object' || !('$bulk' in value)) return value
    const Kind = KINDS[value.$bulk as KindName]
    const array = new Kind(frame.buffer as ArrayBuffer, at, value.length)
    at += aligned(array.byteLength)
    return array
  })
}

const isBulk = (value: unknown): value is Bulk => ArrayBuffer.isView(value) && !(value instanceof DataView)

/** Bulk points stand near the top of a message. Below that, the first record of a list tells for all of them. */
function holdsBulk(value: unknown, depth = 4): boolean {
  if (isBulk(value)) return true
  if (value === null || typeof value !== 'object') return false
  if (Array.isArray(value)) {
    return depth > 0 ? value.some((item) => holdsBulk(item, depth - 1)) : holdsBulk(value[0], depth)
  }
  for (const key in value) {
    if (holdsBulk((value as Record<string, unknown>)[key], Math.max(0, depth - 1))) return true
  }
  return false
}

function setAside(value: unknown, arrays: Bulk[]): unknown {
  if (isBulk(value)) {
    arrays.push(value)
    const name = (Object.keys(KINDS) as KindName[]).find((kind) => value instanceof KINDS[kind])
    return { $bulk: name, length: value.length }
  }
  if (value === null || typeof value !== 'object') return value
  if (Array.isArray(value)) return value.map((item) => setAside(item, arrays))
  return Object.fromEntries(Object.entries(value).map(([key, item]) => [key, setAside(item, arrays)]))
}
