import type { BackendRecord, EndpointDef } from '@/api/endpoint'
import { tables } from '@/api/tables'
import type { Member } from './seed/members'
import type { Session, State } from './state'

export { Refusal, refuse } from './refusal'

type Tables = typeof tables
type RequestOf<Definition> = Definition extends { types?: { request: infer Request } } ? Request : never
type ReplyOf<Definition> = Definition extends { types?: { reply: infer Reply } } ? Reply : never

/** What is left of a call's fields on the wire: texts, and whatever the caller left out is missing. */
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
  /** The file of an upload. */
  file?: File
  /** Everything that the called shop holds. */
  state: State
  session: Session
  /** The chain store or merchant shop that the shopper is in; empty outside one. */
  subShop: string
  /** The address of the mall's site. */
  origin: string
  /** Who calls, if he is logged in. */
  shopper?: Member
  /** The same; asking for him refuses the call of a logged-out session. */
  readonly member: Member
}

/** A call before its endpoint has said what its data are. */
export type AnyVisit = Omit<Visit, 'data'> & { data: never }

/** A reply is the record after `error` 0, or a whole response where no JSON is wanted. */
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

/** The replies to the endpoints of one table, by the endpoints' names. */
export const replies = <Table extends keyof Tables>(table: Table, handlers: Handlers[Table]): Route[] => {
  const endpoints: Record<string, Pick<EndpointDef, 'method' | 'api'>> = tables[table]
  return Object.entries<Route['answer'] | undefined>(handlers).flatMap(([name, answer]) => {
    const { method, api } = endpoints[name]
    return answer ? [{ method: method === 'get' ? 'GET' : 'POST', path: api, answer }] : []
  })
}

/** A list that a form sends entry by entry and an address joined with commas. */
export const listOf = (value: string | string[] | undefined): string[] =>
  (Array.isArray(value) ? value : (value ?? '').split(',')).filter(Boolean)
