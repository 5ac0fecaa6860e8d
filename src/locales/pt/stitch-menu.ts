export const stitchMenu = {
  mixed: 'Misto…',
}
