/** Text sizes in design points: a caption, what is read, what stands out, a heading, and the one main amount of a page. */
export const Type = { caption: 12, body: 14, strong: 16, heading: 20, amount: 28 } as const;

/** What single pieces have of their own. */
export const OwnType = {
  dialogText: 13,
  button: 15,
  dialogButton: 17,
  rewardsTitle: 18,
  cashCode: 22,
  digit: 26,
  largeDigits: 34,
  token: 44,
  brush: 54,
} as const;

/** How round corners are. */
export const Corners = { card: 12, field: 12, sheet: 20, button: 80 } as const;
