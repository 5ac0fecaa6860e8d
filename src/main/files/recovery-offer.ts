// Offers the designs that an earlier run left unsaved when it died.
import path from 'node:path'
import { nameText } from '../../shared/document/names'
import { writtenDate } from '../../shared/localisation'
import { loadQndl, readQndlThumbnail } from '../design-file/design-file'
import { holdKeys } from '../desktop'
import { appDialog, whenAppDialogReady } from '../dialogs/app-dialog'
import { fileErrorText } from '../disk/file-error'
import { recoveryFolder } from '../folders'
import { mainT } from '../localisation'
import { log } from '../log'
import { doOpenStitchFile } from '../machine-files/open-stitch-file'
import { appPreferences } from '../preferences/app-preferences'
import { removeCopy } from '../recovery/recovery-files'
import { findOrphans, type RecoveryOrphan } from '../recovery/recovery-orphans'
import { openInNewTab } from '../tabs/tab-operations'
import { tellOfMissingParts } from './missing-parts'

const ANSWERS = ['recover', 'discard', 'not now'] as const

/** Asks once for each run that died, the latest first. What the user puts off is offered at the next start. */
export async function offerRecovery(): Promise<void> {
  await whenAppDialogReady()
  const runs = new Map<number, RecoveryOrphan[]>()
  for (const orphan of await findOrphans(recoveryFolder)) {
    const { pid } = orphan.meta
    runs.set(pid, [...(runs.get(pid) ?? []), orphan])
  }
  for (const [pid, orphans] of runs) {
    const answer = await decided(orphans)
    const copies = orphans.length === 1 ? 'copy' : 'copies'
    log.info(`[autosave] Recovery of ${orphans.length} ${copies} (pid ${pid}): ${answer}`)
    if (answer === 'not now') return
    // The newest ends in front.
    for (const orphan of orphans.toReversed()) {
      if (answer === 'discard') await removeCopy(orphan)
      else await holdKeys(recover(orphan))
    }
  }
}

/** One wrong click throws nothing away: who thinks better of it is asked again. */
async function decided(orphans: readonly RecoveryOrphan[]) {
  for (;;) {
    const answer = await ask(orphans)
    if (answer !== 'discard' || (await isGivenUp(orphans))) return answer
  }
}

async function ask(orphans: readonly RecoveryOrphan[]) {
  const count = orphans.length
  const [{ meta, qndlPath }] = orphans
  const { response } = await appDialog({
    type: 'question',
    title: mainT('dialogs.recoverTitle'),
    message: mainT('dialogs.recoverMessage', named(orphans)),
    detail: mainT('dialogs.recoverDetail', { count, when: localTime(meta.savedAt) }),
    buttons: [mainT('dialogs.recover'), mainT('dialogs.discard'), mainT('dialogs.notNow')],
    defaultId: 0,
    cancelId: 2,
    thumb: (await readQndlThumbnail(qndlPath)) ?? undefined,
  })
  return ANSWERS[response] ?? 'not now'
}

async function isGivenUp(orphans: readonly RecoveryOrphan[]): Promise<boolean> {
  const { response } = await appDialog({
    type: 'warning',
    title: mainT('dialogs.giveUpTitle'),
    message: mainT('dialogs.giveUpMessage', named(orphans)),
    detail: mainT('dialogs.giveUpDetail'),
    buttons: [mainT('dialogs.discard'), mainT('dialogs.cancel')],
    defaultId: 1,
    cancelId: 1,
  })
  return response === 0
}

async function recover(orphan: RecoveryOrphan) {
  const { qndlPath, picturesPath, meta } = orphan
  try {
    const loaded = await loadQndl(qndlPath, picturesPath)
    const tab = openInNewTab(
      { label: nameText('recovered', { name: recoveredName(orphan) }), recoveredFrom: meta.filePath },
      { fill: ({ bus }) => bus.loadDocument(loaded.design), copy: orphan },
    )
    if (loaded.viewedFile?.filePath) await doOpenStitchFile(loaded.viewedFile.filePath, false, loaded)
    // The copy that was read stays the design's own: it is on disk at every moment, and never twice.
    await tab.autosaver?.writeNow()
    log.info(`[autosave] Recovered ${qndlPath}: ${loaded.design.shapes.length} object(s), ${tab.title}`)
    tellOfMissingParts(recoveredName(orphan), loaded, { isKept: false })
  } catch (error) {
    log.error(`[autosave] Could not recover ${qndlPath}: ${(error as Error).message}`)
    await appDialog({
      type: 'error',
      title: mainT('dialogs.recoveryFailedTitle'),
      // Of several designs, the user can't know which it was.
      message: `${mainT('dialogs.recoveryFailedMessage')}\n${recoveredName(orphan)}`,
      detail: mainT('dialogs.recoveryFailedDetail', { msg: fileErrorText(error), path: qndlPath }),
    })
  }
}

/** What the design was called, be it one that was recovered before. */
function recoveredName({ meta: { name, filePath } }: RecoveryOrphan): string {
  if (!name) return filePath ? path.basename(filePath) : nameText('untitled')
  const ending = nameText('recovered', { name: '' })
  return name.endsWith(ending) ? name.slice(0, -ending.length) : name
}

function named(orphans: readonly RecoveryOrphan[]) {
  const names = orphans.map(recoveredName)
  const quoted = names.map((word) => nameText('quotedWord', { word }))
  return { count: names.length, name: names[0], names: listNames(quoted) }
}

/** "“Rose”, “Oak” and “Elm”". */
function listNames(names: readonly string[]): string {
  const last = names.at(-1) ?? ''
  return names.length < 2 ? last : mainT('dialogs.listAnd', { items: names.slice(0, -1).join(', '), last })
}

const localTime = (time: number) =>
  writtenDate(time, appPreferences.language, { dateStyle: 'medium', timeStyle: 'short' })
