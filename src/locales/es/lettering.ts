/**
 * Messages about text turned into stitches: fonts that are not installed, characters a font lacks,
 * and lettering that cannot be made or placed. The plurals count different things:
 * charactersMissing agrees with the number of missing characters («lo tenga» or «los tenga»),
 * missingOnOpen with the number of fonts («está instalada» or «están instaladas»). fontsAnd closes
 * a list, so a rest of «A, B» and a last of «C» become «A, B y C». The panel name «Texto» is
 * quoted inside several messages and has to match the label the user sees.
 */
export const lettering = {
  fontMissing:
    '{{font}} no está instalada en este ordenador. Las letras conservan sus puntadas; elige otra fuente para cambiarlas.',
  scaleNeedsFont:
    '{{font}} no está instalada en este ordenador, así que no se pueden hacer sus letras en otro tamaño. Elige otra fuente en el panel «Texto», o cambia la escala sin ellas.',
  fontListUnreadable: 'No se ha podido leer la lista de fuentes: {{reason}}',
  outlinesFailed: 'No se han podido obtener los contornos de la fuente: {{reason}}',
  charactersMissing_one:
    '{{font}} no tiene {{chars}}, así que no hay nada que bordar. Elige una fuente que lo tenga.',
  charactersMissing_other:
    '{{font}} no tiene {{chars}}, así que no hay nada que bordar. Elige una fuente que los tenga.',
  nothingToSew: 'Ningún carácter se puede bordar. Del texto no ha salido ninguna forma.',
  wordGone: 'Estas letras ya no están en el diseño.',
  notALine: 'Selecciona una línea dibujada en el lienzo (una línea abierta) para poner letras en ella.',
  newWording: 'Texto',
  missingOnOpen_one:
    'Las letras de este diseño usan {{fonts}}, que no está instalada en este ordenador. Conservan sus puntadas; elige una fuente en el panel «Texto» para cambiar lo que dicen.',
  missingOnOpen_other:
    'Las letras de este diseño usan {{fonts}}, que no están instaladas en este ordenador. Conservan sus puntadas; elige una fuente en el panel «Texto» para cambiar lo que dicen.',
  fontsAnd: '{{rest}} y {{last}}',
}
