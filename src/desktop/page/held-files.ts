// A page can't see where a dropped file lies. It holds the file out under a number, and the desktop reads the path.

const held = new Map<number, unknown>()
let lastNumber = 0

Object.defineProperty(window, Symbol.for('quendle.heldFiles'), { value: held })

export async function filePaths(
  files: Iterable<unknown>,
  askPath: (held: number) => Promise<string>,
): Promise<string[]> {
  return Promise.all(
    Array.from(files, async (file) => {
      const number = ++lastNumber
      held.set(number, file)
      try {
        return await askPath(number)
      } finally {
        held.delete(number)
      }
    }),
  )
}
