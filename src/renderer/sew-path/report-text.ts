/*
 * Puts a tool's report into one translated line: a short one if nothing changed, otherwise the
 * figures before and after, with the sewing times added where they differ.
 */
import type { SewPathFigures, SewPathReport } from '../../bridge/sew-path'
import { machinePaceOf, sewTimeSeconds } from '../../shared/sewing/sewing-time'
import { formatNumber, type TextValues, t } from '../localisation'
import { getPreferences } from '../preferences/preferences'
import { writtenSewTime } from '../units/written-sew-time'
import { toolName } from './tool-states'

/**
 * Whole millimetres: 12.6 is written as 13.
 */
const mm = (value: number) => t('sewPath.mm', { value: Math.round(value) })

/** How long the user's machine needs. */
const time = ({ stitches, colourChanges, trims }: SewPathFigures) =>
  writtenSewTime(sewTimeSeconds(stitches, colourChanges, trims, machinePaceOf(getPreferences())))

/** What a tool has done to the sewing path, in one line. */
export function reportText({ tool, before, after, isUnchanged, branches = 0, objects = 0 }: SewPathReport) {
  const name = toolName(tool)
  const text = (key: string, values: TextValues) => t(`sewPath.readout.${key}`, { name, ...values })
  if (isUnchanged) {
    const { trims, colourChanges } = before
    return tool === 'autoBranch' ? text('nothingToBranch', {}) : text('unchanged', { trims, colourChanges })
  }
  // Each tool's text gets the same set of values, whichever it uses, so a translation can take up
  // another figure without a change here.
  const done = text(tool, {
    branches: t('sewPath.readout.branchCount', { count: branches }),
    objects: t('sewPath.readout.objectCount', { count: objects }),
    colourBefore: before.colourChanges,
    colourAfter: after.colourChanges,
    trimsBefore: before.trims,
    trimsAfter: after.trims,
    jumpBefore: mm(before.jumpMm),
    jumpAfter: mm(after.jumpMm),
    travelBefore: mm(before.travelMm),
    travelAfter: mm(after.travelMm),
    stitchBefore: formatNumber(before.stitches),
    stitchAfter: formatNumber(after.stitches),
  })
  // Compared as written, not in seconds, so a gain too small to show in the text doesn't print the
  // same time twice.
  const times = { before: time(before), after: time(after) }
  return times.before === times.after ? done : t('sewPath.readout.withTime', { done, ...times })
}
