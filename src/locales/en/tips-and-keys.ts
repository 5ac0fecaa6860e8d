// What F1 opens: how the tools are used, and the keys of the commands.

export const tipsAndKeys = {
  title: 'Tips and Keys',
  tools: 'Tools',
  keys: 'Keys',
}
