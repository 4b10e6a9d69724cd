export type Newcomer = {
  /** The customer was identified from afar. */
  isEkyc?: boolean;
  /** What they told the bank on the way. */
  cacheData?: { sdt?: string; email?: string };
};

/** A first account, as the bank has opened it. */
export type Opened = {
  acctNumber?: string;
  fullName?: string;
  /** "DD/MM/YYYY HH:mm:ss" */
  openedDate?: string;
  userName?: string;
};
