export class Refusal extends Error {
  constructor(
    readonly error: number,
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message)
  }
}

/**
 * A refusal to be thrown: `throw refuse(code, text)`. The shopper reads the text; some codes come with further fields.
 */
export const refuse = (error: number, message: string, fields?: Record<string, unknown>) =>
  new Refusal(error, message, fields)
