import { notice, request } from '../../src/bridge/operation'

export const STITCHES = 200_000
export const COLOURS = 20

interface Run<Points> {
  colour: string
  points: Points
}

export const bridgeBench = {
  ping: request<() => null>(),
  asTypedArrays: request<() => Run<Float64Array>[]>(),
  asRecords: request<() => Run<{ x: number; y: number }[]>[]>(),
  done: notice<(times: Record<string, number[]>) => void>(),
}

export type BridgeBench = typeof bridgeBench
