import { expect, it } from 'vitest'
import { hotCitiesOf, requestAllAreas } from './areaService'

it('knows the regions by code, initial letter and position', async () => {
  const provinces = await requestAllAreas()
  const province = provinces.find(({ name }) => name === '重庆市')
  expect(province).toMatchObject({ code_id: '500000', letterId: 'C' })
  const area = province?.list[0].list.find(({ name }) => name === '长寿区')
  expect(area).toMatchObject({ code_id: '500115', letterId: 'C', location: province?.list[0].location })
  expect(area?.location).toMatch(/^106\.\d+,29\.\d+$/)
})

it('lets a shopper choose down to the area everywhere', async () => {
  const provinces = await requestAllAreas()
  expect(provinces.flatMap(({ list }) => list).filter(({ list }) => !list.length)).toEqual([])
})

it('leads from a large city to its province', async () => {
  const shenzhen = hotCitiesOf(await requestAllAreas()).find(({ name }) => name === '深圳市')
  expect(shenzhen?.parent.name).toBe('广东省')
})
