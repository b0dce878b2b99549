import { fileURLToPath } from 'node:url'
import ts from 'typescript'
import type { Plugin } from 'vite'

/**
 * The type of a field. `any` stays as it was sent, a number is the index of a record, and a list contains the type of
 * its entries.
 */
export type Shape = 'text' | 'money' | 'number' | 'code' | 'boolean' | 'any' | number | [Shape]

type Fields = Record<string, Shape>

export interface RecordShape {
  /** The records and lists that have to be there: the app gets an empty one if the back end leaves it out. */
  needed?: Fields
  /** All other fields that aren't texts. */
  fields?: Fields
  /** The type of the fields under any other name, unless they are texts. */
  others?: Shape
}

export interface ReplyShapes {
  records: RecordShape[]
  /** The index of each reply's record, by endpoint table and endpoint. */
  replies: Record<string, Record<string, number>>
}

/** The endpoint tables that a start of the home page calls. The types of the others are loaded when they are needed. */
const firstAreas = ['settingApi', 'loginApi', 'decorateApi', 'othersApi', 'dropShopApi', 'giftCardApi', 'goodApi']

const tables = fileURLToPath(new URL('../src/api/tables.ts', import.meta.url))

const readTypes = () =>
  ts.createProgram([tables], {
    strict: true,
    target: ts.ScriptTarget.ES2022,
    lib: ['lib.es2022.d.ts'],
    types: [],
    module: ts.ModuleKind.ESNext,
    moduleResolution: ts.ModuleResolutionKind.Bundler,
  })

const { Any, BooleanLike, Intersection, Number: AnyNumber, NumberLike, Object: AnyObject } = ts.TypeFlags
const { String: AnyText, StringLike, TemplateLiteral, Unknown } = ts.TypeFlags

const isCode = (type: ts.Type) =>
  type.isStringLiteral() ? /^-?\d+$/.test(type.value) : Boolean(type.flags & TemplateLiteral)

const isMoney = (type: ts.Type) => type.isIntersection() && type.types.some(({ flags }) => flags & AnyText)

/** Whether a type belongs to a design. Designs stay as the operator's editor stored them. */
const isDesign = ({ symbol }: ts.Type) =>
  Boolean(
    symbol?.declarations?.some((declaration) => declaration.getSourceFile().fileName.includes('/records/design/')),
  )

/** The records of all replies, read off their types: first those of the first areas, then the rest. */
const shapesOf = (program: ts.Program): ReplyShapes[] => {
  const checker = program.getTypeChecker()
  const records: RecordShape[] = []
  /**
   * The index of each record, by its types and by its content: records can contain themselves, as a category its
   * children, and many are alike.
   */
  const places = new Map<string, number>()
  const numbers = new Map<ts.Type, number>()
  const numberOf = (type: ts.Type) => numbers.get(type) ?? numbers.set(type, numbers.size).size - 1

  const isList = (type: ts.Type) => checker.isArrayType(type) || checker.isTupleType(type)
  const membersOf = (types: (ts.Type | undefined)[]) => [
    ...new Set(
      types.flatMap((type) => {
        const given = type && !(type.flags & Unknown) ? checker.getNonNullableType(type) : type
        return given?.isUnion() ? given.types : (given ?? [])
      }),
    ),
  ]

  /**
   * Whether a record has fields. An empty one only says yes by being there, for which some back ends send an empty
   * list.
   */
  const hasFields = (type: ts.Type) => type.getProperties().length + checker.getIndexInfosOfType(type).length > 0

  const shapeOf = (members: ts.Type[]): Shape => {
    const all = (flags: ts.TypeFlags) => members.every((type) => type.flags & flags)
    if (!members.length || all(Any | Unknown) || members.some(isDesign)) return 'any'
    if (members.every(isMoney)) return 'money'
    if (all(AnyObject | Intersection)) {
      if (!members.every(isList)) return members.some(hasFields) ? recordOf(members) : 'any'
      return [shapeOf(membersOf(members.map((type) => checker.getIndexTypeOfType(type, ts.IndexKind.Number))))]
    }
    if (all(BooleanLike)) return 'boolean'
    if (members.every(isCode)) return 'code'
    if (all(StringLike)) return 'text'
    return all(NumberLike) || all(AnyNumber | AnyText) ? 'number' : 'any'
  }

  const fieldsOf = (types: ts.Type[]): RecordShape => {
    const entries = membersOf(types.flatMap((type) => checker.getIndexInfosOfType(type).map((index) => index.type)))
    const needed: Fields = {}
    const fields: Fields = {}
    const names = types.flatMap((type) => (isList(type) ? [] : type.getProperties().map(({ name }) => name)))
    for (const name of new Set(names)) {
      const found = types.map((type) => type.getProperty(name))
      const members = membersOf(found.map((property) => property && checker.getTypeOfSymbol(property)))
      const shape = shapeOf(members)
      const isSpared = found.some((property) => !property || property.flags & ts.SymbolFlags.Optional)
      if (typeof shape !== 'string' && !isSpared) needed[name] = shape
      else if (shape !== 'text' || entries.length) fields[name] = shape
    }
    return {
      ...(Object.keys(needed).length && { needed }),
      ...(Object.keys(fields).length && { fields }),
      ...(entries.length && { others: shapeOf(entries) }),
    }
  }

  const recordOf = (types: ts.Type[]): Shape => {
    const key = types.map(numberOf).join()
    const known = places.get(key)
    if (known !== undefined) return known
    const place = records.push({}) - 1
    places.set(key, place)
    records[place] = fieldsOf(types)
    const looks = JSON.stringify(records[place])
    const same = places.get(looks)
    if (same === undefined || place < records.length - 1) {
      places.set(looks, place)
      return place
    }
    records.pop()
    places.set(key, same)
    return same
  }

  const source = checker.getSymbolAtLocation(program.getSourceFile(tables)!)!
  const endpoints = (table: ts.Symbol) =>
    checker
      .getTypeOfSymbol(table)
      .getProperties()
      .map((endpoint) => {
        const [, reply] = checker.getTypeArguments(checker.getTypeOfSymbol(endpoint) as ts.TypeReference)
        return [endpoint.name, recordOf(membersOf([reply]))]
      })
  const table = checker.getExportsOfModule(source).find(({ name }) => name === 'tables')!
  const areas = checker.getTypeOfSymbol(table).getProperties()
  const isFirst = ({ name }: ts.Symbol) => firstAreas.includes(name)
  return [areas.filter(isFirst), areas.filter((area) => !isFirst(area))].map((some) => {
    const known = records.length
    const replies = Object.fromEntries(some.map((area) => [area.name, Object.fromEntries(endpoints(area))]))
    return { records: records.slice(known), replies }
  })
}

const names = ['virtual:replyShapes/first', 'virtual:replyShapes/rest']

/**
 * Provides the types of all replies to the running app. The records of `rest` are numbered on from those of `first`.
 */
export const replyShapes = (): Plugin => ({
  name: 'reply-shapes',
  resolveId: (id) => (names.includes(id) ? `\0${id}` : undefined),
  load(id) {
    const part = names.indexOf(id.slice(1))
    if (part < 0) return
    const program = readTypes()
    for (const { fileName } of program.getSourceFiles()) {
      if (!fileName.includes('/node_modules/')) this.addWatchFile(fileName)
    }
    // Browsers parse JSON faster than an object literal of this size.
    return `export default JSON.parse(${JSON.stringify(JSON.stringify(shapesOf(program)[part]))})`
  },
})
