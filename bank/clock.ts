/** The bank's own time, which tests can push forward. All dates are Vietnam's. */
export class Clock {
  private ahead = 0;
  private standing?: number;

  now = () => this.standing ?? Date.now() + this.ahead;
  forward(milliseconds: number) {
    this.ahead += milliseconds;
  }

  /** For as long as `act` runs, it is this moment. */
  standAt(moment: number, act: () => void) {
    const before = this.standing;
    this.standing = moment;
    try {
      act();
    } finally {
      this.standing = before;
    }
  }
}

const VIETNAM = 7 * 3_600_000;
export const DAY = 86_400_000;

/** A moment written by a pattern of YYYY, MM, DD, HH, mm and ss, for example "HH:mm DD-MM-YYYY". */
export function written(at: number, pattern: string): string {
  const [YYYY, MM, DD, HH, mm, ss] = new Date(at + VIETNAM).toISOString().split(/[-T:.]/);
  const parts: Record<string, string | undefined> = { YYYY, MM, DD, HH, mm, ss };
  return pattern.replace(/YYYY|MM|DD|HH|mm|ss/g, (part) => parts[part] ?? '');
}

/** Midnight in Vietnam of a day written "YYYY-MM-DD" or "DD/MM/YYYY"; NaN for anything else. */
export function dayOf(text: string): number {
  const [, year, month, day] = /^(\d{4})-(\d\d)-(\d\d)/.exec(text) ?? [];
  const [, otherDay, otherMonth, otherYear] = /^(\d\d)\/(\d\d)\/(\d{4})$/.exec(text) ?? [];
  return Date.parse(`${year ?? otherYear}-${month ?? otherMonth}-${day ?? otherDay}T00:00:00Z`) - VIETNAM;
}

/** Midnight at which the day of a moment began in Vietnam. */
export const startOfDay = (at: number) => dayOf(written(at, 'YYYY-MM-DD'));
/** The last moment of that day: whatever holds "until" a day that customers are told of holds until then. */
export const endOfDay = (at: number) => startOfDay(at) + DAY - 1;
