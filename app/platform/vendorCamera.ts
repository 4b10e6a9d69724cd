/** Milliseconds until the phone has shown the app again. */
const RETURN = 1000;
let open = 0;

/**
 * A vendor's camera or chip reader is a page of its own: the phone calls the app away while the customer is at work there.
 */
export async function inVendorCamera<Result>(work: () => Promise<Result>): Promise<Result> {
  open += 1;
  try {
    return await work();
  } finally {
    setTimeout(() => {
      open -= 1;
    }, RETURN);
  }
}

export const isInVendorCamera = () => open > 0;
