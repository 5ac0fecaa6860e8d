/**
 * Holds the Portuguese wording for preparing a design for a fabric: the choices, the advice, and a
 * report of what changed or stayed. The report is pieced together from fragments, so the
 * lower-case entries without a final full stop are meant to sit inside another sentence. Names
 * carry an article only where “para” needs one: with count 1 and capName, setUp_one reads “1
 * objeto preparado para um boné.” Keys ending in _one and _other are the singular and plural of
 * one message and must keep the same meaning. leftImported_one leaves out the number that its
 * plural shows.
 */
export const fabrics = {
  // O que vem antes dos dois-pontos é o nome curto.
  wovenLabel: 'Plano: algodão, jeans (padrão)',
  knitLabel: 'Malha: camiseta, piquê, elástico',
  fleeceLabel: 'Moletom e soft',
  towelLabel: 'Toalha e felpa',
  capLabel: 'Bonés: frente estruturada',
  leatherLabel: 'Couro e courvin',
  sheerLabel: 'Tecidos finos: seda, organza, voal',

  // Estes vêm depois de “para”.
  wovenName: 'tecido plano',
  knitName: 'malha',
  fleeceName: 'moletom',
  towelName: 'toalha',
  capName: 'um boné',
  leatherName: 'couro',
  sheerName: 'tecido fino',

  wovenAdvice:
    'Os valores padrão do aplicativo: compensação {{pull}} mm, uma base em zig-zag, comprimentos de ponto normais. Entretela rasgável em algodão firme, sarja e jeans; de recortar em tecidos leves de camisa.',
  knitAdvice:
    'Compensação {{pull}} mm e uma base cruzada contra o estiramento; os pontos de cetim são divididos em no máximo {{cap}} mm para não engancharem. Em malha, sempre uma entretela de recortar e, no piquê, um filme hidrossolúvel por cima.',
  fleeceAdvice:
    'Compensação {{pull}} mm, uma base cruzada, cetim dividido em no máximo {{cap}} mm. Entretela de recortar e um filme hidrossolúvel para os pontos não afundarem no pelo; “Trama para felpa” (correção automática) coloca uma trama que o achata.',
  towelAdvice:
    'Preenchimentos e áreas de cetim {{percent}}% mais densos para a felpa ficar por baixo, compensação {{pull}} mm, uma base cruzada. Sempre um filme hidrossolúvel por cima; “Trama para felpa” (correção automática) abaixa a felpa embaixo das letras.',
  capAdvice:
    'Compensação {{pull}} mm para a curva da frente, a base padrão. Borde do centro para fora: “Ordem para boné” (correção automática) põe a matriz nessa ordem.',
  leatherAdvice:
    'Menos pontos, mais longos, para os furos não rasgarem o couro: preenchimentos {{percent}}% mais leves com pontos de {{fillStitch}} mm, cetim dividido só acima de {{cap}} mm, uma base de uma só passada, compensação {{pull}} mm, linhas de ponto corrido com {{lineStitch}} mm. Agulha para couro, entretela rasgável.',
  sheerAdvice:
    '{{percent}}% menos linha em preenchimentos e cetins e uma base de uma só passada, para um tecido leve não franzir. Entretela hidrossolúvel.',

  undoStep: 'Tecido: {{label}}',
  setUp_one: '{{count}} objeto preparado para {{name}}.',
  setUp_other: '{{count}} objetos preparados para {{name}}.',
  ready: 'Já estava preparado para {{name}}.',
  othersReady_one: 'Mais {{count}} já estava.',
  othersReady_other: 'Mais {{count}} já estavam.',
  capsKept_one: 'O ponto máximo de {{count}} cetim foi mantido ({{lengths}}).',
  capsKept_other: 'O ponto máximo de {{count}} cetins foi mantido ({{lengths}}).',

  left_one: '{{count}} ficou como estava: {{items}}.',
  left_other: '{{count}} ficaram como estavam: {{items}}.',
  leftImported_one: 'pontos importados (bordados como foram feitos)',
  leftImported_other: '{{count}} objetos de pontos importados (bordados como foram feitos)',
  leftKnockdown_one: '{{count}} trama para felpa (a base embaixo da matriz)',
  leftKnockdown_other: '{{count}} tramas para felpa (a base embaixo da matriz)',
  leftApplique_one: '{{count}} aplique (mantém a própria cobertura)',
  leftApplique_other: '{{count}} apliques (mantêm a própria cobertura)',
  leftLettering_one: '{{count}} texto (mantém as próprias configurações)',
  leftLettering_other: '{{count}} textos (mantêm as próprias configurações)',
  leftLine_one: '{{count}} linha (um tecido ajusta preenchimentos e cetins)',
  leftLine_other: '{{count}} linhas (um tecido ajusta preenchimentos e cetins)',
  leftUnsewn_one: '{{count}} que não é bordado (nada para ajustar)',
  leftUnsewn_other: '{{count}} que não são bordados (nada para ajustar)',
  leftTexture_one: '{{name}} (uma textura, não um espaçamento de fileiras)',
  leftTexture_other: '{{name}} ×{{count}} (uma textura, não um espaçamento de fileiras)',

  standard: 'padrão',
  fillsBy: 'preenchimentos {{change}}',
  satinsBy: 'cetins {{change}}',
  millimetres: '{{mm}} mm',
  fillStitches: 'pontos de preenchimento {{mm}} mm',
  satinsSplit: 'cetins divididos acima de {{mm}} mm',
  linesAtLeast: 'linhas de ponto corrido com no mínimo {{mm}} mm',
}
