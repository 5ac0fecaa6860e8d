// What the gallery of monograms offers: its templates, their groups, and the shapes of frames.

export const monogramGallery = {
  groups: {
    classic: 'Classic',
    framed: 'Framed',
    applique: 'Appliqué',
    names: 'Names',
  },
  shapes: {
    circle: 'Circle',
    oval: 'Oval',
    scallop: 'Scallop',
    flower: 'Flower',
    diamond: 'Diamond',
    shield: 'Shield',
    hexagon: 'Hexagon',
    plaque: 'Plaque',
    heart: 'Heart',
    star: 'Star',
    bubble: 'Speech bubble',
    roundRect: 'Rounded rectangle',
  },
  templates: {
    classic: {
      label: 'Classic',
      hint: 'Three serif letters, the middle one larger: first · SURNAME · middle.',
    },
    script: {
      label: 'Script',
      hint: 'Three script letters overlapping, the middle one sewn last so it sits on top.',
    },
    varsity: {
      label: 'Varsity',
      hint: 'Three athletic block letters, all one size.',
    },
    stacked: {
      label: 'Stacked',
      hint: 'A large initial with two small letters stacked beside it.',
    },
    initial: {
      label: 'Initial',
      hint: 'One serif letter.',
    },
    scriptInitial: {
      label: 'Script Initial',
      hint: 'One script letter.',
    },
    gothicInitial: {
      label: 'Gothic Initial',
      hint: 'One blackletter initial.',
    },
    pair: {
      label: 'Pair',
      hint: 'Two letters with a small diamond between them.',
    },
    ring: {
      label: 'Ring',
      hint: 'Three letters in a satin circle.',
    },
    doubleRing: {
      label: 'Double Ring',
      hint: 'One letter inside two circles.',
    },
    scallop: {
      label: 'Scallop',
      hint: 'One script letter in a scalloped circle.',
    },
    oval: {
      label: 'Oval',
      hint: 'Three letters in a wide oval.',
    },
    diamond: {
      label: 'Diamond',
      hint: 'Three letters in a diamond, the middle one tallest.',
    },
    crest: {
      label: 'Crest',
      hint: 'One letter in a shield.',
    },
    hexagon: {
      label: 'Hexagon',
      hint: 'One athletic letter in a hexagon.',
    },
    plaque: {
      label: 'Plaque',
      hint: 'Three letters in a plaque with cut corners.',
    },
    laurel: {
      label: 'Laurel',
      hint: 'One letter between two laurel branches.',
    },
    dottedRing: {
      label: 'Dotted Ring',
      hint: 'One script letter inside a ring of satin beads.',
    },
    appCircle: {
      label: 'Circle',
      hint: 'An appliqué circle with a letter on it.',
    },
    appScallop: {
      label: 'Scallop',
      hint: 'An appliqué scalloped circle with a script letter.',
    },
    appHeart: {
      label: 'Heart',
      hint: 'An appliqué heart with a letter on it.',
    },
    appShield: {
      label: 'Shield',
      hint: 'An appliqué shield with an athletic letter.',
    },
    appFlower: {
      label: 'Flower',
      hint: 'An appliqué flower with a script letter.',
    },
    appBubble: {
      label: 'Speech Bubble',
      hint: 'An appliqué speech bubble with a script letter.',
    },
    appStar: {
      label: 'Star',
      hint: 'An appliqué star with an athletic letter.',
    },
    appLetter: {
      label: 'Appliqué Letter',
      hint: 'The letter itself is the fabric: a bold, rounded appliqué letter.',
    },
    nameAcross: {
      label: 'Name Across',
      hint: 'A large, light initial with the name sewn across it.',
    },
    archedName: {
      label: 'Arched Name',
      hint: 'A ring with the initial, the name arched over the top.',
    },
    banner: {
      label: 'Banner',
      hint: 'A bold initial over a ribbon that carries the name.',
    },
    splitLetter: {
      label: 'Split Letter',
      hint: 'A block letter split by a band, with the name in the band.',
    },
    letterAndName: {
      label: 'Letter and Name',
      hint: 'The appliqué letter with the name across it.',
    },
    namePlate: {
      label: 'Name Plate',
      hint: 'The name in a rounded plate.',
    },
  },
}
