export const hooping = {
  noLayout: 'The design has no hooping layout.',
  inNone: 'No hooping sews it.',
}
