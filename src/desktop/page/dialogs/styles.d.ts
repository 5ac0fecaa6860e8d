/**
 * Types the default export of an imported CSS file as text.
 */
declare module '*.css' {
  const text: string
  export default text
}
