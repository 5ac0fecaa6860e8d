export const convert = {
  chooseFiles: 'Escolha arquivos de bordado',
  chooseFolder: 'Escolha uma pasta com arquivos de bordado',
  noFiles: 'Adicione pelo menos um arquivo para converter.',
  noFormats: 'Escolha pelo menos um formato de saída.',
  noFolder: 'Escolha uma pasta de saída.',
  unknownFormats: 'Formato de saída não aceito: {{formats}}',
  folderNotMade: 'Não foi possível criar a pasta de saída: {{reason}}',
  nothingWritten: 'Nenhum arquivo foi gravado',
}
