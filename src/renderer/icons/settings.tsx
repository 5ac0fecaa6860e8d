// Icons of the settings screen.

export const SETTINGS_ICONS = {
  spool: (
    <>
      <path d="M3.5 2.5h9M3.5 13.5h9M5 2.5v11M11 2.5v11" />
      <path d="M5 6l6-1.4M5 8.7l6-1.4M5 11.4 11 10" opacity="0.45" />
    </>
  ),
  keyboard: (
    <>
      <path d="M3 4h10a1.5 1.5 0 0 1 1.5 1.5v5A1.5 1.5 0 0 1 13 12H3a1.5 1.5 0 0 1-1.5-1.5v-5A1.5 1.5 0 0 1 3 4Z" />
      <path d="M4.5 6.7h.01M7 6.7h.01M9.5 6.7h.01M12 6.7h-.3M5.5 9.5h5" />
    </>
  ),
}
