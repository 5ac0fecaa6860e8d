/**
 * Holds the Portuguese messages for lettering, mostly for fonts that are missing or cannot be
 * read. The plural of charactersMissing follows the number of missing characters (“o tenha” or “os
 * tenha”), while that of missingOnOpen follows the number of fonts (“está instalada” or “estão
 * instaladas”). fontsAnd joins the last item to those before it: rest “A, B” and last “C” give “A,
 * B e C”. Letters whose font is missing keep their stitches, and the messages promise this, so
 * they hold only while that behaviour does.
 */
export const lettering = {
  fontMissing:
    '{{font}} não está instalada neste computador. As letras mantêm os pontos; escolha outra fonte para mudá-las.',
  scaleNeedsFont:
    '{{font}} não está instalada neste computador, então não dá para fazer as letras dela em outro tamanho. Escolha outra fonte no painel Texto ou mude a escala sem elas.',
  fontListUnreadable: 'Não foi possível ler a lista de fontes: {{reason}}',
  outlinesFailed: 'Não foi possível obter os contornos da fonte: {{reason}}',
  charactersMissing_one:
    '{{font}} não tem {{chars}}, então não há nada para bordar. Escolha uma fonte que o tenha.',
  charactersMissing_other:
    '{{font}} não tem {{chars}}, então não há nada para bordar. Escolha uma fonte que os tenha.',
  nothingToSew: 'Nenhum caractere pode ser bordado. O texto não gerou nenhuma forma.',
  wordGone: 'Estas letras não estão mais na matriz.',
  notALine: 'Selecione uma linha desenhada na tela (uma linha aberta) para colocar letras nela.',
  newWording: 'Texto',
  missingOnOpen_one:
    'As letras desta matriz usam {{fonts}}, que não está instalada neste computador. Elas mantêm os pontos; escolha uma fonte no painel Texto para mudar o que dizem.',
  missingOnOpen_other:
    'As letras desta matriz usam {{fonts}}, que não estão instaladas neste computador. Elas mantêm os pontos; escolha uma fonte no painel Texto para mudar o que dizem.',
  fontsAnd: '{{rest}} e {{last}}',
}
