export const batch = {
  alreadyRunning: 'Ya hay un lote en marcha.',
  noColors: 'No se ha encontrado ningún color en esta imagen.',
  noShapes: 'No se ha encontrado ninguna forma en esta imagen.',
  noUsableShapes: 'Todo lo que hay en esta imagen es demasiado pequeño para coserlo.',
  svgNoRegions:
    'Este SVG no tiene regiones que se puedan coser. Puede que solo contenga texto, imágenes o degradados.',
  svgTooSmall: 'Todas las regiones de este SVG eran demasiado pequeñas para coserlas.',
  svgNoObjects: 'Ninguna región de este SVG se ha podido convertir en objeto.',
  artboardNote:
    'Su primer objeto cubre toda el área de trabajo (es el fondo del dibujo): si no lo eliminas, se cose como un bloque macizo.',
  cannotReadFolder: 'No se puede leer la carpeta de entrada: {{detail}}',
  noInputFiles: 'No se han encontrado archivos PNG, JPG, BMP ni SVG en la carpeta de entrada.',
  nothingToExport: 'No ha quedado ninguna forma que se pueda coser. No hay nada que exportar.',
  unstitched_one: '{{count}} objeto no se ha podido bordar y falta en el archivo {{format}}.',
  unstitched_other: '{{count}} objetos no se han podido bordar y faltan en el archivo {{format}}.',
}
