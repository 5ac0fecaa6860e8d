/** Questions of one kind that the window is showing, each until the answer with its number comes. */
export function windowQuestions<Answer>(letter: string) {
  const waiting = new Map<string, (answer: Answer) => void>()
  let count = 0

  return {
    ask(send: (requestId: string) => void): Promise<Answer> {
      const requestId = `${letter}${++count}`
      return new Promise((resolve) => {
        waiting.set(requestId, resolve)
        send(requestId)
      })
    },
    answer(requestId: string, answer: Answer) {
      const resolve = waiting.get(requestId)
      waiting.delete(requestId)
      resolve?.(answer)
    },
    answerAll(answer: Answer) {
      for (const requestId of [...waiting.keys()]) this.answer(requestId, answer)
    },
  }
}
