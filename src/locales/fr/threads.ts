/**
 * Words in French how near a thread colour comes to the one wanted, in four steps from very close
 * to far, and labels the nearest threads found in other charts. moreCharts counts the charts that
 * are left over: 1 gives "+1 autre graphique", 3 gives "+3 autres graphiques". The foot tells the
 * user that the match is calculated from the installed charts and is not an official equivalence,
 * so a new wording must keep that limit.
 */
export const threads = {
  quality: {
    exact: 'très proche',
    close: 'proche',
    approximate: 'approximatif',
    outOfGamut: 'loin',
  },
  nearestOther: 'Le plus proche dans vos autres graphiques',
  nearestCharts: 'Le plus proche dans vos graphiques',
  moreCharts_one: '+{{count}} autre graphique',
  moreCharts_other: '+{{count}} autres graphiques',
  noneFound: 'Aucun fil {{chart}} ne contient « {{search}} » dans son code ou son nom.',
  notInstalled: "Le tableau de fils de ce design, « {{chart}} », n'est pas installé sur cet ordinateur.",
  noCharts: "Aucun autre tableau de fils n'est installé.",
  foot: "J'ai fait le calcul à partir des nuanciers disponibles sur cet ordinateur. Il s'agit de la couleur la plus proche dans chaque nuancier, ce n'est pas une correspondance officielle.",
}
