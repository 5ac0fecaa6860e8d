export * from './file-screens'
export * from './import-screen'
