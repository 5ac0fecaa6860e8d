export const lettering = {
  fontMissing:
    "{{font}} n'est pas installée sur cet ordinateur. Le lettrage garde ses points ; choisissez une autre police pour le modifier.",
  scaleNeedsFont:
    "{{font}} n'est pas installée sur cet ordinateur : son lettrage ne peut pas être refait dans une autre taille. Choisissez-lui une autre police dans le panneau « Texte », ou redimensionnez sans lui.",
  // reason : une phrase entière
  fontListUnreadable: "La liste des polices n'a pas pu être lue : {{reason}}",
  outlinesFailed: "Les contours de la police n'ont pas pu être extraits : {{reason}}",
  charactersMissing_one:
    "{{font}} ne contient pas {{chars}} : il n'y a rien à broder. Choisissez une police qui l'a.",
  charactersMissing_other:
    "{{font}} ne contient pas {{chars}} : il n'y a rien à broder. Choisissez une police qui les a.",
  nothingToSew: "Rien à broder. Le texte n'a donné aucune forme.",
  wordGone: "Ce lettrage n'est plus dans le design.",
  notALine:
    'Sélectionnez une ligne dessinée sur le plan de travail (une ligne ouverte) pour y poser un lettrage.',
  newWording: 'Lettrage',
  missingOnOpen_one:
    "Le lettrage de ce design utilise {{fonts}}, qui n'est pas installée sur cet ordinateur. Il garde ses points ; choisissez une police dans le panneau « Texte » pour modifier son texte.",
  missingOnOpen_other:
    'Le lettrage de ce design utilise {{fonts}}, qui ne sont pas installées sur cet ordinateur. Il garde ses points ; choisissez une police dans le panneau « Texte » pour modifier son texte.',
  fontsAnd: '{{rest}} et {{last}}',
}
