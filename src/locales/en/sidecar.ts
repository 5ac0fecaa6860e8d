// The stitch engine as a program.

export const sidecar = {
  notRunning: 'The stitch engine is not running. Restart Quendle Studio if it does not come back on its own.',
  exited: 'The stitch engine stopped (code {{code}}, signal {{signal}}).',
  spawnFailed: 'The stitch engine could not be started: {{detail}}',
}
