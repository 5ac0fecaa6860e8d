// What many drawings have in common, so that a node, a stitch and a cloth look the same in all of them.

export const dot = (x: number, y: number) => (
  <circle cx={x} cy={y} r="0.9" fill="currentColor" stroke="none" />
)

/** A node of an outline. */
export const node = (x: number, y: number) => (
  <rect x={x - 1.25} y={y - 1.25} width="2.5" height="2.5" fill="currentColor" stroke="none" />
)

/** What was there before. */
export const before = (d: string) => <path d={d} opacity="0.45" />

export const stitches = (d: string) => <path d={d} strokeDasharray="2 2" />

/** A sewn area or a piece of cloth. */
export const cloth = (d: string) => <path d={d} fill="currentColor" stroke="none" opacity="0.25" />

/** The square that stands for a sheet, a hoop or an object, with the corners that all boxes have. */
export const BOX =
  'M4 2.5h8A1.5 1.5 0 0 1 13.5 4v8a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5Z'

export const ring = (x: number, y: number, radius: number) =>
  `M${x + radius} ${y}a${radius} ${radius} 0 1 1-${2 * radius} 0 ${radius} ${radius} 0 1 1 ${2 * radius} 0Z`
