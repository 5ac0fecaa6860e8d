// «Sidecar» es el motor de bordado.

export const sidecar = {
  notRunning: 'Sidecar no se está ejecutando',
  exited: 'Sidecar se ha cerrado (código={{code}}, señal={{signal}})',
  spawnFailed: 'Error al iniciar Sidecar: {{detail}}',
}
