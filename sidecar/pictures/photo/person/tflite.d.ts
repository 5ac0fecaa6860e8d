/** Whoever bundles the program brings the file along. */
declare module '*.tflite' {
  const file: Uint8Array
  export default file
}
