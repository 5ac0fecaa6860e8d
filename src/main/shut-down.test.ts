/*
 * Checks what becomes of open designs and their recovery copies when the application ends or asks
 * whether it may close. Tabs and message box are fakes: answers are taken from one array in turn,
 * and what is done to each design is noted in another, so that the tests can compare the exact
 * sequence.
 */
import { beforeEach, expect, it, vi } from 'vitest'
import type { Desktop } from '../desktop/desktop'
import { startDesktop } from './desktop'
import { noteUnwritten } from './disk/unwritten'
import { stopSidecar } from './engine'
import { writeSessionSync } from './files/session'
import { endApplication, mayClose } from './shut-down'
import type { DesignTab } from './tabs/open-designs'
import { designTabs } from './tabs/open-designs'

vi.mock('./engine')
vi.mock('./files/session')

const answers: number[] = []
const done: string[] = []
vi.spyOn(process, 'getActiveResourcesInfo').mockReturnValue([])
/**
 * Does nothing, so the test process survives, while the calls are still counted.
 */
const exit = vi.spyOn(process, 'exit').mockImplementation((() => {}) as never)

/** An open design whose recovery copy tells what became of it. */
function design(title: string, isDirty: boolean, filePath: string | null = null) {
  const note = (what: string) => async () => void done.push(`${title} ${what}`)
  const autosaver = {
    noteChange: note('noted'),
    writeNow: note('written'),
    clear: note('cleared'),
    clearSync: note('removed'),
    stop: note('kept'),
  }
  const state = { shapes: [], textObjects: [] }
  const bus = { isDirty: () => isDirty, getState: () => state }
  return { id: title, title, filePath, bus, autosaver } as unknown as DesignTab
}

const open = (...tabs: DesignTab[]) => vi.spyOn(designTabs, 'all').mockReturnValue(tabs)

beforeEach(() => {
  vi.clearAllMocks()
  answers.length = 0
  done.length = 0
  // With no answer left the box gives 2, which cancels, so a question too many shows up as a
  // refusal to close.
  const messageBox = async () => ({ response: answers.shift() ?? 2 })
  startDesktop(
    {} as never,
    () => ({ messageBox, holdKeys() {}, close: async () => {} }) as unknown as Desktop,
  )
})

// First, because what the user has once settled stays so.
it('ends once, whatever fails on the way, and keeps recovery copies that nobody was asked about', async () => {
  open(design('Rose', true, '/designs/rose.QNDL'), design('Oak', false, '/designs/oak.pes'))
  vi.mocked(stopSidecar).mockRejectedValue(new Error('No.'))
  noteUnwritten('preferences.json', 'settings', new Error('Full.'), async () => done.push('settings'))
  await Promise.all([endApplication(), endApplication()])
  expect(vi.mocked(writeSessionSync).mock.calls[0][1]).toEqual(['/designs/rose.QNDL'])
  // Both designs are written before either is let go; then Rose, with unsaved changes, keeps its
  // copy and Oak, without any, loses its own.
  expect(done).toEqual(['settings', 'Rose written', 'Oak written', 'Rose kept', 'Oak removed'])
  expect(exit).toHaveBeenCalledTimes(1)
})

it('keeps everything when the user cancels, and asks nothing twice', async () => {
  open(design('Rose', true), design('Oak', true))
  // The 1 for Rose has no effect yet, since the 2 for Oak calls off the whole.
  answers.push(1, 2)
  expect(await mayClose()).toBe(false)
  expect(done).toEqual([])
  answers.push(1, 1)
  // Two answers serve both calls: a second round of questions would find none and get 2, and one
  // result would be false.
  expect(await Promise.all([mayClose(), mayClose()])).toEqual([true, true])
  expect(await mayClose()).toBe(true)
  expect(done).toEqual(['Rose cleared', 'Oak cleared'])
})
