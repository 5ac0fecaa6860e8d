export const sidecar = {
  notRunning: "Le moteur de points ne fonctionne pas. S'il ne revient pas, redémarrez Quendle Studio.",
  exited: "Le moteur de points s'est arrêté (code {{code}}, signal {{signal}}).",
  spawnFailed: "Le moteur de points n'a pas pu démarrer : {{detail}}",
}
