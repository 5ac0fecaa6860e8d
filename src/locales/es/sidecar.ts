// «Sidecar» es el motor de bordado.

export const sidecar = {
  notRunning: 'El motor de bordado no está funcionando. Si no vuelve, reinicia Quendle Studio.',
  exited: 'El motor de bordado se ha detenido (código {{code}}, señal {{signal}}).',
  spawnFailed: 'No se ha podido iniciar el motor de bordado: {{detail}}',
}
