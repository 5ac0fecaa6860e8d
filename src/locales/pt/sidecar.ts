// “Sidecar” é o mecanismo de costura.

export const sidecar = {
  notRunning: 'O mecanismo de pontos não está em execução. Se ele não voltar, reinicie o Quendle Studio.',
  exited: 'O mecanismo de pontos parou (código {{code}}, sinal {{signal}}).',
  spawnFailed: 'Não foi possível iniciar o mecanismo de pontos: {{detail}}',
}
