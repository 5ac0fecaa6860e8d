import type { Node } from '../drawing'

const coil = (from: Node, to: Node): Node[] => {
  const [across, down] = [to.x - from.x, to.y - from.y]
  const length = Math.hypot(across, down)
  return [0.22, 0.5, 0.78].map((t) => {
    const out = (3.4 * Math.sin(Math.PI * t) ** 0.7) / length
    return { x: from.x + across * t + down * out, y: from.y + down * t - across * out }
  })
}

/** The right edge of a hive of straw: its coils bulge between these joints, from the top down. */
export const strawCoils = (joints: readonly Node[]): Node[] =>
  joints.flatMap((joint, i) => (i === joints.length - 1 ? [joint] : [joint, ...coil(joint, joints[i + 1])]))
