// Finds texts that the code joins with words or with one another. Other languages put them in another order, and want
// other endings: a sentence belongs in the catalogue as a whole. Whole sentences and items of a list may follow each other.
import { type Node, place, type SourceFile, walk } from './syntax'
import { lookupCalls } from './text-uses'

const WORD_BEFORE = /\p{Letter}\s?$/u
const WORD_AFTER = /^(\s?\p{Letter}|[.,;])/u

export function gluedTexts(files: readonly SourceFile[]): string[] {
  const lookups = lookupCalls(files)
  return files.flatMap((file, at) => {
    const isText = (node: Node): boolean =>
      lookups[at].has(node) ||
      (node.type === 'ConditionalExpression' && (isText(node.consequent) || isText(node.alternate)))
    const problems: string[] = []
    walk(file.tree, (node) => {
      if (node.type === 'BinaryExpression' && node.operator === '+') {
        if (![node.left, node.right].some(isText)) return
      } else if (node.type === 'TemplateLiteral') {
        const around: string[] = node.quasis.map((quasi: Node) => quasi.value.cooked)
        const isGlued = (text: Node, i: number) =>
          isText(text) &&
          (WORD_BEFORE.test(around[i]) || WORD_AFTER.test(around[i + 1]) || (i > 0 && !around[i]))
        if (!node.expressions.some(isGlued)) return
      } else return
      problems.push(`${place(file, node)}  a text is joined with words`)
    })
    return problems
  })
}
