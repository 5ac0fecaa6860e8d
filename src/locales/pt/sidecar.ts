// “Sidecar” é o gerador de pontos.

export const sidecar = {
  notRunning: 'O gerador de pontos não está funcionando. Se ele não voltar, reinicie o Quendle Studio.',
  exited: 'O gerador de pontos parou (código {{code}}, sinal {{signal}}).',
  spawnFailed: 'Não foi possível iniciar o gerador de pontos: {{detail}}',
}
