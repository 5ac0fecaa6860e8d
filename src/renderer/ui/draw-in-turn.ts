// Many small pictures take a few milliseconds of each frame, so that what scrolls them past never waits.

const SHARE_MS = 6

const waiting = new Set<() => void>()
let frame = 0

function drawSome(): void {
  const end = performance.now() + SHARE_MS
  for (const draw of waiting) {
    waiting.delete(draw)
    draw()
    if (performance.now() > end) break
  }
  frame = waiting.size > 0 ? requestAnimationFrame(drawSome) : 0
}

/** Answers how to call it off. */
export function drawInTurn(draw: () => void): () => void {
  waiting.add(draw)
  if (!frame) frame = requestAnimationFrame(drawSome)
  return () => void waiting.delete(draw)
}
