import type { AnyAction, ApiAction, ApiMeta, Body, PlainAction } from './api/types';
import { type RequestId, resourceHttp } from './house';

type Field<State> = keyof State & string;
type Change<State> = (state: State, action: AnyAction) => Partial<State>;

/** One row of a slice's table: what an operation sends or says, and what the slice makes of it. */
export type Row<State> = {
  /** The action's name behind the slice's prefix; one with a slash is whole, for types that slices share. */
  type: string;
  /** The request to send; without one the operation only tells the slice something. */
  request?: RequestId;
  flags?: Partial<ApiMeta>;
  /** Fields that go back to their first value when the action starts. */
  clears?: readonly Field<State>[];
  /** Field that is true while the request runs. */
  busy?: Field<State>;
  /** Field for the answer, or how to lay the answer in. */
  keeps?: Field<State> | Change<State>;
  /** The next screen takes its proof out of the slice; otherwise proofs and card data stay with the screen that asked. */
  handsProofOn?: true;
  /** What whoever asks is answered, unless `keeps` names the field that has its type: `gives: answer<Bill>()`. */
  gives?: Gives<unknown>;
  /** What the next step reads out of the answer: a success without it is as good as no answer. `[]` stands for a list. */
  needs?: string;
  /** Field for the failure, or how to lay it in. */
  fails?: Field<State> | Change<State>;
  /**
   * Field for what was asked last, as it was sent. A late answer to anything older changes nothing, and none does once
   * the field is empty again.
   */
  latest?: Field<State>;
  /** What the action itself changes: a field for its payload, or how to lay it in. */
  takes?: Field<State> | Change<State>;
};

/** The list that an answer brings; an answer without one is an empty list. */
export const listOf = <Item>({ payload }: AnyAction) => (Array.isArray(payload) ? (payload as Item[]) : []);

/** Fields that hold nothing until the bank has answered. */
export const unanswered = <Name extends string>(...names: Name[]) =>
  Object.fromEntries(names.map((name) => [name, null])) as Record<Name, unknown>;

const PROOFS = [
  ...['tokenNo', 'tokenTransaction', 'sessionId', 'authVerificationId'],
  ...['qrString', 'cardNumber', 'cvv', 'presignedUrl'],
];
const RECORDS = ['data', 'userInfo'];
/** What a slice may hold of an answer. */
export function withoutProofs(answer: unknown): unknown {
  if (!answer || typeof answer !== 'object' || Array.isArray(answer)) return answer;
  const held = Object.entries(answer).filter(([name]) => !PROOFS.includes(name));
  return Object.fromEntries(held.map(([name, value]) => [name, RECORDS.includes(name) ? withoutProofs(value) : value]));
}

type Gives<Answer> = { readonly answer?: () => Answer };
export const answer = <Answer>(): Gives<Answer> => ({});

type AnswerOf<State, R> = R extends { gives: Gives<infer Answer> }
  ? Answer
  : R extends { keeps: infer F extends Field<State> }
    ? NonNullable<State[F]>
    : unknown;

type Operation<State, R> = R extends { request: RequestId }
  ? (body?: Body, flags?: Partial<ApiMeta>) => ApiAction<AnswerOf<State, R>>
  : R extends { takes: infer F extends Field<State> }
    ? (payload: State[F]) => PlainAction
    : (payload?: unknown) => PlainAction;

export type Reducer<State> = (state: State | undefined, action: AnyAction) => State;

/** `hears` names the actions that it keeps something of. */
export type Slice<State> = { reducer: Reducer<State>; initial: State; hears: readonly string[] };

const SIGNED_OUT = 'application/REACTIVE';

/**
 * Makes types, operations and reducer of a slice out of its table. Without a prefix its types stand alone. `others` holds
 * the transitions that no row can say, by full action type. At full sign-out every slice returns to its first state,
 * unless it outlives that or `others` names the action.
 *
 * Tables and states hold what the bank has for an area, not only what screens ask for. Rows and fields that no screen uses
 * are its contract and stay.
 */
export function slice<State extends object, const Rows extends Record<string, Row<State>>>(
  prefix: string,
  initial: State,
  rows: Rows,
  others: Record<string, Change<State>> = {},
  /** Only for what says nothing of the customer: whoever signs in next sees it too. */
  { outlivesSignOut = false } = {},
) {
  const changes = new Map<string, Change<State>[]>();
  const on = (type: string, change: Change<State>) => changes.set(type, [...(changes.get(type) ?? []), change]);
  const into = (target: Field<State> | Change<State>): Change<State> =>
    typeof target === 'function'
      ? target
      : (_, action) => ({ [target]: action.payload === undefined ? null : action.payload }) as Partial<State>;
  const set =
    (field: Field<State>, value: boolean): Change<State> =>
    () =>
      ({ [field]: value }) as Partial<State>;

  const operations: Record<string, unknown> = {};
  for (const [name, row] of Object.entries<Row<State>>(rows)) {
    const type = row.type.includes('/') || !prefix ? row.type : `${prefix}/${row.type}`;
    const { request, needs, clears, busy, keeps, fails, takes, latest, handsProofOn } = row;
    const ofLatest =
      (change: Change<State>): Change<State> =>
      (state, action) =>
        !latest || state[latest] === action.meta?.body ? change(state, action) : {};
    operations[name] = request
      ? (body?: Body, flags?: Partial<ApiMeta>) => ({
          type,
          meta: { ...resourceHttp[request], ...row.flags, ...flags, ...(needs && { needs }), ...(body && { body }) },
        })
      : (payload?: unknown) => ({ type, payload });
    if (clears) on(type, () => Object.fromEntries(clears.map((field) => [field, initial[field]])) as Partial<State>);
    if (latest) on(type, (_, { meta }) => ({ [latest]: meta?.body ?? null }) as Partial<State>);
    if (takes) on(type, into(takes));
    if (busy) {
      on(type, set(busy, true));
      on(`${type}_COMPLETED`, set(busy, false));
      on(`${type}_FAILED`, set(busy, false));
    }
    if (typeof keeps === 'string' && !handsProofOn)
      on(
        `${type}_COMPLETED`,
        ofLatest((_, { payload }) => ({ [keeps]: withoutProofs(payload) ?? null }) as Partial<State>),
      );
    else if (keeps) on(`${type}_COMPLETED`, ofLatest(into(keeps)));
    if (fails) on(`${type}_FAILED`, ofLatest(into(fails)));
  }
  for (const [type, change] of Object.entries(others)) on(type, change);

  const reducer: Reducer<State> = (state = initial, action) => {
    if (action.type === SIGNED_OUT && !outlivesSignOut && !(SIGNED_OUT in others)) return initial;
    let now = state;
    for (const change of changes.get(action.type) ?? []) now = { ...now, ...change(now, action) };
    return now;
  };
  return {
    reducer,
    initial,
    operations: operations as { [Name in keyof Rows]: Operation<State, Rows[Name]> },
    hears: [...changes.keys()],
  };
}
