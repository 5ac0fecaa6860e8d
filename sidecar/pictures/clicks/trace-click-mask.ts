// The engine method "traceClickMask": the outline of an area of a picture.
import type { ClickedMask, ClickTraceAnswer } from '../../../src/shared/tracing/traced/clicked-area'
import { traceArea } from './traced-area'

export const traceClickMask = (params: ClickedMask): ClickTraceAnswer => traceArea(params)
