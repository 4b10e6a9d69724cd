/** One document of terms: the address of a PDF file, or HTML. */
export type TermContent = { type?: 'FILE' | 'HTML'; content?: string; code?: string; title?: string };
export type Terms = { termContents?: TermContent[] | null };
