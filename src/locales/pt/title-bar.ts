export const titleBar = {
  about: 'Sobre o Quendle Studio',
  appMenu: 'Menu do aplicativo',
}
