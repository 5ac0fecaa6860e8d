export const batch = {
  alreadyRunning: 'Un traitement par lots est déjà en cours.',
  noColors: "La segmentation n'a trouvé aucune couleur.",
  noShapes: "La vectorisation n'a donné aucune forme.",
  noUsableShapes:
    'Aucune forme utilisable après la vectorisation (tous les contours sont trop petits ou réduits à rien).',
  svgNoRegions:
    'Aucune zone pouvant être cousue dans ce SVG. Il ne contient peut-être que du texte, des images ou des dégradés.',
  svgTooSmall: 'Toutes les zones de ce SVG étaient trop petites pour être cousues.',
  svgNoObjects: "Aucune zone de ce SVG n'a pu devenir un objet.",
  artboardNote:
    "Le premier objet couvre tout le plan de travail (c'est le fond de l'illustration) : il sera cousu comme un bloc plein si vous ne le supprimez pas.",
  cannotReadFolder: "Impossible de lire le dossier d'entrée : {{detail}}",
  noInputFiles: "Aucun fichier PNG, JPG, BMP ou SVG n'a été trouvé dans le dossier d'entrée.",
  nothingToExport: 'Aucune forme à coudre après le traitement. Rien à exporter.',
  unstitched_one: "{{count}} objet n'a pas pu être cousu et manque dans le fichier {{format}}.",
  unstitched_other: "{{count}} objets n'ont pas pu être cousus et manquent dans le fichier {{format}}.",
}
