/**
 * Holds the Portuguese names for the monogram gallery in three sets: group headings, outline
 * shapes, and templates with a label and a one-sentence hint. The sets are separate namespaces, so
 * a key such as oval, diamond or scallop can appear in both shapes and templates, and a rename in
 * one does not reach the other. Labels are not unique either: scallop and appScallop are both
 * “Festonê”, and only the hint tells the satin ring from the appliqué, so code must identify a
 * template by its key and not by its label. Hints state facts about the design, such as the number
 * of letters, which one is larger or what is sewn last, and must change when the template does. In
 * classic, the capitals in “SOBRENOME” mirror the larger middle letter.
 */
export const monogramGallery = {
  groups: {
    classic: 'Clássicos',
    framed: 'Moldura',
    applique: 'Aplique',
    names: 'Nomes',
  },
  shapes: {
    circle: 'Círculo',
    oval: 'Oval',
    scallop: 'Festonê',
    flower: 'Flor',
    diamond: 'Losango',
    shield: 'Escudo',
    hexagon: 'Hexágono',
    plaque: 'Placa',
    heart: 'Coração',
    star: 'Estrela',
    bubble: 'Balão de fala',
    roundRect: 'Retângulo arredondado',
  },
  templates: {
    classic: {
      label: 'Clássico',
      hint: 'Três letras com serifa: nome · SOBRENOME · nome do meio. A do sobrenome é maior.',
    },
    script: {
      label: 'Cursivo',
      hint: 'Três letras cursivas entrelaçadas; a do meio é bordada por último e fica por cima.',
    },
    varsity: {
      label: 'Universitário',
      hint: 'Três letras esportivas, todas do mesmo tamanho.',
    },
    stacked: {
      label: 'Empilhado',
      hint: 'Uma inicial grande, com duas letras pequenas empilhadas ao lado.',
    },
    initial: {
      label: 'Inicial',
      hint: 'Uma letra com serifa.',
    },
    scriptInitial: {
      label: 'Inicial cursiva',
      hint: 'Uma letra cursiva.',
    },
    gothicInitial: {
      label: 'Inicial gótica',
      hint: 'Uma inicial em letra gótica.',
    },
    pair: {
      label: 'Par',
      hint: 'Duas letras com um pequeno losango entre elas.',
    },
    ring: {
      label: 'Anel',
      hint: 'Três letras em um círculo de cetim.',
    },
    doubleRing: {
      label: 'Anel duplo',
      hint: 'Uma letra dentro de dois círculos.',
    },
    scallop: {
      label: 'Festonê',
      hint: 'Uma letra cursiva em um círculo com festonê.',
    },
    oval: {
      label: 'Oval',
      hint: 'Três letras em um oval largo.',
    },
    diamond: {
      label: 'Losango',
      hint: 'Três letras em um losango, a do meio mais alta.',
    },
    crest: {
      label: 'Brasão',
      hint: 'Uma letra em um escudo.',
    },
    hexagon: {
      label: 'Hexágono',
      hint: 'Uma letra esportiva em um hexágono.',
    },
    plaque: {
      label: 'Placa',
      hint: 'Três letras em uma placa com os cantos recortados.',
    },
    laurel: {
      label: 'Louro',
      hint: 'Uma letra entre dois ramos de louro.',
    },
    dottedRing: {
      label: 'Anel de pérolas',
      hint: 'Uma letra cursiva em um anel de pérolas de cetim.',
    },
    appCircle: {
      label: 'Círculo',
      hint: 'Um aplique redondo com uma letra em cima.',
    },
    appScallop: {
      label: 'Festonê',
      hint: 'Um aplique redondo com festonê e uma letra cursiva.',
    },
    appHeart: {
      label: 'Coração',
      hint: 'Um aplique de coração com uma letra em cima.',
    },
    appShield: {
      label: 'Escudo',
      hint: 'Um aplique de escudo com uma letra esportiva.',
    },
    appFlower: {
      label: 'Flor',
      hint: 'Um aplique de flor com uma letra cursiva.',
    },
    appBubble: {
      label: 'Balão de fala',
      hint: 'Um aplique de balão de fala com uma letra cursiva.',
    },
    appStar: {
      label: 'Estrela',
      hint: 'Um aplique de estrela com uma letra esportiva.',
    },
    appLetter: {
      label: 'Letra de tecido',
      hint: 'A própria letra é de tecido: um aplique grosso e arredondado.',
    },
    nameAcross: {
      label: 'Nome cruzado',
      hint: 'Uma inicial grande e leve, com o nome bordado por cima.',
    },
    archedName: {
      label: 'Nome em arco',
      hint: 'Um anel com a inicial e o nome em arco por cima.',
    },
    banner: {
      label: 'Faixa',
      hint: 'Uma inicial grossa sobre uma fita que leva o nome.',
    },
    splitLetter: {
      label: 'Letra dividida',
      hint: 'Uma letra dividida por uma faixa que leva o nome.',
    },
    letterAndName: {
      label: 'Letra e nome',
      hint: 'A letra em aplique, com o nome por cima.',
    },
    namePlate: {
      label: 'Placa com nome',
      hint: 'O nome em uma placa arredondada.',
    },
  },
}
