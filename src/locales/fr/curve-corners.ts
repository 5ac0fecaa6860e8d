export const curveCorners = {
  already: 'ce nœud est déjà {{kind}}',
  kinds: {
    smooth: 'lisse',
    aCorner: 'un coin',
  },
  endSharp: "l'extrémité d'une ligne ouverte est toujours pointue",
  angleSharp: 'Ce nœud est aigu en raison de son angle ({{deg}} ° ou plus)',
  straightBlock: "Les nœuds d'un bloc rectiligne sont tous des sommets.",
}
