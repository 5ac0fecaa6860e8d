// The window, the engine and most threads read constants from the modules that describe the design's records, but check no
// records themselves. A schema can't be seen to do nothing when it is made; as a pure function's result it is left out where
// nobody uses it, and with the last one the whole library.

export const SCHEMA_FILES = /[\\/]src[\\/]shared[\\/].*\.ts$/
export const SCHEMAS = /Schema = /

/** @param code JavaScript, without types */
export function withPureSchemas(code, parse) {
  const constants = parse(code).body.flatMap((statement) => {
    const { declarations = [] } = statement.declaration ?? statement
    return declarations.filter(({ id, init }) => init && /Schema$/.test(id.name))
  })
  for (const { init } of constants.reverse()) {
    code = `${code.slice(0, init.start)}/* @__PURE__ */ (() => ${code.slice(init.start, init.end)})()${code.slice(init.end)}`
  }
  return code
}
