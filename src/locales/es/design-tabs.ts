export const designTabs = {
  listLabel: 'Diseños abiertos',
  renameLabel: 'Nombre del diseño',
  fileKeepsName:
    'El archivo se sigue llamando «{{file}}». «Guardar como…» escribe este diseño con su nuevo nombre.',
  notSaved: 'Aún no se ha guardado en un archivo',
  tabTip: '{{title}}\n{{file}}\nHaz doble clic para cambiar el nombre',
  tabTipDirty: '{{title}}\n(cambios sin guardar)\n{{file}}\nHaz doble clic para cambiar el nombre',
  closeBtn: 'Cerrar',
  closeShortcut: 'Cerrar (Ctrl+{{key.close}})',
  new: 'Nuevo diseño',
  newShortcut: 'Diseño en blanco (Ctrl+{{key.new}})',
  merge: {
    title: 'Combinar diseños',
    subtitle:
      'Reúne en un solo diseño los objetos de otros diseños abiertos. Conservan su posición respecto al centro del bastidor, y las letras siguen siendo editables.',
    bringIn: 'Qué diseños',
    noneOpen: 'No hay ningún otro diseño abierto.',
    unsaved: 'sin guardar',
    into: 'Dónde',
    thisDesign: 'Este diseño: «{{title}}»',
    thisDesignHint:
      'Los objetos se añaden a este diseño (con un solo «Deshacer» los quitas todos). Los demás diseños siguen abiertos y no cambian.',
    newTab: 'Un diseño nuevo, en otra pestaña',
    newTabHint: 'Una copia de «{{title}}» con los objetos añadidos. Ningún diseño abierto cambia.',
    newTabHintNoTitle: 'Una copia de este diseño con los objetos añadidos. Ningún diseño abierto cambia.',
    failed: 'No se han podido combinar los diseños. Inténtalo de nuevo.',
    cancel: 'Cancelar',
    merging: 'Combinando…',
    go: 'Combinar',
    mergeN_one: 'Combinar {{count}} diseño',
    mergeN_other: 'Combinar {{count}} diseños',
  },
}
