/** Runs what somebody else has handed over. When it fails that is reported, and whoever called it goes on. */
export function attempt<Result>(action: () => Result): Result | undefined {
  try {
    return action();
  } catch (error) {
    reportError(error);
    return undefined;
  }
}
