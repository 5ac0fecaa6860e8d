export const curveCorners = {
  already: 'ce nœud est déjà {{kind}}',
  kinds: {
    smooth: 'lisse',
    aCorner: 'un angle',
  },
  endSharp: "l'extrémité d'une ligne ouverte est toujours pointue",
  angleSharp: 'ce nœud est pointu à cause de son angle ({{deg}}° ou plus)',
  straightBlock: 'les nœuds d’un polygone sont tous des angles',
}
