// A thread that lays the design out beside the window's own: it compares thousands of layouts.
import type { MultiHoopDesignInput } from '../../../bridge/multi-hoop'
import type { HoopChoice, LayoutSetup } from '../hoop-choices'
import { laidOut } from './lay-out'

/** The design comes once, then what it is to be laid out for. */
export type LayoutMessage =
  { readonly design: MultiHoopDesignInput } | { readonly setup: LayoutSetup; readonly choice: HoopChoice }

let design: MultiHoopDesignInput | null = null

addEventListener('message', ({ data }: MessageEvent<LayoutMessage>) => {
  if ('design' in data) design = data.design
  else postMessage(laidOut(design!, data.setup, data.choice))
})
