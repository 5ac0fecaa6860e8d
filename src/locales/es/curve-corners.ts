export const curveCorners = {
  already: 'este nodo ya es {{kind}}',
  kinds: {
    smooth: 'suave',
    aCorner: 'una esquina',
  },
  endSharp: 'el extremo de una línea abierta siempre es una esquina',
  angleSharp: 'este nodo es una esquina por su ángulo ({{deg}}° o más)',
  straightBlock: 'todos los nodos de un polígono son esquinas',
}
