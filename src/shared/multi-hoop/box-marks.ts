// Marks on some of many boxes, a bit a box: thousands of layouts are compared by how many they hurt.

export type BoxMarks = Uint32Array

export function boxMarks<T>(boxes: readonly T[], isMarked: (box: T) => boolean): BoxMarks {
  const marks = new Uint32Array(Math.ceil(boxes.length / 32))
  boxes.forEach((box, index) => {
    if (isMarked(box)) marks[index >> 5] |= 1 << (index & 31)
  })
  return marks
}

/** How many boxes are marked in one or the other. */
export function markedInEither(a: BoxMarks, b: BoxMarks): number {
  let count = 0
  for (let word = 0; word < a.length; word++) {
    for (let bits = a[word] | b[word]; bits; bits &= bits - 1) count++
  }
  return count
}
