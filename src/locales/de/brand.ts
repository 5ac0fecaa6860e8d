export const brand = {
  version: 'Version {{version}}',
  about: {
    title: 'Über Quendle Studio',
    titleLicences: 'Lizenzen',
    close: 'Schließen',
    back: 'Zurück',
    licences: 'Lizenzen',
    tagline: 'Stickdesigns digitalisieren, für alle.',
    siteTitle: 'Website von Quendle Studio in Ihrem Browser öffnen',
    lede: 'Die folgenden Schriften und Open-Source-Bibliotheken werden mit Quendle Studio geliefert, jede unter ihrer eigenen Lizenz. Die Lizenzen der Schriften gelten für die Schriften selbst, nicht für die Designs, die Sie damit anfertigen. Kopien aller Hinweise liegen im Ordner „licences“, dort, wo Quendle Studio installiert ist.',
    noticeAndLicence: 'Hinweis und Lizenz · {{licence}}',
    drawnFace:
      'Eine mitgelieferte Stickschrift. Umgewandelt aus {{madeFrom}}. Die umgewandelten Schriftdaten stehen unter der SIL Open Font License 1.1.',
    outlineFace:
      'Eine mitgelieferte Stickschrift. Erstellt aus {{madeFrom}} (umbenannt und gekürzt). Die Schriftdaten stehen unter der SIL Open Font License 1.1.',
    interfaceFonts: 'Schriften der Oberfläche',
    openSourceLibs: 'Open-Source-Bibliotheken',
    shellNote:
      'Das Fenster läuft in einem auf diesem Computer installierten Browser, der seine eigenen Hinweise mitbringt.',
  },
}
