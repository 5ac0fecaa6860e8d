export const batch = {
  alreadyRunning: 'Ya se está digitalizando una carpeta.',
  noColors: 'No se ha encontrado ningún color en esta imagen.',
  noShapes: 'No se ha encontrado ninguna forma en esta imagen.',
  noUsableShapes: 'Todo lo que hay en esta imagen es demasiado pequeño para bordarlo.',
  svgNoRegions:
    'Este SVG no tiene zonas que se puedan bordar. Puede que solo contenga texto, imágenes o degradados.',
  svgTooSmall: 'Todas las zonas de este SVG eran demasiado pequeñas para bordarlas.',
  svgNoObjects: 'Ninguna zona de este SVG se ha podido convertir en objeto.',
  artboardNote:
    'Su primer objeto está detrás de todos los demás: si solo es el fondo, elimínalo; si no, se borda toda su superficie.',
  cannotReadFolder: 'No se puede leer la carpeta de entrada: {{detail}}',
  noInputFiles: 'No se han encontrado archivos PNG, JPG, BMP ni SVG en la carpeta de entrada.',
  nothingToExport: 'No ha quedado ninguna forma que se pueda bordar. No hay nada que exportar.',
  unstitched_one: '{{count}} objeto no se ha podido bordar y falta en el archivo {{format}}.',
  unstitched_other: '{{count}} objetos no se han podido bordar y faltan en el archivo {{format}}.',
}
