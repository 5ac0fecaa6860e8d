// “Sidecar” é o mecanismo de costura.

export const sidecar = {
  notRunning: 'O Sidecar não está em execução',
  exited: 'O Sidecar foi encerrado (código={{code}}, sinal={{signal}})',
  spawnFailed: 'Não foi possível iniciar o Sidecar: {{detail}}',
}
