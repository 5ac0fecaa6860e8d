/**
 * Builds the French note about lettering that was resized below a size limit. wordEntry writes one
 * word with its new and old size, andJoin and more close a list of such entries, and the list goes
 * into note. The key after "Ctrl+" needs no value from the caller, because the lookup supplies
 * "key" by default.
 */
export const smallLettering = {
  wordEntry: '{{word}} {{after}} (avant : {{before}})',
  more: '{{list}} et {{count}} autres',
  more_one: '{{list}} et {{count}} autre',
  more_other: '{{list}} et {{count}} autres',
  andJoin: '{{rest}} et {{last}}',
  note: 'Redimensionné à moins de {{limit}} mm : {{list}}. Des lettres si petites paraissent plus grasses que leur taille ne le voudrait (chaque trait reste assez large pour tenir le fil). Ctrl+{{key.undo}} annule le redimensionnement.',
}
