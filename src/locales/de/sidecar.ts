/**
 * Tells the user in German that the stitch calculation is down, ended or never started.
 */
export const sidecar = {
  notRunning:
    'Die Stichberechnung läuft nicht. Starten Sie Quendle Studio neu, wenn sie nicht von selbst wieder anläuft.',
  exited: 'Die Stichberechnung wurde beendet (Code {{code}}, Signal {{signal}}).',
  spawnFailed: 'Die Stichberechnung konnte nicht gestartet werden: {{detail}}',
}
