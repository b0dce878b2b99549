/**
 * Registers a kind of block that carries no `data`.
 */
declare module '../types' {
  interface DecorateKinds {
    /** Empty space. */
    blank: { params: object; style: { height: string; background: string } }
  }
}

/**
 * Without an import or export TypeScript would not take the declaration above as an addition to
 * `../types`.
 */
export {}
