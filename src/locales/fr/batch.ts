export const batch = {
  alreadyRunning: "La numérisation d'un dossier est déjà en cours.",
  noColors: "Aucune couleur n'a été trouvée dans cette image.",
  noShapes: "Cette image n'a donné aucune forme.",
  noUsableShapes:
    "Cette image n'a donné aucune forme utilisable : toutes sont trop petites pour être brodées.",
  svgNoRegions:
    'Aucune zone pouvant être brodée dans ce SVG. Il ne contient peut-être que du texte, des images ou des dégradés.',
  svgTooSmall: 'Toutes les zones de ce SVG étaient trop petites pour être brodées.',
  svgNoObjects: "Aucune zone de ce SVG n'a pu devenir un objet.",
  artboardNote:
    'Le premier objet se trouve derrière tous les autres : si ce n’est que l’arrière-plan, supprimez-le, sinon toute sa surface sera brodée.',
  cannotReadFolder: "Impossible de lire le dossier d'entrée : {{detail}}",
  noInputFiles: "Aucun fichier PNG, JPG, BMP ou SVG n'a été trouvé dans le dossier d'entrée.",
  nothingToExport: 'Aucune forme à broder après le traitement. Rien à exporter.',
  unstitched_one: "{{count}} objet n'a pas pu être brodé et manque dans le fichier {{format}}.",
  unstitched_other: "{{count}} objets n'ont pas pu être brodés et manquent dans le fichier {{format}}.",
}
