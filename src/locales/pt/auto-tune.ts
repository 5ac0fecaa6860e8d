/**
 * Words the messages for digitised versions that came out empty, are no longer available or are
 * still being generated.
 */
export const autoTune = {
  nothingToStitch: 'Nada para bordar: todas as cores foram deixadas de fora ou nenhum traçado foi feito.',
  noUsableShapes: 'A digitalização não deixou nenhuma forma utilizável.',
  nothingToPlace: 'Essa versão não tem nada para colocar.',
  noLongerThere: 'Essa versão não está mais disponível.',
  alreadyRunning: 'As versões já estão sendo geradas. Espere terminarem.',
}
