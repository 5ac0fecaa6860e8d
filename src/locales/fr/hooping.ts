export const hooping = {
  noLayout: "Le design n'a aucune disposition de cerceaux.",
  nothingToSew: "Aucune position au cerceau ne coud quoi que ce soit : le design n'a rien à coudre.",
  inNone: 'Aucune position au cerceau ne le coud.',
  label: {
    hooping: 'Position au cerceau {{number}}',
    part: 'Partie {{number}}',
  },
  fileWritten_one: '{{label}} : {{file}} ({{stitches, number}} points, {{count}} couleur)',
  fileWritten_other: '{{label}} : {{file}} ({{stitches, number}} points, {{count}} couleurs)',
  fileNotWritten: '{{label}} : non écrite. {{error}}',
  guideWritten: 'Guide de mise en cerceau : {{file}}',
  guideNotWritten: 'Guide de mise en cerceau non écrit : {{error}}',
  outside: {
    hooping: 'La position au cerceau {{number}} coud des points en dehors de la zone du cerceau.',
    part: 'La partie {{number}} coud des points en dehors de la zone du cerceau.',
  },
  outsideOfSeveral: {
    hooping: 'Les positions au cerceau {{list}} cousent des points en dehors de la zone du cerceau.',
    part: 'Les parties {{list}} cousent des points en dehors de la zone du cerceau.',
  },
  objectsMissing_one:
    "{{count}} objet n'a pas pu être cousu et n'est dans aucun fichier : lancez le contrôle préalable pour savoir lequel.",
  objectsMissing_other:
    "{{count}} objets n'ont pas pu être cousus et ne sont dans aucun fichier : lancez le contrôle préalable pour savoir lesquels.",
  piecesMissing_one:
    "{{count}} objet n'a pas pu être cousu en entier : un de ses morceaux n'est dans aucun fichier.",
  piecesMissing_other:
    "{{count}} objets n'ont pas pu être cousus en entier : certains de leurs morceaux ne sont dans aucun fichier.",
}
