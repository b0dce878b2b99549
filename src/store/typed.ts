import type { Store } from 'vuex'

type Kind = 'mutations' | 'actions' | 'getters'

/** The members of a module, with the prefix "login/" in front of their names. */
type Own<Module, Members extends Kind, Prefix extends string> =
  Module extends Record<Members, infer Functions>
    ? { [Name in keyof Functions & string as `${Prefix}${Name}`]: Functions[Name] }
    : object

type UnionToIntersection<Union> = (Union extends unknown ? (member: Union) => void : never) extends (
  member: infer All,
) => void
  ? All
  : never

/** The members of the modules inside a module. */
type Nested<Module, Members extends Kind, Prefix extends string> = Module extends { modules: infer Modules }
  ? UnionToIntersection<
      { [Name in keyof Modules & string]: MembersOf<Modules[Name], Members, `${Prefix}${Name}/`> }[keyof Modules &
        string]
    >
  : object
type MembersOf<Module, Members extends Kind, Prefix extends string = ''> = Own<Module, Members, Prefix> &
  Nested<Module, Members, Prefix>

type StateOf<Module> = (Module extends { state: infer State }
  ? State extends () => infer Made
    ? Made
    : State
  : unknown) &
  (Module extends { modules: infer Modules } ? { [Name in keyof Modules]: StateOf<Modules[Name]> } : unknown)

/** The parameters after the first one, which vuex passes itself. */
type Payload<Member> = Member extends (first: never, ...payload: infer Rest) => unknown ? Rest : never
type Result<Member> = Member extends (...parameters: never[]) => infer Value ? Value : never

/** The type of the store: it checks the names of members, such as "login/setModal", and their payloads. */
export interface TypedStore<Root> extends Pick<Store<StateOf<Root>>, 'state' | 'replaceState' | 'watch'> {
  commit<Name extends keyof MembersOf<Root, 'mutations'>>(
    name: Name,
    ...payload: Payload<MembersOf<Root, 'mutations'>[Name]>
  ): void
  dispatch<Name extends keyof MembersOf<Root, 'actions'>>(
    name: Name,
    ...payload: Payload<MembersOf<Root, 'actions'>[Name]>
  ): Promise<Awaited<Result<MembersOf<Root, 'actions'>[Name]>>>
  readonly getters: { readonly [Name in keyof MembersOf<Root, 'getters'>]: Result<MembersOf<Root, 'getters'>[Name]> }
  subscribe: Store<StateOf<Root>>['subscribe']
}
