// The About dialog.

export const brand = {
  version: 'Version {{version}}',
  about: {
    title: 'About Quendle Studio',
    titleLicences: 'Licences',
    closeTitle: 'Close (Esc)',
    close: 'Close',
    back: 'Back',
    licences: 'Licences',
    tagline: 'Embroidery digitizing for everyone.',
    noticeAndLicence: 'Notice and licence · {{licence}}',
    interfaceFonts: 'Interface typefaces',
    openSourceLibs: 'Open-source libraries',
  },
}
