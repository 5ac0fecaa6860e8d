/**
 * Holds the German labels for the about entry and application menu.
 */
export const titleBar = {
  about: 'Über Quendle Studio',
  appMenu: 'Anwendungsmenü',
}
