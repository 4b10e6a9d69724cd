import { InformationRow } from '#/components/lists/InformationRow';
import { LookupNote } from '#/components/messages/Loaded';
import type { Load } from '#/core/load';
import { t } from '#/core/translator';

type Props = {
  title?: string;
  /** Unless the bank has stated it, the form does not go on. */
  rate?: string;
  /** The answer that should have it. */
  from: Load<unknown>;
};

/** What credit costs. Nobody agrees to a rate that is not known: it can be asked for again. */
export const RateRow = ({ title = t('overdraft.interest_rate'), rate, from }: Props) => (
  <>
    <InformationRow title={title} content={rate ?? '-'} />
    {!rate && <LookupNote from={{ ...from, data: null }} failed={t('overdraft.rate_not_loaded')} />}
  </>
);
