import { type SpawnOptions, spawn } from 'node:child_process'

/** Runs a program of the system with arguments that no shell reads, and waits for its good end. */
export function runProgram(program: string, args: string[], options: SpawnOptions = {}): Promise<void> {
  return new Promise((resolve, reject) => {
    const child = spawn(program, args, {
      stdio: 'ignore',
      // What it opens, such as a browser, lives on when the application ends.
      detached: process.platform !== 'win32',
      ...options,
    })
    child.once('error', () => reject(new Error(`The program "${program}" could not be started.`)))
    child.once('exit', (code) => {
      if (code === 0) resolve()
      else reject(new Error(`The program "${program}" ended with an error (${code}).`))
    })
  })
}
