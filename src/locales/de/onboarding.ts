export const onboarding = {
  setup: {
    stepLabel: 'Einrichtung · Schritt {{step}} von {{total}}',
    skip: 'Einrichtung überspringen',
    back: 'Zurück',
    finish: 'Fertig',
    continue: 'Weiter',
    units: {
      title: 'Wie messen Sie am liebsten?',
      text: 'Größen, Lineale und Stickrahmen werden in dieser Einheit angezeigt. Ihre Designs bleiben dieselben, egal welche Sie wählen.',
      ariaLabel: 'Einheiten',
      example: 'Rahmen von 100\u00a0mm: {{size}}',
    },
    look: {
      title: 'Wählen Sie ein Aussehen',
      text: 'Unter „App-Einstellungen“ › „Darstellung“ können Sie später aus zehn Farbschemas wählen und die Farbe der Schaltflächen ändern.',
      ariaLabel: 'Farbschema',
      linen: {
        name: 'Hell',
        text: 'Warmes Weiß, angenehm bei Tageslicht',
      },
      graphite: {
        name: 'Dunkel',
        text: 'Neutrales Anthrazit, Garnfarben wirken echt',
      },
    },
    machine: {
      title: 'Auf welcher Maschine sticken Sie?',
      text: 'Ihr Dateiformat ist dann bei jedem Export schon angehakt. Sie können das jederzeit in den Einstellungen ändern.',
      ariaLabel: 'Maschine',
      unsure: 'Ich bin mir noch nicht sicher',
      unsureDetail: 'PES und DST',
    },
  },
  tour: {
    welcome: {
      eyebrow: 'Kurzer Rundgang',
      title: 'Willkommen bei Quendle Studio',
      text: 'In einer Minute sehen Sie, wie mit Quendle Studio aus einem Bild eine Datei wird, die Ihre Maschine sticken kann.',
    },
    start: {
      eyebrow: '1 · Beginnen',
      title: 'Beginnen Sie mit dem, was Sie haben',
      text: 'Unter „Neues Design“ können Sie ein Bild digitalisieren, eine vorhandene Stickdatei öffnen, mit einer Vorlage beginnen oder ein Monogramm oder eine Fotostickerei erstellen.',
      hint: 'Datei › Neues Design…  ·  Strg+Umschalt+{{key.new}}',
    },
    shape: {
      eyebrow: '2 · Gestalten',
      title: 'Gestalten Sie Ihr Design',
      text: 'Zeichnen und bearbeiten Sie Objekte, fügen Sie Schriftzüge hinzu und wählen Sie Sticharten. Die Reparaturwerkzeuge rechts beheben häufige Probleme mit einem Klick.',
    },
    check: {
      eyebrow: '3 · Prüfen',
      title: 'Erst ansehen, dann sticken',
      text: 'Wechseln Sie zwischen den Ansichten „Flächen“, „Stiche“, „Realistisch“ und „Umrisse“ und lassen Sie die Stickprüfung vor dem Export zu dichte Bereiche, winzige und überlange Stiche finden.',
    },
    export: {
      eyebrow: '4 · Exportieren',
      title: 'Schicken Sie Ihr Design zur Maschine',
      text: '„Exportieren als…“ schreibt PES, DST, JEF, VP3 und {{others, number}} weitere Formate. „Konvertieren“ wandelt ganze Ordner auf einmal in ein anderes Format um.',
      hint: 'Datei › Exportieren als…  ·  Strg+{{key.export}}',
    },
    help: {
      eyebrow: 'Hilfe',
      title: 'Kommen Sie nicht weiter? Drücken Sie F1',
      text: 'Fast überall in der App öffnet F1 die Anleitung zu dem Werkzeug oder Fenster, in dem Sie gerade sind.',
      textOfKeys:
        'F1 zeigt fast überall in der App, wie die Werkzeuge funktionieren und welche Tasten es gibt.',
      hint: 'F1 · Hilfe',
    },
    replay: 'Sie können den Rundgang jederzeit unter „Hilfe“ › „Kurzer Rundgang“ wiederholen.',
    skip: 'Rundgang überspringen',
    stepsAriaLabel: 'Schritte des Rundgangs',
    stepAriaLabel: 'Schritt {{n}}: {{title}}',
    back: 'Zurück',
    next: 'Weiter',
    showMe: 'Ansehen',
    startDesigning: 'Jetzt loslegen',
  },
}
