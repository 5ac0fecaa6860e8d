/**
 * Builds one Spanish note about words resized below a limit. Each word becomes a wordEntry,
 * andJoin or more closes the list, and the result fills list in the note. Both plural forms of
 * more match because "más" does not change with number.
 */
export const smallLettering = {
  wordEntry: '{{word}} {{after}} (antes {{before}})',
  more: '{{list}} y {{count}} más',
  more_one: '{{list}} y {{count}} más',
  more_other: '{{list}} y {{count}} más',
  andJoin: '{{rest}} y {{last}}',
  note: 'Tamaño reducido por debajo de {{limit}} mm: {{list}}. Unas letras tan pequeñas quedan más gruesas de lo que les corresponde (cada trazo conserva el ancho necesario para sujetar el hilo). Ctrl+{{key.undo}} deshace el cambio de tamaño.',
}
