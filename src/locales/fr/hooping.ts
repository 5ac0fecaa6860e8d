export const hooping = {
  noLayout: "Le design n'a aucune disposition de cadres.",
  nothingToSew: "Aucune mise en cadre ne brode quoi que ce soit : le design n'a rien à broder.",
  inNone: 'Aucune mise en cadre ne le brode.',
  label: {
    hooping: 'Mise en cadre {{number}}',
    part: 'Partie {{number}}',
  },
  fileWritten_one: '{{label}} : {{file}} ({{stitches, number}} points, {{count}} couleur)',
  fileWritten_other: '{{label}} : {{file}} ({{stitches, number}} points, {{count}} couleurs)',
  fileNotWritten: '{{label}} : non écrite. {{error}}',
  guideWritten: 'Guide de mise en cadre : {{file}}',
  guideNotWritten: 'Guide de mise en cadre non écrit : {{error}}',
  outside: {
    hooping: 'La mise en cadre {{number}} a des points en dehors du champ de broderie.',
    part: 'La partie {{number}} a des points en dehors du champ de broderie.',
  },
  outsideOfSeveral: {
    hooping: 'Les mises en cadre {{list}} ont des points en dehors du champ de broderie.',
    part: 'Les parties {{list}} ont des points en dehors du champ de broderie.',
  },
  objectsMissing_one:
    "{{count}} objet n'a pas pu être brodé et n'est dans aucun fichier : lancez le contrôle préalable pour savoir lequel.",
  objectsMissing_other:
    "{{count}} objets n'ont pas pu être brodés et ne sont dans aucun fichier : lancez le contrôle préalable pour savoir lesquels.",
  piecesMissing_one:
    "{{count}} objet n'a pas pu être brodé en entier : un de ses morceaux n'est dans aucun fichier.",
  piecesMissing_other:
    "{{count}} objets n'ont pas pu être brodés en entier : certains de leurs morceaux ne sont dans aucun fichier.",
}
