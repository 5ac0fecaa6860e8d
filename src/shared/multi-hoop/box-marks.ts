// Marks on some of many boxes, a bit a box: thousands of layouts are compared by how many they hurt.

export interface BoxMarks {
  readonly bits: Uint32Array
  readonly count: number
}

export function boxMarks<T>(boxes: readonly T[], isMarked: (box: T) => boolean): BoxMarks {
  const bits = new Uint32Array(Math.ceil(boxes.length / 32))
  let count = 0
  boxes.forEach((box, index) => {
    if (!isMarked(box)) return
    bits[index >> 5] |= 1 << (index & 31)
    count++
  })
  return { bits, count }
}

/** How many boxes are marked in one or the other. */
export function markedInEither(a: BoxMarks, b: BoxMarks): number {
  if (!a.count || !b.count) return a.count + b.count
  let count = 0
  for (let word = 0; word < a.bits.length; word++) count += bitCount(a.bits[word] | b.bits[word])
  return count
}

/** Adds neighbouring bits, then pairs, then fours; the product sums the bytes. */
function bitCount(word: number): number {
  const pairs = word - ((word >>> 1) & 0x55555555)
  const fours = (pairs & 0x33333333) + ((pairs >>> 2) & 0x33333333)
  return Math.imul((fours + (fours >>> 4)) & 0x0f0f0f0f, 0x01010101) >>> 24
}
