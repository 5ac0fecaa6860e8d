// The objects that a machine file was rebuilt as come in one group, which the user has not made: it says nothing of them.

const START = 'rebuild-'

export const rebuiltGroupId = (time: number): string => `${START}${time}`
export const isRebuiltGroup = (groupId: string): boolean => groupId.startsWith(START)
