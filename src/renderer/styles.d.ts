// What the bundler makes of files that are no code.

declare module '*.module.css' {
  const classes: Readonly<Record<string, string>>
  export default classes
}

declare module '*.css' {}

/** The sheet as text. */
declare module '*.css?raw' {
  const sheet: string
  export default sheet
}

/** The drawing as text. */
declare module '*.svg?raw' {
  const drawing: string
  export default drawing
}

/** The address of the picture. */
declare module '*.png' {
  const address: string
  export default address
}

/** The address of the picture. */
declare module '*.webp' {
  const address: string
  export default address
}
