export const errors = {
  commandShape: 'O comando precisa ser um objeto com um campo de texto “type”.',
  unknownCommand: 'Tipo de comando desconhecido: “{{type}}”',
  invalidPayload: 'Carga inválida para “{{type}}”: {{detail}}',
  duplicateShapeId: 'Já existe uma forma com o ID “{{id}}”.',
  commandFailed: 'Não foi possível alterar o design: {{detail}}',
  outOfReach: 'Nada foi alterado: os objetos não podem ficar tão longe.',
  designClosed: 'Esse design foi fechado.',
  designChanged: 'O design mudou nesse meio-tempo.',
  designsBusy: 'Os designs estão ocupados.',
  mergeChooseAnother: 'Escolha pelo menos outro design aberto para mesclar.',
  nothingToMerge: 'Nada para mesclar.',
}
