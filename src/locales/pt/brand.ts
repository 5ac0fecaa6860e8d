export const brand = {
  version: 'Versão {{version}}',
  about: {
    title: 'Sobre o Quendle Studio',
    titleLicences: 'Licenças',
    close: 'Fechar',
    back: 'Voltar',
    licences: 'Licenças',
    tagline: 'Digitalização de bordados para todo mundo.',
    siteTitle: 'Abre o site do Quendle Studio no navegador',
    lede: 'As fontes, os tipos de letra e as bibliotecas de código aberto abaixo acompanham o Quendle Studio, cada um com sua própria licença. As licenças das fontes cobrem os tipos de letra, não as matrizes que você faz com eles. Há cópias de todos os avisos na pasta de licenças onde o Quendle Studio está instalado.',
    noticeAndLicence: 'Aviso e licença · {{licence}}',
    drawnFace:
      'Uma fonte de bordado integrada. Convertida a partir de {{madeFrom}}. Os dados da fonte convertida são licenciados sob a SIL Open Font License 1.1.',
    outlineFace:
      'Uma fonte de bordado integrada. Feita a partir de {{madeFrom}} (com outro nome e menos caracteres). Os dados da fonte são licenciados sob a SIL Open Font License 1.1.',
    interfaceFonts: 'Tipos de letra da interface',
    openSourceLibs: 'Bibliotecas de código aberto',
    shellNote: 'A janela funciona em um navegador instalado neste computador, que traz os próprios avisos.',
  },
}
