export * from './device'
export * from './dialogs'
export * from './pages'
export * from './storage'
