import { expect, it } from 'vitest'
import { batch, GoodsCacher } from './GoodsCacher'

type Cacher = ConstructorParameters<typeof GoodsCacher>
type Answer = Awaited<ReturnType<Cacher[1]>>

/** A shop with so many goods in each category; the answers to its calls wait for `answer`. */
const shop = (...counts: number[]) => {
  const asked: string[] = []
  const waiting: ((refusal?: object) => void)[] = []
  const cacher = new GoodsCacher(
    counts.map((_, index) => ({ id: index, name: `${index}`, thumb: '', is_recommand: 1 })),
    (category, page) => {
      asked.push(`${category}/${page}`)
      const total = counts[Number(category)]
      const left = Math.min(batch, total - (page - 1) * batch)
      const list = Array.from({ length: left }, (_, index) => ({ id: index }))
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
  /** Answers whatever is asked until the step is done. */
  const finish = async (step: Promise<void>) => {
    while (await answer());
    await step
    return shown()
  }
  const shown = () => cacher.list.map(({ category, goods }) => `${category.id}:${goods.length}`).join(' ')
  return { cacher, asked, answer, finish, shown }
}

it('goes through the categories batch by batch, over those without goods, to the end', async () => {
  const { cacher, asked, finish } = shop(25, 0, 3)
  const steps = [await finish(cacher.turnToType(0))]
  while (!cacher.ended) steps.push(await finish(cacher.more()))
  expect(steps).toEqual(['0:10', '0:20', '0:25', '0:25 2:3'])
  expect(asked).toEqual(['0/1', '0/2', '0/3', '1/1', '2/1'])
})

it('begins at any category, and never asks twice for what has come', async () => {
  const { cacher, asked, finish } = shop(15, 4)
  await finish(cacher.turnToType(0))
  await finish(cacher.turnToType(1))
  expect(cacher.ended).toBe(true)
  expect(await finish(cacher.turnToType(0))).toBe('0:10')
  expect(await finish(cacher.more())).toBe('0:15')
  expect(await finish(cacher.more())).toBe('0:15 1:4')
  expect(asked).toEqual(['0/1', '1/1', '0/2'])
})

it('mixes no late answer into another list, and keeps it for its own', async () => {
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

it('asks again for what did not come, and leaves nothing out', async () => {
  const { cacher, answer, finish, shown } = shop(12, 1)
  void cacher.turnToType(0)
  await answer({ error: 1 })
  expect([shown(), cacher.failed, cacher.ended]).toEqual(['', true, false])
  expect(await finish(cacher.more())).toBe('0:10')
  expect(cacher.failed).toBe(false)
})

it('is at its end in a shop without categories, or without goods', async () => {
  const [bare, empty] = [shop(), shop(0, 0)]
  await bare.finish(bare.cacher.turnToType(0))
  await empty.finish(empty.cacher.turnToType(0))
  expect([bare.cacher.ended, empty.cacher.ended, empty.shown()]).toEqual([true, true, ''])
})
