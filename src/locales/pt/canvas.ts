export const canvas = {
  guideMoveTip: 'Arraste para mover a imagem. Esc ou “Concluir” (em “Tamanho e posição”) encerra.',
  keyPointer:
    'Enquanto esta cruz aparecer, as setas a movem; com Shift, mais longe. A barra de espaço clica; segure-a para arrastar. A cruz some com Tab ou com o mouse.',
  typeHere: 'Digite aqui…',
  zoomOut: 'Reduzir zoom',
  zoomChip: 'Zoom. Clique para 100% · Ctrl+{{key.fitToView}} mostra tudo · Ctrl+± muda o zoom',
  zoomIn: 'Aumentar zoom',
  controls: 'Exibição',
  drawing: 'A matriz no bastidor',
  centre: 'Centraliza o bastidor na tela (o zoom não muda)',
  padMove: {
    up: 'Move a seleção para cima. Segure para continuar, cada vez mais rápido (Shift: dez vezes o passo)',
    left: 'Move a seleção para a esquerda. Segure para continuar, cada vez mais rápido (Shift: dez vezes o passo)',
    right:
      'Move a seleção para a direita. Segure para continuar, cada vez mais rápido (Shift: dez vezes o passo)',
    down: 'Move a seleção para baixo. Segure para continuar, cada vez mais rápido (Shift: dez vezes o passo)',
  },
  padPan: {
    up: 'Move a tela para cima. Segure para continuar, cada vez mais rápido',
    left: 'Move a tela para a esquerda. Segure para continuar, cada vez mais rápido',
    right: 'Move a tela para a direita. Segure para continuar, cada vez mais rápido',
    down: 'Move a tela para baixo. Segure para continuar, cada vez mais rápido',
  },
}
