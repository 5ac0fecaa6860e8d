export const canvas = {
  guideMoveTip: 'Arrastra para mover la imagen. Esc o «Terminar» (en «Tamaño y posición») lo detiene.',
  keyPointer:
    'Mientras se vea esta cruz, las flechas la mueven; con Mayús, más lejos. La barra espaciadora hace clic; mantenla pulsada para arrastrar. Tab o el ratón la quita.',
  typeHere: 'Escribe aquí…',
  zoomOut: 'Alejar',
  zoomChip:
    'Zoom. Haz clic para verlo al 100 % · Ctrl+{{key.fitToView}} lo muestra todo · Ctrl+± cambia el zoom',
  zoomIn: 'Acercar',
  controls: 'Vista',
  drawing: 'El diseño en su bastidor',
  centre: 'Centra el bastidor en la vista (el zoom no cambia)',
  padMove: {
    up: 'Mueve la selección hacia arriba. Mantén pulsado para seguir moviéndola, cada vez más deprisa (Mayús: diez veces el paso)',
    left: 'Mueve la selección hacia la izquierda. Mantén pulsado para seguir moviéndola, cada vez más deprisa (Mayús: diez veces el paso)',
    right:
      'Mueve la selección hacia la derecha. Mantén pulsado para seguir moviéndola, cada vez más deprisa (Mayús: diez veces el paso)',
    down: 'Mueve la selección hacia abajo. Mantén pulsado para seguir moviéndola, cada vez más deprisa (Mayús: diez veces el paso)',
  },
  padPan: {
    up: 'Desplaza la vista hacia arriba. Mantén pulsado para seguir, cada vez más deprisa',
    left: 'Desplaza la vista hacia la izquierda. Mantén pulsado para seguir, cada vez más deprisa',
    right: 'Desplaza la vista hacia la derecha. Mantén pulsado para seguir, cada vez más deprisa',
    down: 'Desplaza la vista hacia abajo. Mantén pulsado para seguir, cada vez más deprisa',
  },
}
