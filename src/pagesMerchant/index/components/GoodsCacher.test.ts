import { expect, it } from 'vitest'
import { batch, GoodsCacher } from './GoodsCacher'

type Cacher = ConstructorParameters<typeof GoodsCacher>
type Answer = Awaited<ReturnType<Cacher[1]>>

/** A shop with `counts` products by category. Its calls stay pending until `answer` is called. */
const shop = (...counts: number[]) => {
  const asked: string[] = []
  const waiting: ((refusal?: object) => void)[] = []
  const cacher = new GoodsCacher(
    counts.map((_, index) => ({ id: index, name: `${index}`, thumb: '', is_recommand: 1 })),
    (category, page) => {
      asked.push(`${category}/${page}`)
      const total = counts[Number(category)]
      const left = Math.min(batch, total - (page - 1) * batch)
      const list = Array.from({ length: left }, (_, index) => ({ id: page * batch + index }))
      return new Promise<Answer>((resolve) =>
        waiting.push((refusal) => resolve({ error: 0, message: '', list, total, ...refusal } as Answer)),
      )
    },
  )
  const answer = async (refusal?: object) => {
    const call = waiting.shift()
    call?.(refusal)
    await new Promise((resolve) => setTimeout(resolve))
    return Boolean(call)
  }
  /** Answers every call until the step has finished. */
  const finish = async (step: Promise<void>) => {
    while (await answer());
    await step
    return shown()
  }
  const shown = () => cacher.list.map(({ category, goods }) => `${category.id}:${goods.length}`).join(' ')
  return { cacher, asked, answer, finish, shown }
}

it('shows category after category in batches, and skips empty ones', async () => {
  const { cacher, asked, finish } = shop(25, 0, 3)
  const steps = [await finish(cacher.turnToType(0))]
  while (!cacher.ended) steps.push(await finish(cacher.more()))
  expect(steps).toEqual(['0:10', '0:20', '0:25', '0:25 2:3'])
  expect(asked).toEqual(['0/1', '0/2', '0/3', '1/1', '2/1'])
})

it('starts at any category, and fetches no page twice', async () => {
  const { cacher, asked, finish } = shop(15, 4)
  await finish(cacher.turnToType(0))
  await finish(cacher.turnToType(1))
  expect(cacher.ended).toBe(true)
  expect(await finish(cacher.turnToType(0))).toBe('0:10')
  expect(await finish(cacher.more())).toBe('0:15')
  expect(await finish(cacher.more())).toBe('0:15 1:4')
  expect(asked).toEqual(['0/1', '1/1', '0/2'])
})

it('keeps a late answer for its own category, and out of the list shown now', async () => {
  const { cacher, asked, answer, finish, shown } = shop(12, 12)
  void cacher.turnToType(0)
  void cacher.turnToType(1)
  const again = cacher.turnToType(0)
  await answer()
  expect(shown()).toBe('0:10')
  await answer()
  expect(shown()).toBe('0:10')
  await again
  expect(await finish(cacher.turnToType(1))).toBe('1:10')
  expect(asked).toEqual(['0/1', '1/1'])
})

it('fetches a page again that failed, before any later one', async () => {
  const { cacher, answer, finish, shown } = shop(12, 1)
  void cacher.turnToType(0)
  await answer({ error: 1 })
  expect([shown(), cacher.failed, cacher.ended]).toEqual(['', true, false])
  expect(await finish(cacher.more())).toBe('0:10')
  expect(cacher.failed).toBe(false)
})

it('has ended at once if the shop has no categories or no products', async () => {
  const [bare, empty] = [shop(), shop(0, 0)]
  await bare.finish(bare.cacher.turnToType(0))
  await empty.finish(empty.cacher.turnToType(0))
  expect([bare.cacher.ended, empty.cacher.ended, empty.shown()]).toEqual([true, true, ''])
})
