// What the tool does is loaded when it is taken up. Everybody waits for the same promise, so that clicks keep their order.
let loading: Promise<typeof import('./at-work')> | null = null

export function loadWork(): Promise<typeof import('./at-work')> {
  loading ??= import('./at-work').catch((error) => {
    loading = null
    throw error
  })
  return loading
}
