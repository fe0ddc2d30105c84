import type { Action, Reducer } from 'redux';

type Handlers<State, Handled extends Action> = {
  [Type in Handled['type']]?: (state: State, action: Extract<Handled, Action<Type>>) => State;
};

/**
 * A reducer from a table of handlers by action type. Each handler sees the action of its own type:
 *
 *     createReducer<FeedState, ActionOf<typeof FeedActionCreators>>(initialFeedState, { … })
 */
export function createReducer<State, Handled extends Action>(
  initialState: State,
  handlers: Handlers<State, Handled>,
): Reducer<State> {
  const handlerByType = new Map(Object.entries(handlers)) as Map<string, (state: State, action: Action) => State>;
  return (state = initialState, action) => {
    const handler = handlerByType.get(action.type);
    return handler ? handler(state, action) : state;
  };
}
