// Satin columns on which turns, corners and narrow widths are judged. Document units.

export interface SampleColumn {
  points: { x: number; y: number }[]
  railSplit: number
}

type Line = [x: number, y: number][]

/** A column of constant or changing width round a line; at corners its rails meet on the diagonal. */
export function columnAround(line: Line, width: (share: number) => number): SampleColumn {
  const side = (sign: number) =>
    line.map(([x, y], i) => {
      const way = (from: number, to: number) => {
        const [dx, dy] = [line[to][0] - line[from][0], line[to][1] - line[from][1]]
        const length = Math.hypot(dx, dy)
        return [dx / length, dy / length]
      }
      const into = way(Math.max(0, i - 1), Math.max(1, i))
      const out = way(Math.min(line.length - 2, i), Math.min(line.length - 1, i + 1))
      const mitre = 1 + into[0] * out[0] + into[1] * out[1]
      const reach = (sign * width(i / (line.length - 1))) / 2 / mitre
      return { x: x - (into[1] + out[1]) * reach, y: y + (into[0] + out[0]) * reach }
    })
  return { points: [...side(-1), ...side(1).reverse()], railSplit: line.length }
}

const arc = (x: number, y: number, radius: number, from: number, to: number, steps = 24): Line =>
  Array.from({ length: steps + 1 }, (_, i) => {
    const angle = ((from + ((to - from) * i) / steps) * Math.PI) / 180
    return [x + radius * Math.cos(angle), y + radius * Math.sin(angle)]
  })

const wave: Line = Array.from({ length: 61 }, (_, i) => [i * 5, 150 + 70 * Math.sin(i / 7)])

export const sampleColumns: Record<string, SampleColumn> = {
  bar: columnAround(
    [
      [20, 150],
      [280, 150],
    ],
    () => 40,
  ),
  arc: columnAround(arc(150, 200, 110, 180, 360), () => 50),
  tightBend: columnAround([[20, 60], ...arc(200, 100, 40, -90, 90), [20, 140]], () => 60),
  wave: columnAround(wave, () => 25),
  tapered: columnAround(arc(150, 230, 140, 190, 350), (share) => 60 * Math.sin(Math.PI * share) + 0.5),
  corner: columnAround(
    [
      [40, 260],
      [40, 60],
      [260, 60],
    ],
    () => 45,
  ),
  zigzag: columnAround(
    [
      [20, 250],
      [90, 50],
      [150, 250],
      [220, 50],
      [280, 250],
    ],
    () => 30,
  ),
  letterStroke: columnAround([...arc(60, 60, 25, 20, -200, 16), ...arc(60, 108, 25, -20, 200, 16)], () => 10),
}
