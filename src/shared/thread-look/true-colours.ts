// Thread in light has bright and dark places. So that it looks like the thread on the chart all the same, it must send
// back more light than a flat area of its colour: how much was found by taking pictures of a swatch.

/** Shares of light that thread sends back, and the sRGB channel that a swatch of it shows on the whole. */
export const SENT_BACK = [0, 0.003, 0.01, 0.03, 0.08, 0.16, 0.28, 0.42, 0.58, 0.78, 0.88, 0.94, 1, 1.06, 1.15]
export const SHOWN = {
  nearBy: [12, 22.9, 35.4, 55.5, 84.4, 113.8, 145, 172.8, 198.7, 224.9, 235.5, 240.7, 244.9, 248, 251.1],
  /**
   * Fills alone, as the large areas are. Their dark places are too small to be seen then: with the figures from near by, light
   * colours would turn paler, and skins orange.
   */
  fromAfar: [
    10.3, 21.6, 34.1, 54.4, 83.9, 113.9, 145.6, 173.8, 200.1, 227.6, 239.7, 246.1, 250.8, 253.3, 254.6,
  ],
}

/** For each sRGB channel of a thread colour, the share of light that thread of that colour sends back. */
const sentBackFor = (shown: readonly number[]) =>
  Float32Array.from({ length: 256 }, (_, channel) => {
    const next = shown.findIndex((value) => value >= channel)
    if (next === 0) return SENT_BACK[0]
    if (next < 0) return SENT_BACK[SENT_BACK.length - 1]
    const share = (channel - shown[next - 1]) / (shown[next] - shown[next - 1])
    return SENT_BACK[next - 1] + (SENT_BACK[next] - SENT_BACK[next - 1]) * share
  })

export const trueColours = { nearBy: sentBackFor(SHOWN.nearBy), fromAfar: sentBackFor(SHOWN.fromAfar) }
