// Thread in light has bright and dark places. So that it looks like the thread on the chart all the same, it must send
// back more light than a flat area of its colour: how much was found by taking pictures of a swatch.

/** Shares of light that thread sends back, and the sRGB channel that a swatch of it shows on the whole. */
export const SENT_BACK = [0, 0.003, 0.01, 0.03, 0.08, 0.16, 0.28, 0.42, 0.58, 0.78, 1, 1.15]
export const SHOWN = [11.9, 22.6, 35.2, 55.2, 84, 113.4, 144.6, 172.4, 198.3, 224.4, 244.3, 250.6]

/** For each sRGB channel of a thread colour, the share of light that thread of that colour sends back. */
export const trueColours = Float32Array.from({ length: 256 }, (_, channel) => {
  const next = SHOWN.findIndex((value) => value >= channel)
  if (next === 0) return SENT_BACK[0]
  if (next < 0) return SENT_BACK[SENT_BACK.length - 1]
  const share = (channel - SHOWN[next - 1]) / (SHOWN[next] - SHOWN[next - 1])
  return SENT_BACK[next - 1] + (SENT_BACK[next] - SENT_BACK[next - 1]) * share
})
