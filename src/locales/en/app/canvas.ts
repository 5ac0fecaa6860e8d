// The canvas: its context menu and views, dropped files, and the picture behind the design.

export const viewModeSwitch = {
  viewMode: 'View mode',
}

export const viewModes = {
  realisticLabel: 'Realistic',
  realisticTip:
    'Realistic view. Thread on fabric, as the finished design will look (the fabric colour is in App Settings, Canvas)',
  solidLabel: 'Solid',
  solidTip: 'Solid view. Flat colour regions: what sews where, without the stitch detail',
  stitchLabel: 'Stitch',
  stitchTip: 'Stitch view. Every stitch and needle penetration, underlay included',
  wireframeLabel: 'Wireframe',
  wireframeTip:
    'Wireframe view. Every object as its outline only, so the artwork you are tracing shows through',
}

/** The colours of the cloth in the Realistic view. */
export const fabricColors = {
  black: 'Black',
  brown: 'Brown',
  burgundy: 'Burgundy',
  charcoal: 'Charcoal',
  cream: 'Cream',
  denim: 'Denim',
  forestGreen: 'Forest Green',
  heatherGrey: 'Heather Grey',
  kellyGreen: 'Kelly Green',
  lightBlue: 'Light Blue',
  lightGrey: 'Light Grey',
  naturalLinen: 'Natural / Linen',
  navy: 'Navy',
  olive: 'Olive',
  orange: 'Orange',
  pink: 'Pink',
  purple: 'Purple',
  red: 'Red',
  royalBlue: 'Royal Blue',
  tanKhaki: 'Tan / Khaki',
  white: 'White',
  yellow: 'Yellow',
}
