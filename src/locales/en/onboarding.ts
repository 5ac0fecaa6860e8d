// First setup and quick tour.

export const onboarding = {
  setup: {
    stepLabel: 'Set up · Step {{step}} of {{total}}',
    skip: 'Skip setup',
    back: 'Back',
    finish: 'Finish',
    continue: 'Continue',
    units: {
      title: 'How do you like to measure?',
      text: 'Sizes, rulers and hoops are shown in this unit. Your designs are the same whichever you pick.',
      ariaLabel: 'Units',
      example: 'A 100 mm hoop reads {{size}}',
    },
    look: {
      title: 'Choose a look',
      text: 'You can pick from ten themes and button colours later in App Settings › Appearance.',
      ariaLabel: 'Theme',
      linen: {
        name: 'Light',
        text: 'Warm white, easy in daylight',
      },
      graphite: {
        name: 'Dark',
        text: 'Neutral charcoal, thread colours read true',
      },
    },
    machine: {
      title: 'Which machine do you sew on?',
      text: "We'll tick its file format whenever you export. You can change this any time in Settings.",
      ariaLabel: 'Machine',
      unsure: 'Not sure yet',
      unsureDetail: 'PES and DST',
    },
  },
  tour: {
    welcome: {
      eyebrow: 'Quick tour',
      title: 'Welcome to Quendle Studio',
      text: "Here's a one-minute look at how Quendle Studio takes you from an image to a file your machine can sew.",
    },
    start: {
      eyebrow: '1 · Start',
      title: 'Start from anything',
      text: 'New Design lets you digitize an image, open an existing stitch file, start from a template, or build a monogram or photo stitch.',
      hint: 'File › New Design…  ·  Ctrl+Shift+{{key.new}}',
    },
    shape: {
      eyebrow: '2 · Shape',
      title: 'Shape your stitches',
      text: 'Draw and edit objects, add lettering and choose stitch types. The Auto-Fix Tools on the right clean up common problems in a click.',
    },
    check: {
      eyebrow: '3 · Check',
      title: 'See it before you sew',
      text: 'Switch between Solid, Stitch, Realistic and Wireframe views, and run Preflight to catch over-dense areas, tiny stitches and over-long stitches before you export.',
    },
    export: {
      eyebrow: '4 · Export',
      title: 'Send it to your machine',
      text: 'Export As… writes PES, DST, JEF, VP3 and {{others, number}} other formats. Convert turns whole folders of files into another format at once.',
      hint: 'File › Export As…  ·  Ctrl+{{key.export}}',
    },
    help: {
      eyebrow: 'Help',
      title: 'Stuck? Press F1',
      text: 'Almost anywhere in the app, F1 opens the guide for the tool or screen you are in.',
      textOfKeys: 'Almost anywhere in the app, F1 shows how each tool is used, and every key.',
      hint: 'F1 · context help',
    },
    replay: 'You can replay this tour any time from Help › Quick Tour.',
    skip: 'Skip tour',
    stepsAriaLabel: 'Tour steps',
    stepAriaLabel: 'Step {{n}}: {{title}}',
    back: 'Back',
    next: 'Next',
    showMe: 'Show me',
    startDesigning: 'Start designing',
  },
}
