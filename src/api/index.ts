import type { EndpointDef, EndpointTable } from './endpoint'
import { ApiPromise, type ReplyOf } from './request/ApiPromise'
import type { RequestSettings } from './request/types'
import { tables } from './tables'

export {
  fresh,
  replyOrReason,
  succeeded,
  successAfterLogin,
  successOf,
  type Answer,
  type ApiResult,
  type ListReply,
  type Success,
} from './endpoint'

type RequestOf<Definition> = Definition extends EndpointDef<infer Request, unknown> ? Request : never

/** `data` is optional if the endpoint has no required field. */
type Call<Definition> = (
  ...call: Partial<RequestOf<Definition>> extends RequestOf<Definition>
    ? [data?: RequestOf<Definition>, settings?: RequestSettings]
    : [data: RequestOf<Definition>, settings?: RequestSettings]
) => ApiPromise<ReplyOf<Definition>>

type Tables = typeof tables
export type Api = {
  readonly [Table in keyof Tables]: { readonly [Name in keyof Tables[Table]]: Call<Tables[Table][Name]> }
}

const callsOf = (moduleName: string, table: EndpointTable) =>
  Object.fromEntries(
    Object.entries(table).map(([apiName, endpoint]) => [
      apiName,
      (data: Record<string, unknown> | string = {}, settings: RequestSettings = {}) =>
        new ApiPromise(moduleName, apiName, endpoint, data, settings),
    ]),
  )

/** Every endpoint of the back end as a function: `api.loginApi.getLogin({ … })`. */
export const api = Object.fromEntries(
  Object.entries(tables).map(([moduleName, table]) => [moduleName, callsOf(moduleName, table)]),
) as unknown as Api
