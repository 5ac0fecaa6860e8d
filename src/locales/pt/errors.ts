/**
 * Holds the Portuguese messages for refused or failed changes to a design. The double-brace slots
 * are filled at run time, so a slot's name must stay exactly as written while the words around it
 * may move.
 */
export const errors = {
  commandShape: 'O comando precisa ser um objeto com um campo de texto “type”.',
  unknownCommand: 'Tipo de comando desconhecido: “{{type}}”',
  invalidPayload: 'Carga inválida para “{{type}}”: {{detail}}',
  duplicateShapeId: 'Já existe uma forma com o ID “{{id}}”.',
  commandFailed: 'Não foi possível alterar a matriz: {{detail}}',
  outOfReach: 'Nada foi alterado: os objetos não podem ficar tão longe.',
  designClosed: 'Essa matriz foi fechada.',
  designChanged: 'A matriz mudou nesse meio-tempo.',
  designsBusy: 'As matrizes estão ocupadas.',
  mergeChooseAnother: 'Escolha pelo menos outra matriz aberta para mesclar.',
  nothingToMerge: 'Nada para mesclar.',
}
