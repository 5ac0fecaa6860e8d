/*
 * Checks which of two sources a paste takes, the copied objects or the system's files, through one
 * long sequence of copies, pastes and changes of window. The clipboard and the file opener are
 * replaced by mocks that write to one shared list, so the order of the entries is the result. The
 * steps build on each other, as the tested module remembers the last paste and whether the window
 * lost focus.
 */
import { beforeEach, expect, it, vi } from 'vitest'

const done: string[] = []
/**
 * Holds the callback that followCopiedFiles registers, so that the test can announce a copy of
 * objects; until then it does nothing.
 */
let copied = () => {}
let canPaste = false
vi.mock('../editing/clipboard', () => ({
  canPaste: () => canPaste,
  followCopies: (follower: () => void) => {
    copied = follower
  },
  paste: () => done.push('objects'),
}))
vi.mock('./dropped-files', () => ({
  openDroppedFiles: (files: File[]) => done.push(files[0].name),
}))

/**
 * A bare event target is enough of a window here: the module needs only its listeners for blur and
 * the bridge's filePaths.
 */
const page = Object.assign(new EventTarget(), {
  desktop: {
    // An empty path stands for a picture that was copied without a file behind it.
    filePaths: async (files: File[]) => files.map(({ name }) => (name === 'bitmap' ? '' : `/${name}`)),
  },
})
vi.stubGlobal('window', page)

const copyObjects = () => {
  canPaste = true
  copied()
}
const goElsewhere = () => page.dispatchEvent(new Event('blur'))

beforeEach(() => {
  done.length = 0
  canPaste = false
  // The module keeps its memory in top-level variables, so each test must import it afresh, after
  // this reset, to begin with their first values.
  vi.resetModules()
})

it('pastes what was copied last: objects, or the files of another window', async () => {
  const { followCopiedFiles, pasteLatest } = await import('./pasted-files')
  followCopiedFiles()
  const [rose, leaf, bitmap] = ['rose', 'leaf', 'bitmap'].map((name) => new File([], name))
  // No objects can be pasted yet, so the file is opened and its mark is remembered.
  await pasteLatest([rose])
  copyObjects()
  // The window has not lost focus since the objects were copied, so they win even over a file that
  // was not pasted before.
  await pasteLatest([leaf])
  goElsewhere()
  // After the blur new files are possible, but this mark equals the one saved when the objects
  // were copied: the file is older than they are.
  await pasteLatest([rose])
  // The mark is new, yet no path comes back, so the objects are pasted.
  await pasteLatest([bitmap])
  // With no files the objects are pasted at once, and no paths are asked for.
  await pasteLatest([])
  // The same leaf that lost before is now opened: the window was left in between, its mark is not
  // the old one and it has a path.
  await pasteLatest([leaf])
  expect(done).toEqual(['rose', 'objects', 'objects', 'objects', 'objects', 'leaf'])
})
