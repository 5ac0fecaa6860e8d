/**
 * Names the about entry and the application menu, in English.
 */
export const titleBar = {
  about: 'About Quendle Studio',
  appMenu: 'Application menu',
}
