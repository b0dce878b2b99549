import type { BackendRecord, EndpointDef } from '@/api/endpoint'
import { tables } from '@/api/tables'
import type { Member } from './seed/members'
import type { Session, State } from './state'

export { Refusal, refuse } from './refusal'

type Tables = typeof tables
type RequestOf<Definition> = Definition extends { types?: { request: infer Request } } ? Request : never
type ReplyOf<Definition> = Definition extends { types?: { reply: infer Reply } } ? Reply : never

/** The request of an endpoint as it arrives: all values are texts, and any field may be missing. */
export type Sent<Value> = unknown extends Value
  ? unknown
  : Value extends readonly (infer Item)[]
    ? Item extends object
      ? Sent<Item>[]
      : string | string[]
    : Value extends object
      ? { [Key in keyof Value]?: Sent<NonNullable<Value[Key]>> }
      : string

export interface Visit<Request = BackendRecord> {
  data: Sent<Request>
  file?: File
  /** The state of the shop that was called. */
  state: State
  session: Session
  /** The id of the chain store or of the merchant's shop that the shopper is in; empty outside of one. */
  subShop: string
  /** The origin of the app's address, for links and codes. */
  origin: string
  /** The member who calls; undefined for a guest. */
  shopper?: Member
  /** The member who calls. Reading this property refuses the call of a guest. */
  readonly member: Member
}

/** A call whose endpoint isn't known yet, and so neither the type of its data. */
export type AnyVisit = Omit<Visit, 'data'> & { data: never }

/** What an endpoint returns: the fields beside `error` 0, or a whole response where the caller expects no JSON. */
type Answer<Reply> = (Reply & { message?: string }) | Response
type Handler<Definition> = (
  visit: Visit<RequestOf<Definition>>,
) => Answer<ReplyOf<Definition>> | Promise<Answer<ReplyOf<Definition>>>

type Handlers = {
  [Table in keyof Tables]: { [Name in keyof Tables[Table]]?: Handler<Tables[Table][Name]> }
}

export interface Route {
  method: 'GET' | 'POST'
  path: string
  answer: (visit: AnyVisit) => unknown
}

/** The routes of one endpoint table, from handlers by the endpoints' names. */
export const replies = <Table extends keyof Tables>(table: Table, handlers: Handlers[Table]): Route[] => {
  const endpoints: Record<string, Pick<EndpointDef, 'method' | 'api'>> = tables[table]
  return Object.entries<Route['answer'] | undefined>(handlers).flatMap(([name, answer]) => {
    const { method, api } = endpoints[name]
    return answer ? [{ method: method === 'get' ? 'GET' : 'POST', path: api, answer }] : []
  })
}

/** A list, sent either as a list or as one text with commas. */
export const listOf = (value: string | string[] | undefined): string[] =>
  (Array.isArray(value) ? value : (value ?? '').split(',')).filter(Boolean)
