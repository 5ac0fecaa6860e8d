// Icons of the ways to begin a design, and of the quick tour.

export const STARTING_ICONS = {
  blankDesign: (
    <>
      <path d="M4 2.5h8A1.5 1.5 0 0 1 13.5 4v8a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5Z" />
      <path d="M8 5.5v5M5.5 8h5" />
    </>
  ),
  monogram: (
    <>
      <path d="M4.8 11V5.2L8 9.2l3.2-4V11" />
      <circle cx="8" cy="8" r="6.3" opacity="0.45" />
    </>
  ),
  magicWand: <path d="M2.5 13.5 9.5 6.5M11.5 1.8v3M10 3.3h3M13.3 7.4v2M12.3 8.4h2M6.3 2.6v2M5.3 3.6h2" />,
  photoStitch: (
    <>
      <path d="M4 2.5h8A1.5 1.5 0 0 1 13.5 4v8a1.5 1.5 0 0 1-1.5 1.5H4A1.5 1.5 0 0 1 2.5 12V4A1.5 1.5 0 0 1 4 2.5Z" />
      <path d="M5 5.8h6M5 8h6M5 10.2h6" strokeDasharray="2 2" />
    </>
  ),
  traceImage: (
    <>
      <path
        d="M2.5 11.5V4A1.5 1.5 0 0 1 4 2.5h8A1.5 1.5 0 0 1 13.5 4v3M2.5 10.5 5.8 7l2.6 2.8"
        opacity="0.45"
      />
      <path d="M13 8.2a1.2 1.2 0 0 1 1 2L9.8 14l-2.3.5.5-2.3Z" />
    </>
  ),
  vectorArtwork: (
    <>
      <path d="M3.8 10.8C4.5 6 8 3.8 12.2 4.2" />
      <path d="M2.5 10.8h2.5v2.5H2.5ZM11 2.9h2.5v2.5H11Z" />
    </>
  ),
  stitchFile: (
    <>
      <path d="M3.5 3A1.5 1.5 0 0 1 5 1.5h4.2l3.3 3.3V13a1.5 1.5 0 0 1-1.5 1.5H5A1.5 1.5 0 0 1 3.5 13ZM9 1.8V5h3.2" />
      <path d="M5.8 8h4.5M5.8 11h4.5" strokeDasharray="2 2" />
    </>
  ),
  template: (
    <>
      <path d="M5.5 2.5h7A1 1 0 0 1 13.5 3.5v7" opacity="0.45" />
      <path d="M3.5 5.5h6A1 1 0 0 1 10.5 6.5v6a1 1 0 0 1-1 1h-6a1 1 0 0 1-1-1v-6a1 1 0 0 1 1-1Z" />
    </>
  ),
  clock: (
    <>
      <circle cx="8" cy="8" r="6.3" />
      <path d="M8 4.6V8l2.4 1.6" />
    </>
  ),
  export: <path d="M8 2.5v7.5M4.9 7 8 10.1 11.1 7M3 13.5h10" />,
}
