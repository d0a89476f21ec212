export interface ActionCreator<Type extends string, Args extends unknown[], Fields extends object> {
  (...args: Args): { type: Type } & Fields;
  type: Type;
  match(action: unknown): action is { type: Type } & Fields;
}

export type AnyCreator = ActionCreator<string, any[], any>;
export type ActionOf<Creator extends AnyCreator> = ReturnType<Creator>;

/** Called once when the work that an action asked for has ended. */
export type Done = () => void;
/** The same for what a page reads. After a failure it gets the error. */
export type Read = (failure?: unknown) => void;

/** A creator of flat action records: `action('SET_USER', (data) => ({ data }))(user)` is `{ type: 'SET_USER', data: user }`. */
export function action<Type extends string, Args extends unknown[] = [], Fields extends object = object>(
  type: Type,
  fields: (...args: Args) => Fields = () => ({}) as Fields,
): ActionCreator<Type, Args, Fields> {
  const create = (...args: Args) => ({ type, ...fields(...args) });
  return Object.assign(create, {
    type,
    match: (candidate: unknown): candidate is { type: Type } & Fields =>
      (candidate as { type?: unknown } | null)?.type === type,
  });
}

/** Empties the whole store and stops every running task. */
export const logOut = action('LOGOUT_USER');
