export const permit = { namespaced: true as const, state: () => ({}) }
