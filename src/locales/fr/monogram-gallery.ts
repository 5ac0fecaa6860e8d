export const monogramGallery = {
  groups: {
    classic: 'Classique',
    framed: 'Encadré',
    applique: 'Appliqué',
    names: 'Prénom',
  },
  shapes: {
    circle: 'Cercle',
    oval: 'Ovale',
    scallop: 'Festons',
    flower: 'Fleur',
    diamond: 'Losange',
    shield: 'Blason',
    hexagon: 'Hexagone',
    plaque: 'Plaque',
    heart: 'Cœur',
    star: 'Étoile',
    bubble: 'Bulle',
    roundRect: 'Rectangle arrondi',
  },
  templates: {
    classic: {
      label: 'Classique',
      hint: 'Trois lettres à empattement, celle du milieu plus grande : prénom · NOM · second prénom.',
    },
    script: {
      label: 'Manuscrit',
      hint: 'Trois lettres manuscrites entrelacées, celle du milieu brodée en dernier, par-dessus les autres.',
    },
    varsity: {
      label: 'Universitaire',
      hint: 'Trois lettres sportives, de la même taille.',
    },
    stacked: {
      label: 'Superposé',
      hint: "Une grande initiale, avec deux petites lettres l'une sur l'autre à côté.",
    },
    initial: {
      label: 'Initiale',
      hint: 'Une lettre à empattement.',
    },
    scriptInitial: {
      label: 'Initiale manuscrite',
      hint: 'Une lettre manuscrite.',
    },
    gothicInitial: {
      label: 'Initiale gothique',
      hint: 'Une initiale en lettre gothique.',
    },
    pair: {
      label: 'Paire',
      hint: 'Deux lettres, avec un petit losange entre elles.',
    },
    ring: {
      label: 'Anneau',
      hint: 'Trois lettres dans un cercle de satin.',
    },
    doubleRing: {
      label: 'Double anneau',
      hint: 'Une lettre dans deux cercles.',
    },
    scallop: {
      label: 'Festons',
      hint: 'Une lettre manuscrite dans un cercle à festons.',
    },
    oval: {
      label: 'Ovale',
      hint: 'Trois lettres dans un large ovale.',
    },
    diamond: {
      label: 'Losange',
      hint: 'Trois lettres dans un losange, celle du milieu plus haute.',
    },
    crest: {
      label: 'Blason',
      hint: 'Une lettre dans un blason.',
    },
    hexagon: {
      label: 'Hexagone',
      hint: 'Une lettre sportive dans un hexagone.',
    },
    plaque: {
      label: 'Plaque',
      hint: 'Trois lettres dans une plaque aux coins découpés.',
    },
    laurel: {
      label: 'Laurier',
      hint: 'Une lettre entre deux branches de laurier.',
    },
    dottedRing: {
      label: 'Anneau de perles',
      hint: 'Une lettre manuscrite dans un anneau de perles de satin.',
    },
    appCircle: {
      label: 'Cercle',
      hint: 'Un cercle en appliqué, avec une lettre dessus.',
    },
    appScallop: {
      label: 'Festons',
      hint: 'Un cercle à festons en appliqué, avec une lettre manuscrite.',
    },
    appHeart: {
      label: 'Cœur',
      hint: 'Un cœur en appliqué, avec une lettre dessus.',
    },
    appShield: {
      label: 'Blason',
      hint: 'Un blason en appliqué, avec une lettre sportive.',
    },
    appFlower: {
      label: 'Fleur',
      hint: 'Une fleur en appliqué, avec une lettre manuscrite.',
    },
    appBubble: {
      label: 'Bulle',
      hint: 'Une bulle en appliqué, avec une lettre manuscrite.',
    },
    appStar: {
      label: 'Étoile',
      hint: 'Une étoile en appliqué, avec une lettre sportive.',
    },
    appLetter: {
      label: 'Lettre en tissu',
      hint: 'La lettre elle-même est en tissu : un appliqué épais et arrondi.',
    },
    nameAcross: {
      label: 'Prénom en travers',
      hint: 'Une grande initiale légère, avec le prénom brodé en travers.',
    },
    archedName: {
      label: 'Prénom en arc',
      hint: "Un anneau avec l'initiale, et le prénom en arc au-dessus.",
    },
    banner: {
      label: 'Bannière',
      hint: 'Une initiale épaisse sur un ruban qui porte le prénom.',
    },
    splitLetter: {
      label: 'Lettre coupée',
      hint: 'Une lettre coupée par une bande, avec le prénom dans la bande.',
    },
    letterAndName: {
      label: 'Lettre et prénom',
      hint: 'La lettre en appliqué, avec le prénom en travers.',
    },
    namePlate: {
      label: 'Plaque au prénom',
      hint: 'Le prénom dans une plaque arrondie.',
    },
  },
}
