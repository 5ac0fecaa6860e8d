// “Sidecar” é o mecanismo de costura.

export const sidecar = {
  notRunning: 'O mecanismo de costura não está em execução. Se ele não voltar, reinicie o Quendle Studio.',
  exited: 'O mecanismo de costura parou (código {{code}}, sinal {{signal}}).',
  spawnFailed: 'Não foi possível iniciar o mecanismo de costura: {{detail}}',
}
