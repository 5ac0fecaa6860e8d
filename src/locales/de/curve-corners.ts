export const curveCorners = {
  already: 'Dieser Knoten ist bereits {{kind}}',
  kinds: {
    smooth: 'glatt',
    aCorner: 'eine Ecke',
  },
  endSharp: 'Das Ende einer offenen Linie ist immer spitz.',
  angleSharp: 'Dieser Knoten ist aufgrund seines Winkels spitz ({{deg}}° oder mehr)',
  straightBlock: 'Die Knoten eines geraden Blocks sind alle Ecken.',
}
