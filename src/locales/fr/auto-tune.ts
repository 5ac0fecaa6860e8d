/**
 * Supplies fixed French messages for when creating or placing design variants cannot go ahead;
 * none takes a placeholder or plural form.
 */
export const autoTune = {
  nothingToStitch: "Rien à broder : toutes les couleurs sont ignorées ou aucun tracé n'a été trouvé.",
  noUsableShapes: 'Aucune forme utilisable après la numérisation.',
  nothingToPlace: 'Cette variante ne contient rien à placer.',
  noLongerThere: "Cette variante n'est plus disponible.",
  alreadyRunning: "Des variantes sont déjà en cours de création. Attendez qu'elles soient prêtes.",
}
