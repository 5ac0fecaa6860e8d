export const stitchMenu = {
  mixed: 'Mixte…',
}
