const LINE_FEED = 10

export interface LineCutter {
  take(chunk: Uint8Array): void
  /** No more chunks come: hands over what stands after the last line feed, if anything does. */
  end(): void
}

/**
 * Cuts a stream of bytes into lines, without their line feeds. A line of many megabytes arrives in thousands of
 * chunks: each byte is looked at once and copied once. Every line owns its buffer, so it may be handed to a thread.
 */
export function cutLines(onLine: (line: Uint8Array<ArrayBuffer>) => void): LineCutter {
  let pieces: Uint8Array[] = []
  let length = 0

  const keep = (piece: Uint8Array) => {
    if (!piece.length) return
    pieces.push(piece)
    length += piece.length
  }
  const finish = () => {
    const line = new Uint8Array(length)
    let at = 0
    for (const piece of pieces) {
      line.set(piece, at)
      at += piece.length
    }
    pieces = []
    length = 0
    onLine(line)
  }

  return {
    take(chunk) {
      let start = 0
      for (let end = chunk.indexOf(LINE_FEED); end >= 0; end = chunk.indexOf(LINE_FEED, start)) {
        keep(chunk.subarray(start, end))
        finish()
        start = end + 1
      }
      keep(chunk.subarray(start))
    },
    end() {
      if (length) finish()
    },
  }
}
