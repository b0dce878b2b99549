export class Refusal extends Error {
  constructor(
    readonly error: number,
    message: string,
    readonly fields: Record<string, unknown> = {},
  ) {
    super(message)
  }
}

/** `throw refuse(…)`: the code, the text for the shopper and, where the code carries some, further fields. */
export const refuse = (error: number, message: string, fields?: Record<string, unknown>) =>
  new Refusal(error, message, fields)
