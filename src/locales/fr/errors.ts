export const errors = {
  commandShape: 'La commande doit être un objet dont le champ « type » est un texte.',
  unknownCommand: 'Type de commande inconnu : « {{type}} »',
  invalidPayload: 'Charge utile non valide pour « {{type}} » : {{detail}}',
  duplicateShapeId: "Une forme portant l'identifiant « {{id}} » existe déjà.",
  commandFailed: "Le design n'a pas pu être modifié : {{detail}}",
  outOfReach: "Rien n'a été modifié : des objets ne peuvent pas se trouver aussi loin.",
  designClosed: 'Ce design a été fermé.',
  designChanged: 'Le design a été modifié entre-temps.',
  designsBusy: 'Les designs sont occupés.',
  mergeChooseAnother: 'Choisissez au moins un autre design ouvert à fusionner.',
  nothingToMerge: 'Rien à fusionner.',
}
