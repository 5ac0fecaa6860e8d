export const curveCorners = {
  already: 'dieser Knoten ist bereits {{kind}}',
  kinds: {
    smooth: 'glatt',
    aCorner: 'eine Ecke',
  },
  endSharp: 'das Ende einer offenen Linie ist immer eine Ecke',
  angleSharp: 'dieser Knoten ist durch seinen Winkel eine Ecke ({{deg}}° oder mehr)',
  straightBlock: 'die Knoten einer eckigen Form sind alle Ecken',
}
