/**
 * Tells in French that the stitch calculation is not running, has stopped with a code and signal,
 * or could not start, with the detail it is given.
 */
export const sidecar = {
  notRunning: "Le calcul des points ne fonctionne pas. S'il ne reprend pas, redémarrez Quendle Studio.",
  exited: "Le calcul des points s'est arrêté (code {{code}}, signal {{signal}}).",
  spawnFailed: "Le calcul des points n'a pas pu démarrer : {{detail}}",
}
