// What the threads can do. Each loads only its own functions, whose values can be copied between threads; but for those of
// recovery copies they are pure. A domain adds its lines there.
export const FUNCTIONS = {
  compute: async () => (await import('./compute-functions')).computeFunctions,
  plan: async () => (await import('./planning-functions')).planningFunctions,
  copies: async () => (await import('./copy-functions')).copyFunctions,
  designFiles: async () => (await import('./design-file-functions')).designFileFunctions,
}

export type ThreadName = keyof typeof FUNCTIONS
export type FunctionsOf<Name extends ThreadName> = Awaited<ReturnType<(typeof FUNCTIONS)[Name]>>
