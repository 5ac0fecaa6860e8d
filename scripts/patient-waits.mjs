// `vi.waitFor` gives up after a second, which a busy machine may need for a single file. What never comes is ended by the
// limit of the test.
import { vi } from 'vitest'

const { waitFor } = vi

vi.waitFor = (callback, options) => waitFor(callback, { timeout: 120_000, ...options })
