export const convert = {
  chooseFiles: 'Choisissez des fichiers de broderie',
  chooseFolder: 'Choisissez un dossier de fichiers de broderie',
  noFiles: 'Ajoutez au moins un fichier à convertir.',
  noFormats: 'Choisissez au moins un format de sortie.',
  noFolder: 'Choisissez un dossier de sortie.',
  unknownFormats: 'Format de sortie non pris en charge : {{formats}}',
  folderNotMade: 'Impossible de créer le dossier de sortie : {{reason}}',
  nothingWritten: 'Aucun fichier écrit',
}
