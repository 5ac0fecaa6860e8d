export const convert = {
  chooseFiles: 'Elige archivos de bordado',
  chooseFolder: 'Elige una carpeta con archivos de bordado',
  noFiles: 'Añade al menos un archivo para convertirlo.',
  noFormats: 'Elige al menos un formato de salida.',
  noFolder: 'Elige una carpeta de salida.',
  unknownFormats: 'Formato de salida no admitido: {{formats}}',
  folderNotMade: 'No se ha podido crear la carpeta de salida: {{reason}}',
  nothingWritten: 'No se ha escrito ningún archivo',
}
