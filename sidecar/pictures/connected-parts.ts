const UNKNOWN = -1

/** The parts of one label each, with their sizes and first pixels. Corners don't connect. */
export function connectedParts(width: number, labels: Uint8Array) {
  const parts = new Int32Array(labels.length).fill(UNKNOWN)
  const queue = new Int32Array(labels.length)
  const sizes: number[] = []
  const firsts: number[] = []
  for (let first = 0; first < labels.length; first++) {
    if (parts[first] !== UNKNOWN) continue
    const part = sizes.length
    const label = labels[first]
    let count = 1
    queue[0] = first
    parts[first] = part
    for (let at = 0; at < count; at++) {
      const pixel = queue[at]
      const x = pixel % width
      for (let side = 0; side < 4; side++) {
        if ((side === 0 && x === 0) || (side === 1 && x === width - 1)) continue
        const next =
          side === 0 ? pixel - 1 : side === 1 ? pixel + 1 : side === 2 ? pixel - width : pixel + width
        if (labels[next] !== label || parts[next] !== UNKNOWN) continue
        parts[next] = part
        queue[count++] = next
      }
    }
    sizes.push(count)
    firsts.push(first)
  }
  return { parts, sizes, firsts }
}
