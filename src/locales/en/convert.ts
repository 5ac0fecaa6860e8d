// Converting machine files, as the main process tells of it.

export const convert = {
  chooseFiles: 'Choose Embroidery Files to Convert',
  chooseFolder: 'Choose a Folder of Embroidery Files',
  noFiles: 'Add at least one file to convert.',
  noFormats: 'Choose at least one output format.',
  noFolder: 'Choose an output folder.',
  unknownFormats: 'Unsupported output format: {{formats}}',
  folderNotMade: 'Could not create the output folder: {{reason}}',
  nothingWritten: 'No output written',
}
