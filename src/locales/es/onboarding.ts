/**
 * Wording for the first-run setup and the guided tour. Setup asks for units, theme and machine;
 * the tour goes from starting a design to exporting it. Tour texts quote menu and view names such
 * as «Nuevo diseño…» and «Convertir», so a label renamed elsewhere has to be renamed here too. In
 * the export step PES, DST, JEF and VP3 are named outright, so {{others}} must leave those four
 * out: with 12 writable formats it is 8. Hints read shortcut letters from a nested key object
 * ({{key.new}}, {{key.export}}), while the modifier names are fixed text.
 */
export const onboarding = {
  setup: {
    stepLabel: 'Configuración · Paso {{step}} de {{total}}',
    skip: 'Saltar la configuración',
    back: 'Atrás',
    finish: 'Finalizar',
    continue: 'Continuar',
    units: {
      title: '¿En qué unidades te gusta medir?',
      text: 'Los tamaños, las reglas y los bastidores se muestran en esta unidad. Tus diseños son los mismos, elijas la que elijas.',
      ariaLabel: 'Unidades',
      example: 'Bastidor de 100 mm: {{size}}',
    },
    look: {
      title: 'Elige un aspecto',
      text: 'Más adelante podrás elegir entre diez temas y colores de botón en «Ajustes de la aplicación» › «Apariencia».',
      ariaLabel: 'Tema',
      linen: {
        name: 'Claro',
        text: 'Blanco cálido, cómodo a la luz del día',
      },
      graphite: {
        name: 'Oscuro',
        text: 'Gris carbón neutro: los hilos se ven en su color',
      },
    },
    machine: {
      title: '¿Con qué máquina bordas?',
      text: 'Marcaremos su formato de archivo cada vez que exportes. Puedes cambiarlo cuando quieras en «Ajustes de la aplicación».',
      ariaLabel: 'Máquina',
      unsure: 'Aún no lo tengo claro',
      unsureDetail: 'PES y DST',
    },
  },
  tour: {
    welcome: {
      eyebrow: 'Visita guiada',
      title: 'Te damos la bienvenida a Quendle Studio',
      text: 'Descubre en un minuto cómo Quendle Studio te lleva de una imagen a un archivo que tu máquina puede bordar.',
    },
    start: {
      eyebrow: '1 · Empezar',
      title: 'Empieza con lo que quieras',
      text: 'En «Nuevo diseño…» puedes digitalizar una imagen, abrir un archivo de bordado, partir de una plantilla o crear un monograma o un bordado fotográfico.',
      hint: 'Archivo › Nuevo diseño…  ·  Ctrl+Mayús+{{key.new}}',
    },
    shape: {
      eyebrow: '2 · Dar forma',
      title: 'Da forma a tus puntadas',
      text: 'Dibuja y edita objetos, añade letras y elige los tipos de puntada. Las herramientas de corrección automática de la derecha arreglan los problemas habituales con un clic.',
    },
    check: {
      eyebrow: '3 · Comprobar',
      title: 'Míralo antes de bordarlo',
      text: 'Cambia entre las vistas «Color liso», «Puntadas», «Realista» y «Contornos», y ejecuta la comprobación previa para detectar zonas demasiado densas y puntadas minúsculas o demasiado largas antes de exportar.',
    },
    export: {
      eyebrow: '4 · Exportar',
      title: 'Envíalo a tu máquina',
      text: '«Exportar como…» escribe PES, DST, JEF, VP3 y otros {{others, number}} formatos. «Convertir» pasa carpetas enteras de archivos a otro formato de una vez.',
      hint: 'Archivo › Exportar como…  ·  Ctrl+{{key.export}}',
    },
    help: {
      eyebrow: 'Ayuda',
      title: '¿Te has atascado? Pulsa F1',
      text: 'En casi cualquier lugar de la aplicación, F1 abre la guía de la herramienta o la pantalla en la que estás.',
      textOfKeys:
        'En casi cualquier lugar de la aplicación, F1 muestra cómo se usa cada herramienta y todas las teclas.',
      hint: 'F1 · Ayuda',
    },
    replay: 'Puedes repetir esta visita cuando quieras en «Ayuda» › «Visita guiada».',
    skip: 'Saltar la visita',
    stepsAriaLabel: 'Pasos de la visita',
    stepAriaLabel: 'Paso {{n}}: {{title}}',
    back: 'Atrás',
    next: 'Siguiente',
    showMe: 'Enséñamelo',
    startDesigning: 'Empieza a diseñar',
  },
}
