/**
 * Holds two French labels, one for information about the application and one for its menu.
 */
export const titleBar = {
  about: 'À propos de Quendle Studio',
  appMenu: "Menu de l'application",
}
