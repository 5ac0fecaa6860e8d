/**
 * Names the title bar's application menu and its about entry in Spanish.
 */
export const titleBar = {
  about: 'Acerca de Quendle Studio',
  appMenu: 'Menú de la aplicación',
}
