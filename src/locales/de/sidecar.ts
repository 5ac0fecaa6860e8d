export const sidecar = {
  notRunning: 'Die Stich-Engine läuft nicht. Starten Sie Quendle Studio neu, wenn sie nicht zurückkehrt.',
  exited: 'Die Stich-Engine wurde beendet (Code {{code}}, Signal {{signal}}).',
  spawnFailed: 'Die Stich-Engine konnte nicht gestartet werden: {{detail}}',
}
