/** Text sizes in design points: a caption, what is read, what stands out, a heading, and the one main amount of a page. */
export const Type = { caption: 12, body: 14, strong: 16, heading: 20, amount: 28 } as const;

/** How round corners are. */
export const Corners = { card: 12, field: 12, sheet: 20, button: 80 } as const;
