import { expect, it, vi } from 'vitest'
import type { UpdateEvent, UpdateService } from './update-service'
import { createUpdates } from './updates'

function withService() {
  let tell: (event: UpdateEvent) => void = () => {}
  const service = {
    follow: (listener: typeof tell) => {
      tell = listener
    },
    check: vi.fn(async () => {}),
    download: vi.fn(async () => {}),
    restartAfterInstall: () => {},
  } satisfies UpdateService
  const reportAppEvent = vi.fn()
  const updates = createUpdates({ service, currentVersion: '1.0.0', onState: () => {}, reportAppEvent })
  updates.initUpdates()
  updates.shutdownUpdates()
  const stages = () => reportAppEvent.mock.calls.map(([, detail]) => detail.stage)
  return { service, updates, stages, tell: (event: UpdateEvent) => tell(event) }
}

it('offers a version, downloads it when asked and then waits for the restart', async () => {
  const { service, updates, stages, tell } = withService()
  expect((await updates.downloadUpdate()).status).toBe('idle')
  await updates.checkForUpdates()
  expect((await updates.checkForUpdates()).status).toBe('checking')
  tell({ kind: 'available', version: '1.1.0' })
  service.download.mockImplementation(async () => {
    tell({ kind: 'progress', percent: 37.6 })
    expect(updates.getState()).toMatchObject({ status: 'downloading', progress: 38 })
    expect((await updates.checkForUpdates()).status).toBe('downloading')
    expect((await updates.downloadUpdate()).status).toBe('downloading')
    tell({ kind: 'downloaded', version: '1.1.0' })
  })
  expect(await updates.downloadUpdate()).toMatchObject({
    status: 'downloaded',
    latestVersion: '1.1.0',
    message: 'Version 1.1.0 is downloaded and will install on restart.',
  })
  tell({ kind: 'available', version: '1.1.0' })
  expect(updates.getState().status).toBe('downloaded')
  expect(service.check).toHaveBeenCalledTimes(1)
  expect(stages()).toEqual(['found', 'downloaded'])
})

it('reports a failed download once, and a failed check as no news', async () => {
  const { service, updates, stages, tell } = withService()
  service.check.mockRejectedValueOnce(new Error('offline'))
  expect((await updates.checkForUpdates()).status).toBe('unavailable')
  tell({ kind: 'available', version: '2.0.0' })
  service.download.mockImplementation(async () => {
    const error = new Error('The disk is full.\n at …')
    tell({ kind: 'failed', error })
    throw error
  })
  expect(await updates.downloadUpdate()).toMatchObject({
    status: 'error',
    message: 'The update download failed: The disk is full.',
  })
  expect(stages()).toEqual(['found', 'download-failed'])
})
