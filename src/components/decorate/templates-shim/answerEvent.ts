import type { BlockEvent } from '@/api/records/design/types'

/** A method type, so that each answer may name the data that its event brings. */
type Answer = { answer(data: unknown): unknown }['answer']

/** Does what the table says to an event; what it doesn't name is left to others. */
export const answerEvent = async ({ target, data }: BlockEvent, answers: Partial<Record<string, Answer>>) => {
  try {
    await answers[target]?.(data)
  } catch (failure) {
    console.error(`The event ${target} could not be answered`, failure)
  }
}
