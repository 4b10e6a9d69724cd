const BETWEEN = 500;

/**
 * Reads what the phone keeps. A phone that is locked or busy may refuse for a while, and that says nothing about what is
 * there: it is asked again, for good or for a number of tries, before the failure is the caller's.
 */
export async function askAgain<Answer>(read: () => Promise<Answer>, tries = Number.POSITIVE_INFINITY) {
  for (let left = tries; ; left -= 1)
    try {
      return await read();
    } catch (failure) {
      if (left <= 1) throw failure;
      await new Promise((resolve) => setTimeout(resolve, BETWEEN));
    }
}
