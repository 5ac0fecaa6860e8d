// The files that requests name. What goes wrong with them is said in the user's words.
import path from 'node:path'
import { readWholeFile } from '../../src/node/read-file'
import { writeWholeFile } from '../../src/node/write-file'
import { fileProblem } from '../../src/shared/engine/problems'
import { EngineError } from './engine-error'

/** `refuseLarger` throws where the file has more bytes than any that could be meant. */
export const readInput = (file: string, refuseLarger: (bytes: number) => void): Promise<Buffer> =>
  explained(
    readWholeFile(file, {
      place: path.dirname(file),
      check(stats) {
        if (!stats.isFile()) throw new EngineError('fileIsFolder')
        refuseLarger(stats.size)
      },
    }),
  )

export const writeOutput = (file: string, data: Uint8Array | string): Promise<void> =>
  explained(writeWholeFile(file, data))

export async function explained<T>(work: Promise<T>): Promise<T> {
  try {
    return await work
  } catch (error) {
    const problem = fileProblem(error)
    throw problem ? new EngineError(problem) : error
  }
}
