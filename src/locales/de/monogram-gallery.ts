export const monogramGallery = {
  groups: {
    classic: 'Klassisch',
    framed: 'Gerahmt',
    applique: 'Applikation',
    names: 'Namen',
  },
  shapes: {
    circle: 'Kreis',
    oval: 'Oval',
    scallop: 'Bogenkante',
    flower: 'Blüte',
    diamond: 'Raute',
    shield: 'Schild',
    hexagon: 'Sechseck',
    plaque: 'Plakette',
    heart: 'Herz',
    star: 'Stern',
    bubble: 'Sprechblase',
    roundRect: 'Abgerundetes Rechteck',
  },
  templates: {
    classic: {
      label: 'Klassisch',
      hint: 'Drei Buchstaben mit Serifen, der Nachname größer in der Mitte: Vorname · NACHNAME · 2. Vorname.',
    },
    script: {
      label: 'Schreibschrift',
      hint: 'Drei verschlungene Buchstaben in Schreibschrift; der mittlere wird zuletzt gestickt und liegt obenauf.',
    },
    varsity: {
      label: 'College',
      hint: 'Drei Blockbuchstaben im College-Stil, alle gleich groß.',
    },
    stacked: {
      label: 'Gestapelt',
      hint: 'Eine große Initiale, daneben zwei kleine Buchstaben übereinander.',
    },
    initial: {
      label: 'Initiale',
      hint: 'Ein Buchstabe mit Serifen.',
    },
    scriptInitial: {
      label: 'Geschwungene Initiale',
      hint: 'Ein Buchstabe in Schreibschrift.',
    },
    gothicInitial: {
      label: 'Gotische Initiale',
      hint: 'Eine Initiale in Fraktur.',
    },
    pair: {
      label: 'Paar',
      hint: 'Zwei Buchstaben, dazwischen eine kleine Raute.',
    },
    ring: {
      label: 'Ring',
      hint: 'Drei Buchstaben in einem Kreis aus Satin.',
    },
    doubleRing: {
      label: 'Doppelring',
      hint: 'Ein Buchstabe in zwei Kreisen.',
    },
    scallop: {
      label: 'Bogenkante',
      hint: 'Ein Buchstabe in Schreibschrift in einem Kreis mit Bogenkante.',
    },
    oval: {
      label: 'Oval',
      hint: 'Drei Buchstaben in einem breiten Oval.',
    },
    diamond: {
      label: 'Raute',
      hint: 'Drei Buchstaben in einer Raute, der mittlere am höchsten.',
    },
    crest: {
      label: 'Wappen',
      hint: 'Ein Buchstabe in einem Schild.',
    },
    hexagon: {
      label: 'Sechseck',
      hint: 'Ein College-Buchstabe in einem Sechseck.',
    },
    plaque: {
      label: 'Plakette',
      hint: 'Drei Buchstaben in einer Plakette mit ausgeschnittenen Ecken.',
    },
    laurel: {
      label: 'Lorbeer',
      hint: 'Ein Buchstabe zwischen zwei Lorbeerzweigen.',
    },
    dottedRing: {
      label: 'Perlenring',
      hint: 'Ein Buchstabe in Schreibschrift in einem Ring aus Satinperlen.',
    },
    appCircle: {
      label: 'Kreis',
      hint: 'Ein applizierter Kreis mit einem Buchstaben darauf.',
    },
    appScallop: {
      label: 'Bogenkante',
      hint: 'Ein applizierter Kreis mit Bogenkante und einem Buchstaben in Schreibschrift.',
    },
    appHeart: {
      label: 'Herz',
      hint: 'Ein appliziertes Herz mit einem Buchstaben darauf.',
    },
    appShield: {
      label: 'Schild',
      hint: 'Ein applizierter Schild mit einem College-Buchstaben.',
    },
    appFlower: {
      label: 'Blüte',
      hint: 'Eine applizierte Blüte mit einem Buchstaben in Schreibschrift.',
    },
    appBubble: {
      label: 'Sprechblase',
      hint: 'Eine applizierte Sprechblase mit einem Buchstaben in Schreibschrift.',
    },
    appStar: {
      label: 'Stern',
      hint: 'Ein applizierter Stern mit einem College-Buchstaben.',
    },
    appLetter: {
      label: 'Stoffbuchstabe',
      hint: 'Der Buchstabe selbst ist aus Stoff: kräftig, rund und appliziert.',
    },
    nameAcross: {
      label: 'Name darüber',
      hint: 'Eine große, leichte Initiale, über die der Name gestickt ist.',
    },
    archedName: {
      label: 'Name im Bogen',
      hint: 'Ein Ring mit der Initiale, der Name im Bogen darüber.',
    },
    banner: {
      label: 'Banner',
      hint: 'Eine kräftige Initiale über einem Band, das den Namen trägt.',
    },
    splitLetter: {
      label: 'Geteilter Buchstabe',
      hint: 'Ein Blockbuchstabe, von einem Band geteilt, in dem der Name steht.',
    },
    letterAndName: {
      label: 'Buchstabe und Name',
      hint: 'Der applizierte Buchstabe mit dem Namen darüber.',
    },
    namePlate: {
      label: 'Namensschild',
      hint: 'Der Name in einem abgerundeten Schild.',
    },
  },
}
