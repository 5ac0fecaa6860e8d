export const curveCorners = {
  already: 'este nó já é {{kind}}',
  kinds: {
    smooth: 'suave',
    aCorner: 'um canto',
  },
  endSharp: 'a ponta de uma linha aberta é sempre um canto',
  angleSharp: 'este nó é um canto por causa do ângulo ({{deg}}° ou mais)',
  straightBlock: 'todos os nós de um polígono são cantos',
}
