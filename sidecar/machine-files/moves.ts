import { lead, type MachineDesign } from '../../src/shared/machine-files/machine-design'

/** What a format writes for each thing that a machine does. Moves are whole units of the file. */
export interface MoveCodes {
  /** moves with the needle up, then goes down */
  stitch(dx: number, dy: number): void
  jump(dx: number, dy: number): void
  trim?(): void
  stop?(): void
  changeThread(): void
}

export interface MoveRules {
  yAxis: 'up' | 'down'
  /** The most that one record can move along each axis. */
  longestStitch: number
  longestJump?: number
}

/**
 * Tells a design as moves from the centre of the hoop. A way that is too long for one record goes in equal parts;
 * after jumps the needle goes down where they end.
 */
export function writeMoves({ count, x, y, leads }: MachineDesign, rules: MoveRules, codes: MoveCodes) {
  const { longestStitch, longestJump = longestStitch } = rules
  const down = rules.yAxis === 'down' ? 1 : -1
  let atX = 0
  let atY = 0

  for (let i = 0; i < count; i++) {
    const how = leads[i]
    const dx = x[i] - atX
    const dy = (y[i] - atY) * down
    atX = x[i]
    atY = y[i]

    if (how & lead.stop) codes.stop?.()
    if (how & lead.trim) codes.trim?.()
    if (how & lead.threadChange) codes.changeThread()

    if (i && how === lead.sewn) {
      // A long stitch stays one: most of the way goes with the needle up.
      const parts = partsOf(dx, dy, longestStitch)
      inParts(dx, dy, parts, (partX, partY, part) =>
        part === parts ? codes.stitch(partX, partY) : codes.jump(partX, partY),
      )
    } else if (i && how === lead.stop && partsOf(dx, dy, longestStitch) === 1) {
      codes.stitch(dx, dy)
    } else {
      if (dx || dy || how === lead.jump) inParts(dx, dy, partsOf(dx, dy, longestJump), codes.jump)
      codes.stitch(0, 0)
    }
  }
}

const partsOf = (dx: number, dy: number, longest: number) =>
  Math.ceil(Math.max(Math.abs(dx), Math.abs(dy)) / longest) || 1

/** The places on the way are rounded, not the parts, so that the parts add up. */
function inParts(
  dx: number,
  dy: number,
  parts: number,
  move: (dx: number, dy: number, part: number) => void,
) {
  let doneX = 0
  let doneY = 0
  for (let part = 1; part <= parts; part++) {
    const toX = Math.round((dx * part) / parts)
    const toY = Math.round((dy * part) / parts)
    move(toX - doneX, toY - doneY, part)
    doneX = toX
    doneY = toY
  }
}
