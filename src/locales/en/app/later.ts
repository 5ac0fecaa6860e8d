export * from './file-screens'
export * from './import-screen'
export * from './opened-panels'
