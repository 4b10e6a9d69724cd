/**
 * Codes by which the bank names refusals that the app has an answer of its own to. With any other code the customer reads the
 * bank's words, and no more.
 */

/** A wrong one-time code; the envelope's status. */
export const REFUSED_CODE = '230';
/** The bank has carried out what this proof was for: phones and networks may send a request twice by themselves. */
export const USED_PROOF = 'AT-060';
/** The service is not open to this customer: asking again changes nothing. */
export const CLOSED_SERVICE = 'CT-014';
/** The bank does not know this phone any more: only a first sign-in makes it the customer's own again. */
export const NOT_ACTIVATED = 'AU-003';
/** The bank has dropped this phone's key, as with every new password. */
export const KEY_DROPPED = 'AU-010';
/** Too many wrong PINs. The password still opens the session, and the PIN works again after it. */
export const PIN_LOCKED = 'AU-002';
/** This phone has a sign-in PIN already. */
export const HAS_PIN = 'AU-004';
/** The registration for SMS was changed on another phone. */
export const SMS_CHANGED = 'SM-002';
/** Somebody else signs in by this name. */
export const NAME_TAKEN = 'EK-020';
