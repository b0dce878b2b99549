export interface Region {
  /** Six digits: two each of province, city and area. */
  code_id: string
  name: string
  /** Initial letter of the name. */
  letterId: string
  /** Longitude and latitude, joined by a comma; an area has those of its city. Empty if unknown. */
  location: string
  /** The regions of the next level. */
  list: Region[]
}

/** A large city, offered above the list. */
export interface HotCity extends Region {
  parent: Region
}

type AreaRow = [code: string, name: string, letter: string]
type CityRow = [code: string, name: string, letter: string, longitude: number, latitude: number, areas: AreaRow[]]
type ProvinceRow = [code: string, name: string, cities: CityRow[], letter: string]

const toArea = ([code_id, name, letterId]: AreaRow, location: string): Region => ({
  code_id,
  name,
  letterId,
  location,
  list: [],
})

const toCity = ([code_id, name, letterId, longitude, latitude, areas]: CityRow): Region => {
  const location = longitude ? `${longitude},${latitude}` : ''
  return { code_id, name, letterId, location, list: areas.map((area) => toArea(area, location)) }
}

const toProvince = ([code_id, name, cities, letterId]: ProvinceRow): Region => {
  const list = cities.map(toCity)
  return { code_id, name, letterId, location: list[0].location, list }
}

const load = async (): Promise<Region[]> => {
  // Made from Administrative Divisions of China (MIT) and GeoNames (CC BY 4.0).
  const { default: text } = await import('@/static/regions.json?raw')
  const rows: ProvinceRow[] = JSON.parse(text)
  return rows.map(toProvince)
}

let regions: Promise<Region[]> | undefined

/** The provinces, with their cities and areas. */
export const requestAllAreas = (): Promise<Region[]> => {
  regions ??= load().catch((error) => {
    regions = undefined
    throw error
  })
  return regions
}

const hotCodes = ['110100', '310100', '440100', '440300', '330100', '320100', '510100', '420100', '500100', '610100']

export const hotCitiesOf = (provinces: Region[]): HotCity[] => {
  const cities = provinces.flatMap((parent) => parent.list.map((city) => ({ ...city, parent })))
  return hotCodes.flatMap((code) => cities.filter(({ code_id }) => code_id === code))
}

const foreign = (code_id: string, list: Region[]): Region => ({
  code_id,
  name: '国外',
  letterId: 'G',
  location: '',
  list,
})

/** Stands for every place abroad; the shopper types the address himself. */
export const abroad = foreign('990000', [foreign('990100', [foreign('990101', [])])])
