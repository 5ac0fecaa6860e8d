/**
 * Names the groups, outline shapes and templates of the monogram gallery in Spanish. Each template
 * pairs a short label with a hint that describes its letters and decoration. Labels are not
 * unique: «Festón» is a shape, a satin template (scallop) and an appliqué template (appScallop),
 * and «Clásico» is both a group and a template, so code has to tell entries apart by key and never
 * by the displayed text. The hints also state facts about the layout, such as the surname letter
 * being larger in classic or the middle letter being sewn last in script; if a template's geometry
 * or sewing order changes, its hint must change with it.
 */
export const monogramGallery = {
  groups: {
    classic: 'Clásico',
    framed: 'Marco',
    applique: 'Aplique',
    names: 'Nombre',
  },
  shapes: {
    circle: 'Círculo',
    oval: 'Óvalo',
    scallop: 'Festón',
    flower: 'Flor',
    diamond: 'Rombo',
    shield: 'Escudo',
    hexagon: 'Hexágono',
    plaque: 'Placa',
    heart: 'Corazón',
    star: 'Estrella',
    bubble: 'Bocadillo',
    roundRect: 'Rectángulo redondeado',
  },
  templates: {
    classic: {
      label: 'Clásico',
      hint: 'Tres letras con serifas: nombre · APELLIDO · segundo nombre. La del apellido es más grande.',
    },
    script: {
      label: 'Caligráfico',
      hint: 'Tres letras caligráficas entrelazadas; la del centro se borda al final y queda encima.',
    },
    varsity: {
      label: 'Universitario',
      hint: 'Tres letras deportivas, todas del mismo tamaño.',
    },
    stacked: {
      label: 'Apilado',
      hint: 'Una inicial grande, con dos letras pequeñas apiladas al lado.',
    },
    initial: {
      label: 'Inicial',
      hint: 'Una letra con serifas.',
    },
    scriptInitial: {
      label: 'Inicial caligráfica',
      hint: 'Una letra caligráfica.',
    },
    gothicInitial: {
      label: 'Inicial gótica',
      hint: 'Una inicial en letra gótica.',
    },
    pair: {
      label: 'Pareja',
      hint: 'Dos letras con un pequeño rombo entre ellas.',
    },
    ring: {
      label: 'Anillo',
      hint: 'Tres letras en un círculo de satén.',
    },
    doubleRing: {
      label: 'Anillo doble',
      hint: 'Una letra dentro de dos círculos.',
    },
    scallop: {
      label: 'Festón',
      hint: 'Una letra caligráfica en un círculo con festón.',
    },
    oval: {
      label: 'Óvalo',
      hint: 'Tres letras en un óvalo ancho.',
    },
    diamond: {
      label: 'Rombo',
      hint: 'Tres letras en un rombo, la del centro más alta.',
    },
    crest: {
      label: 'Blasón',
      hint: 'Una letra en un escudo.',
    },
    hexagon: {
      label: 'Hexágono',
      hint: 'Una letra deportiva en un hexágono.',
    },
    plaque: {
      label: 'Placa',
      hint: 'Tres letras en una placa con las esquinas recortadas.',
    },
    laurel: {
      label: 'Laurel',
      hint: 'Una letra entre dos ramas de laurel.',
    },
    dottedRing: {
      label: 'Anillo de perlas',
      hint: 'Una letra caligráfica en un anillo de perlas de satén.',
    },
    appCircle: {
      label: 'Círculo',
      hint: 'Un aplique redondo con una letra encima.',
    },
    appScallop: {
      label: 'Festón',
      hint: 'Un aplique redondo con festón y una letra caligráfica.',
    },
    appHeart: {
      label: 'Corazón',
      hint: 'Un aplique de corazón con una letra encima.',
    },
    appShield: {
      label: 'Escudo',
      hint: 'Un aplique de escudo con una letra deportiva.',
    },
    appFlower: {
      label: 'Flor',
      hint: 'Un aplique de flor con una letra caligráfica.',
    },
    appBubble: {
      label: 'Bocadillo',
      hint: 'Un aplique de bocadillo con una letra caligráfica.',
    },
    appStar: {
      label: 'Estrella',
      hint: 'Un aplique de estrella con una letra deportiva.',
    },
    appLetter: {
      label: 'Letra de tela',
      hint: 'La propia letra es de tela: un aplique grueso y redondeado.',
    },
    nameAcross: {
      label: 'Nombre cruzado',
      hint: 'Una inicial grande y ligera, con el nombre bordado encima.',
    },
    archedName: {
      label: 'Nombre en arco',
      hint: 'Un anillo con la inicial y el nombre en arco por encima.',
    },
    banner: {
      label: 'Cinta',
      hint: 'Una inicial gruesa sobre una cinta que lleva el nombre.',
    },
    splitLetter: {
      label: 'Letra partida',
      hint: 'Una letra partida por una banda que lleva el nombre.',
    },
    letterAndName: {
      label: 'Letra y nombre',
      hint: 'La letra en aplique, con el nombre encima.',
    },
    namePlate: {
      label: 'Placa con nombre',
      hint: 'El nombre en una placa redondeada.',
    },
  },
}
