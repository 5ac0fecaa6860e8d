export const brand = {
  version: 'Versión {{version}}',
  about: {
    title: 'Acerca de Quendle Studio',
    titleLicences: 'Licencias',
    close: 'Cerrar',
    back: 'Atrás',
    licences: 'Licencias',
    tagline: 'Digitalización de bordados al alcance de todos.',
    siteTitle: 'Abre la página web de Quendle Studio en tu navegador',
    lede: 'Las fuentes, los tipos de letra y las bibliotecas de código abierto que figuran a continuación se incluyen en Quendle Studio, cada uno con su propia licencia. Las licencias de las fuentes cubren los tipos de letra, no los diseños que haces con ellos. En la carpeta de licencias donde está instalado Quendle Studio encontrarás una copia de todos los avisos.',
    noticeAndLicence: 'Aviso y licencia · {{licence}}',
    drawnFace:
      'Una fuente de bordado incluida en la aplicación. Convertida a partir de {{madeFrom}}. Los datos de la fuente convertida se publican bajo la SIL Open Font License 1.1.',
    outlineFace:
      'Una fuente de bordado incluida en la aplicación. Creada a partir de {{madeFrom}} (con otro nombre y menos caracteres). Los datos de la fuente se publican bajo la SIL Open Font License 1.1.',
    interfaceFonts: 'Tipos de letra de la interfaz',
    openSourceLibs: 'Bibliotecas de código abierto',
    shellNote:
      'La ventana funciona en un navegador instalado en este ordenador, que trae sus propios avisos.',
  },
}
