// The About dialog.

export const brand = {
  version: 'Version {{version}}',
  about: {
    title: 'About Quendle Studio',
    titleLicences: 'Licences',
    close: 'Close',
    back: 'Back',
    licences: 'Licences',
    tagline: 'Embroidery digitizing for everyone.',
    siteTitle: 'Open the Quendle Studio website in your browser',
    lede: 'The fonts, typefaces and open-source libraries below come with Quendle Studio, each under its own licence. The font licences cover the typefaces, not the designs you make with them. Copies of every notice are in the licences folder where Quendle Studio is installed.',
    noticeAndLicence: 'Notice and licence · {{licence}}',
    drawnFace:
      'A built-in embroidery font. Converted from {{madeFrom}}. The converted font data is licensed under the SIL Open Font License 1.1.',
    outlineFace:
      'A built-in embroidery font. Made from {{madeFrom}} (renamed and subset). The font data is licensed under the SIL Open Font License 1.1.',
    interfaceFonts: 'Interface typefaces',
    openSourceLibs: 'Open-source libraries',
    shellNote: 'The window runs in a browser installed on this computer, which brings its own notices.',
  },
}
