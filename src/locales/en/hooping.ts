export const hooping = {
  noLayout: 'The design has no hooping layout.',
}
