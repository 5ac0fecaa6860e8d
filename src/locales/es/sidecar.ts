// «Sidecar» es el generador de puntadas.

export const sidecar = {
  notRunning: 'El generador de puntadas no está funcionando. Si no vuelve, reinicia Quendle Studio.',
  exited: 'El generador de puntadas se ha detenido (código {{code}}, señal {{signal}}).',
  spawnFailed: 'No se ha podido iniciar el generador de puntadas: {{detail}}',
}
