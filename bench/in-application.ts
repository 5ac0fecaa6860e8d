import { spawnSync } from 'node:child_process'
import { buildApplication } from './built-programs'

/** Runs a program of a folder of bench/ in the real application, and tells it what to take and where to write. */
export function runInApplication(
  folder: string,
  program: string,
  environment: Record<string, string>,
  isHeard = false,
): number {
  buildApplication()
  const playwright = ['node_modules/@playwright/test/cli.js', 'test']
  const { status } = spawnSync(
    process.execPath,
    [...playwright, `--config=bench/${folder}/playwright.config.ts`, program],
    { env: { ...process.env, ...environment }, stdio: ['ignore', isHeard ? 'inherit' : 'ignore', 'inherit'] },
  )
  return status ?? 1
}
