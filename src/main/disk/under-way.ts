// Files that the user wants written. The application doesn't end before they are, nor is a design closed whose file is one of
// them.

/** What is being written, and for whom. */
const underWay = new Map<Promise<unknown>, object | null>()

export function untilWritten<T>(writing: Promise<T>, owner: object | null = null): Promise<T> {
  underWay.set(writing, owner)
  const forget = () => underWay.delete(writing)
  writing.then(forget, forget)
  return writing
}

/** Settles when what is under way now has come to its end: for one owner, or for all. */
export async function everythingWritten(owner?: object): Promise<void> {
  await Promise.allSettled([...underWay].flatMap(([writing, of]) => (!owner || of === owner ? writing : [])))
}
