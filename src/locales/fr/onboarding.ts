/**
 * Supplies the French text for two first-run flows: a setup with units, look and machine choices,
 * and a guided tour whose steps each carry an eyebrow, a title and a text. Strings are looked up
 * by key path, so the nesting and the names inside double braces must stay as they are while the
 * wording may change. Values are filled in at display time: step 2 with total 3 gives
 * "Configuration · Étape 2 sur 3". In the shortcut hints only the last key is a value; "Ctrl" and
 * "Maj" are fixed text. Menu names quoted in sentences must match the labels the user sees.
 */
export const onboarding = {
  setup: {
    stepLabel: 'Configuration · Étape {{step}} sur {{total}}',
    skip: 'Passer la configuration',
    back: 'Retour',
    finish: 'Terminer',
    continue: 'Continuer',
    units: {
      title: 'Comment préférez-vous mesurer ?',
      text: "Les tailles, les règles et les cadres s'affichent dans cette unité. Vos designs sont les mêmes, quel que soit votre choix.",
      ariaLabel: 'Unités',
      example: 'Cadre de 100 mm : {{size}}',
    },
    look: {
      title: 'Choisissez une apparence',
      text: "Vous pourrez choisir plus tard parmi dix thèmes et couleurs de bouton dans « Paramètres de l'application » › « Apparence ».",
      ariaLabel: 'Thème',
      linen: {
        name: 'Clair',
        text: 'Blanc chaud, agréable en plein jour',
      },
      graphite: {
        name: 'Sombre',
        text: 'Anthracite neutre, les fils dans leur vraie couleur',
      },
    },
    machine: {
      title: 'Sur quelle machine brodez-vous ?',
      text: "Son format de fichier sera coché à chaque exportation. Vous pouvez le modifier à tout moment dans « Paramètres de l'application ».",
      ariaLabel: 'Machine',
      unsure: 'Je ne sais pas encore',
      unsureDetail: 'PES et DST',
    },
  },
  tour: {
    welcome: {
      eyebrow: 'Visite rapide',
      title: 'Bienvenue dans Quendle Studio',
      text: "Une minute pour voir comment Quendle Studio vous mène d'une image à un fichier que votre machine peut broder.",
    },
    start: {
      eyebrow: '1 · Commencer',
      title: 'Partez de ce que vous voulez',
      text: "« Nouveau design » vous permet de numériser une image, d'ouvrir un fichier de broderie, de partir d'un modèle, ou de composer un monogramme ou une broderie photo.",
      hint: 'Fichier › Nouveau design…  ·  Ctrl+Maj+{{key.new}}',
    },
    shape: {
      eyebrow: '2 · Façonner',
      title: 'Donnez forme à vos points',
      text: 'Dessinez et modifiez des objets, ajoutez du lettrage et choisissez les types de point. Les outils de correction automatique, à droite, règlent les problèmes courants en un clic.',
    },
    check: {
      eyebrow: '3 · Vérifier',
      title: 'Voyez le résultat avant de broder',
      text: "Passez d'une vue à l'autre (Aplats, Points, Réaliste, Contours) et lancez le contrôle préalable pour repérer les zones trop denses et les points minuscules ou trop longs avant d'exporter.",
    },
    export: {
      eyebrow: '4 · Exporter',
      title: 'Envoyez le design à votre machine',
      text: "« Exporter sous… » écrit en PES, DST, JEF, VP3 et {{others, number}} autres formats. « Convertir » fait passer des dossiers entiers d'un format à un autre.",
      hint: 'Fichier › Exporter sous…  ·  Ctrl+{{key.export}}',
    },
    help: {
      eyebrow: 'Aide',
      title: "Besoin d'aide ? Appuyez sur F1",
      text: "Presque partout dans l'application, F1 ouvre le guide de l'outil ou de l'écran où vous êtes.",
      textOfKeys:
        "Presque partout dans l'application, F1 montre comment se servir des outils et quelles touches existent.",
      hint: 'F1 · Aide contextuelle',
    },
    replay: 'Vous pouvez refaire cette visite à tout moment avec « Aide » › « Visite rapide ».',
    skip: 'Passer la visite',
    stepsAriaLabel: 'Étapes de la visite',
    stepAriaLabel: 'Étape {{n}} : {{title}}',
    back: 'Retour',
    next: 'Suivant',
    showMe: 'Montrez-moi',
    startDesigning: 'Commencer à créer',
  },
}
