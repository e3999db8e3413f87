export const version = 2;

type OldState = Record<string, unknown>;

/** What each version has changed in the stored slices. */
const steps: Record<number, (state: OldState) => OldState> = {
  /** The basket was a plain map of items. */
  1: (state) => ({ ...state, basket: { clothingItems: state.basket ?? {} } }),
  /** Drops the figure problems, so that users are asked for them again. */
  2(state) {
    const { results: _dropped, ...figureParams } =
      (state.figureParams as { figureParams?: OldState })?.figureParams ?? {};
    return { ...state, figureParams: { figureParams } };
  },
};

/** Brings stored slices up to date. Slices without a version are the oldest. */
export function migrate(state: OldState, from = 0): OldState {
  const due = Object.keys(steps).filter((step) => Number(step) > from);
  return due.reduce((older, step) => steps[Number(step)](older), state);
}
