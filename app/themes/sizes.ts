/** Text sizes in design points: a caption, what is read, what stands out, a heading, and the one main amount of a page. */
export const Type = { caption: 12, body: 14, strong: 16, heading: 20, amount: 28 } as const;

/** What single pieces have of their own. */
export const OwnType = {
  unseen: 1,
  dialogText: 13,
  button: 15,
  dialogButton: 17,
  rewardsTitle: 18,
  cashCode: 22,
  largeDigits: 34,
  programme: 40,
  programmeText: 13,
  token: 44,
  brush: 54,
} as const;

/** How round corners are: of a small mark, of cards and fields, of what comes from the edge, and of circles and pills. */
export const Corners = { mark: 4, card: 12, field: 12, sheet: 20, round: 80 } as const;

/** What single pieces have of their own. */
export const OwnCorners = {
  menuLeft: 10,
  menuRight: 30,
  strip: 32,
  result: 28,
  ticket: 16,
  formCard: 8,
  digit: 8,
  rewards: 8,
  notice: 10,
  question: 16,
  branches: 8,
  deletion: 7,
  words: 0,
  greeting: 16,
  halden: 16,
  keepsake: 32,
} as const;
