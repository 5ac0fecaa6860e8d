/**
 * Holds the Portuguese text for first use, in two parts: a setup that asks for units, look and
 * machine, and a tour that runs from a welcome through four numbered stages to help. Setup takes
 * its step numbers from {{step}} and {{total}}, but the tour's “1 ·” to “4 ·” are typed into each
 * eyebrow, so reordering its stages means editing these strings. Other facts are fixed in the
 * words too, such as the ten themes and the menu paths. In the export text, {{others, number}}
 * must leave out the four formats already named: with 10 formats in total it would be 6. Shortcut
 * hints fix the modifier keys and take just the letter from {{key.new}} or {{key.export}}. The
 * help stage has two bodies, text for opening a guide and textOfKeys for showing the list of tools
 * and keys.
 */
export const onboarding = {
  setup: {
    stepLabel: 'Configuração · Etapa {{step}} de {{total}}',
    skip: 'Pular a configuração',
    back: 'Voltar',
    finish: 'Concluir',
    continue: 'Continuar',
    units: {
      title: 'Como você prefere medir?',
      text: 'Tamanhos, réguas e bastidores aparecem nesta unidade. Suas matrizes são as mesmas, seja qual for a escolha.',
      ariaLabel: 'Unidades',
      example: 'Bastidor de 100 mm: {{size}}',
    },
    look: {
      title: 'Escolha um visual',
      text: 'Depois você pode escolher entre dez temas e cores de botão em Configurações do aplicativo › Aparência.',
      ariaLabel: 'Tema',
      linen: {
        name: 'Claro',
        text: 'Branco quente, confortável à luz do dia',
      },
      graphite: {
        name: 'Escuro',
        text: 'Cinza-carvão neutro: as cores das linhas aparecem como são',
      },
    },
    machine: {
      title: 'Em qual máquina você borda?',
      text: 'O formato de arquivo dela já virá marcado sempre que você exportar. Você pode mudar isso quando quiser em Configurações do aplicativo.',
      ariaLabel: 'Máquina',
      unsure: 'Ainda não tenho certeza',
      unsureDetail: 'PES e DST',
    },
  },
  tour: {
    welcome: {
      eyebrow: 'Tour rápido',
      title: 'Boas-vindas ao Quendle Studio',
      text: 'Veja em um minuto como o Quendle Studio leva você de uma imagem a um arquivo que a sua máquina consegue bordar.',
    },
    start: {
      eyebrow: '1 · Começar',
      title: 'Comece com o que quiser',
      text: 'Em “Nova matriz…”, você pode digitalizar uma imagem, abrir um arquivo de bordado, partir de um modelo ou criar um monograma ou um bordado fotográfico.',
      hint: 'Arquivo › Nova matriz…  ·  Ctrl+Shift+{{key.new}}',
    },
    shape: {
      eyebrow: '2 · Dar forma',
      title: 'Dê forma aos seus pontos',
      text: 'Desenhe e edite objetos, adicione letras e escolha os tipos de ponto. As ferramentas de correção automática, à direita, resolvem problemas comuns com um clique.',
    },
    check: {
      eyebrow: '3 · Verificar',
      title: 'Veja antes de bordar',
      text: 'Alterne entre as visualizações Cor lisa, Pontos, Realista e Contorno e faça a verificação prévia para achar áreas densas demais, pontos minúsculos e pontos longos demais antes de exportar.',
    },
    export: {
      eyebrow: '4 · Exportar',
      title: 'Envie para a sua máquina',
      text: '“Exportar como…” grava PES, DST, JEF, VP3 e outros {{others, number}} formatos. “Converter” passa pastas inteiras de arquivos para outro formato de uma vez.',
      hint: 'Arquivo › Exportar como…  ·  Ctrl+{{key.export}}',
    },
    help: {
      eyebrow: 'Ajuda',
      title: 'Precisa de ajuda? Tecle F1',
      text: 'Em quase qualquer lugar do aplicativo, F1 abre o guia da ferramenta ou da janela em que você está.',
      textOfKeys:
        'Em quase qualquer lugar do aplicativo, F1 mostra como usar cada ferramenta e todas as teclas.',
      hint: 'F1 · ajuda',
    },
    replay: 'Você pode rever este tour a qualquer momento em Ajuda › Tour rápido.',
    skip: 'Pular o tour',
    stepsAriaLabel: 'Etapas do tour',
    stepAriaLabel: 'Etapa {{n}}: {{title}}',
    back: 'Voltar',
    next: 'Próximo',
    showMe: 'Mostrar',
    startDesigning: 'Começar a criar',
  },
}
