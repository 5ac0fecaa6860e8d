/**
 * Words the Spanish prompt shown before unsaved changes would be lost. The doing texts are
 * lower-case infinitives because they land inside beforeDoing, giving "¿Qué te gustaría hacer
 * antes de cerrarlo?". The <0> pair marks the part of the sentence that gets its own element, so
 * both tags must stay around the title.
 */
export const unsaved = {
  title: 'Cambios no guardados',
  previewAlt: 'Vista previa de «{{title}}»',
  hasChanges: '«<0>{{title}}</0>» tiene cambios sin guardar.',
  // doing: uno de los textos de abajo
  beforeDoing: '¿Qué te gustaría hacer antes de {{doing}}?',
  save: 'Guardar',
  saveSub: 'Guarda el diseño y continúa.',
  discard: 'No guardar',
  discardSub: 'Descarta los cambios sin guardar.',
  cancelBtn: 'Cancelar',
  cancelSub: 'Vuelve al diseño.',
  doing: {
    closingIt: 'cerrarlo',
    quitting: 'salir',
  },
}
