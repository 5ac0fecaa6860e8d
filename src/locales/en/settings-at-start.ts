// What the editor says of its settings before their screen is opened. All else stands in settings.ts.
export const settings = {
  units: {
    label: 'Units',
    mm: 'Millimetres',
    cm: 'Centimetres',
    in: 'Inches',
  },
  appearance: {
    accents: {
      sapphire: {
        name: 'Sapphire',
      },
      teal: {
        name: 'Teal',
      },
      emerald: {
        name: 'Emerald',
      },
      amber: {
        name: 'Amber',
      },
      tangerine: {
        name: 'Tangerine',
      },
      crimson: {
        name: 'Crimson',
      },
      rose: {
        name: 'Rose',
      },
      violet: {
        name: 'Violet',
      },
      iris: {
        name: 'Iris',
      },
      mono: {
        name: 'Mono',
      },
    },
    themes: {
      graphite: {
        name: 'Dark',
        tag: 'Charcoal',
        blurb: 'A neutral charcoal, so thread colours read true',
      },
      slate: {
        name: 'Slate',
        tag: 'Dimmed',
        blurb: 'A dimmed blue-grey, softer on the eyes',
      },
      midnight: {
        name: 'Midnight',
        tag: 'True black',
        blurb: 'True black, with the most contrast',
      },
      velvet: {
        name: 'Velvet',
        tag: 'Deep plum',
        blurb: 'A deep plum, for evening work',
      },
      ink: {
        name: 'Ink',
        tag: 'Navy',
        blurb: 'A deep navy blue',
      },
      linen: {
        name: 'Linen',
        tag: 'Default',
        blurb: 'A warm white on a soft cream, like the Quendle website',
      },
      mist: {
        name: 'Grey',
        tag: 'Neutral grey',
        blurb: 'A soft grey, with less glare than white',
      },
      sage: {
        name: 'Sage',
        tag: 'Green-grey',
        blurb: 'A calm green-grey',
      },
      lavender: {
        name: 'Lavender',
        tag: 'Soft lilac',
        blurb: 'A soft lilac',
      },
      porcelain: {
        name: 'Porcelain',
        tag: 'Bright',
        blurb: 'A bright studio white',
      },
    },
  },
  shortcuts: {
    keyNames: {
      ctrl: 'Ctrl',
      shift: 'Shift',
      delete: 'Delete',
      del: 'Del',
      enter: 'Enter',
      space: 'Space',
      backspace: 'Backspace',
      pgup: 'PgUp',
      pgdn: 'PgDn',
      plus: '=',
    },
  },
}
