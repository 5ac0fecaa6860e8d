import { spawnSync } from 'node:child_process'

/** Runs a program of a folder of measures in the real application, and tells it what to take and where to write. */
export function runInApplication(folder: string, program: string, environment: Record<string, string>): void {
  spawnSync(
    process.execPath,
    [
      'node_modules/@playwright/test/cli.js',
      'test',
      `--config=bench/${folder}/playwright.config.ts`,
      program,
    ],
    { env: { ...process.env, ...environment }, stdio: ['ignore', 'ignore', 'inherit'] },
  )
}
