import type { BlockEvent } from '@/api/records/design/types'

/** A method type, not a function type: only so may each handler declare the type of its event's data. */
type Answer = { answer(data: unknown): unknown }['answer']

/** Calls the handler that the table has for an event, if any. */
export const answerEvent = async ({ target, data }: BlockEvent, answers: Partial<Record<string, Answer>>) => {
  try {
    await answers[target]?.(data)
  } catch (failure) {
    console.error(`The event ${target} could not be answered`, failure)
  }
}
