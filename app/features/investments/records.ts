/** An answer with the envelope that it came in. */
export type Whole<Data = unknown> = { status?: number | string; message?: string; code?: string; data?: Data | null };

/** One document of terms: the address of a PDF file, or HTML. */
export type TermContent = { type?: 'FILE' | 'HTML'; content?: string; code?: string; title?: string };
export type Terms = { termContents?: TermContent[] | null };
