/**
 * Names three tools that reorder the sewing, explains them, and reports in French what a run has
 * changed. The report is put together from smaller texts: branchCount and objectCount each give a
 * counted phrase for "branches" and "objects" in autoBranch, and withTime sets the sewing time
 * behind a finished line given as "done". With 3 runs, 7 objects and trims going from 9 to 2, the
 * autoBranch line ends in "3 suites sans coupe, 7 objets · coupes 9 → 2". The count keys without
 * an ending are found when "count" is not a number, as no plural form is looked up then.
 */
export const sewPath = {
  tools: {
    smartPath: 'Optimiser le parcours',
    autoBranch: 'Relier sans couper le fil',
    optimizeColours: 'Réduire les changements de fil',
  },
  tips: {
    smartPath:
      'Optimiser le parcours. Pour tout le design : chaque couleur est brodée d’une traite, puis chaque objet dans l’ordre, et avec un début et une fin choisis pour qu’il reste le moins de coupes et les trajets sans broder les plus courts. Les déplacements sont cachés sous le fil à venir. Le résultat n’est jamais moins bon qu’avec « Réduire les changements de fil ». Les objets déjà reliés sans coupe restent ensemble. Peut être annulé.',
    autoBranch:
      'Relier sans couper le fil. Les objets d’une même couleur qui se touchent (ou qu’un déplacement caché peut relier) sont brodés d’une traite : leur ordre, leur début et leur fin sont choisis pour que le fil passe sous ce qui reste à broder, sans être coupé. Agit sur les objets sélectionnés ou, si rien ne l’est, sur tout le design. Peut être annulé.',
    optimizeColours:
      'Réduire les changements de fil. Chaque couleur est brodée d’une traite, avec le moins de changements de couleur possible, puis mise dans l’ordre qui demande le moins de coupes. Les objets déjà reliés sans coupe restent ensemble. Peut être annulé.',
  },
  states: {
    working: '{{tool}} : un instant…',
    needTwo: 'Il faut au moins deux objets terminés.',
    selectTwo:
      'Sélectionnez deux objets ou plus d’une même couleur à relier. Si rien n’est sélectionné, l’outil agit sur tout le design.',
    needsTwoColour:
      "Il faut deux objets ou plus d'une même couleur (les groupes faits à la main, les appliqués et les objets fixés à la main sont laissés de côté).",
  },
  hints: {
    twoOfColour: 'il en faut 2 de la même couleur',
    twoObjects: 'il faut 2 objets',
    selection: 'la sélection',
    wholeDesign: 'tout le design',
    fewestTrims: 'tout le design, avec le moins de coupes',
  },
  stop: 'Arrêter',
  mm: '{{value}} mm',
  readout: {
    withTime: '{{done}} · durée {{before}} → {{after}}',
    nothingToBranch:
      "{{name}} · rien à relier ici : les objets d'une même couleur ne se touchent pas, et aucun déplacement caché ne peut les relier",
    unchanged:
      "{{name}} · c'est déjà le meilleur ordre trouvé ; rien n'a changé (coupes {{trims}}, changements de couleur {{colourChanges}})",
    optimizeColours:
      '{{name}} · changements de couleur {{colourBefore}} → {{colourAfter}} · coupes {{trimsBefore}} → {{trimsAfter}}',
    branchCount: '{{count}} suites sans coupe',
    branchCount_one: '{{count}} suite sans coupe',
    branchCount_other: '{{count}} suites sans coupe',
    objectCount: '{{count}} objets',
    objectCount_one: '{{count}} objet',
    objectCount_other: '{{count}} objets',
    autoBranch: '{{name}} · {{branches}}, {{objects}} · coupes {{trimsBefore}} → {{trimsAfter}}',
    smartPath:
      '{{name}} · changements de couleur {{colourBefore}} → {{colourAfter}} · coupes {{trimsBefore}} → {{trimsAfter}} · trajets sans broder {{jumpBefore}} → {{jumpAfter}} · déplacements brodés {{travelBefore}} → {{travelAfter}} · points {{stitchBefore}} → {{stitchAfter}}',
  },
}
