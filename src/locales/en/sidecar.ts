// The stitch engine as a program.

export const sidecar = {
  notRunning: 'The stitch engine is not running. If it does not come back, restart Quendle Studio.',
  exited: 'The stitch engine stopped (code {{code}}, signal {{signal}}).',
  spawnFailed: 'The stitch engine could not be started: {{detail}}',
}
