export const PAGE = 10;

/** Newest first; pages count from 0. */
export const pageOf = (page: number) => ({ page, size: PAGE, sort: 'createdAt,desc' });
