/**
 * Spanish messages for rejected commands and for design operations that could not go ahead.
 * Placeholders such as {{type}}, {{id}} and {{detail}} are matched by name, so a reworded message
 * must keep them spelled exactly; commandShape has none, since a command without a text type has
 * no type to quote.
 */
export const errors = {
  commandShape: 'El comando debe ser un objeto con un campo de texto «type».',
  unknownCommand: 'Tipo de comando desconocido: «{{type}}»',
  invalidPayload: 'Datos no válidos para «{{type}}»: {{detail}}',
  duplicateShapeId: 'Ya existe una forma con el identificador «{{id}}».',
  commandFailed: 'No se ha podido cambiar el diseño: {{detail}}',
  outOfReach: 'No se ha cambiado nada: los objetos no pueden quedar tan lejos.',
  designClosed: 'Ese diseño se ha cerrado.',
  designChanged: 'El diseño ha cambiado mientras tanto.',
  designsBusy: 'Hay algo sin terminar en los diseños abiertos.',
  mergeChooseAnother: 'Elige al menos otro diseño abierto para combinarlo.',
  nothingToMerge: 'No hay nada que combinar.',
}
