import { type RootState, useSelector } from '#/core/store';

/** The customer's own rank; nothing while the bank has not ranked them. */
const rankIn = ({ loyalty_v2: { listRankComplete, myRankComplete } }: Pick<RootState, 'loyalty_v2'>) => {
  const code = myRankComplete?.rankCode;
  return code ? listRankComplete?.data?.find((rank) => rank.code?.includes(code)) : undefined;
};
export const useRank = () => useSelector(rankIn);
