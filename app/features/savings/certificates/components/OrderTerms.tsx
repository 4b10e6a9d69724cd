/*
 * Shows the agreement row and, when the rule is tapped, fetches the terms and opens them in a
 * modal. The tick belongs to the parent; only the modal's handle and the state of the request live
 * here.
 */
import { useRef } from 'react';
import { HtmlView } from '#/components/documents/HtmlView';
import { TermsCheckRow } from '#/components/fields/TermsRow';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { type TextKey, t } from '#/core/translator';
import { showErrorMessagesByRes, useAnswers } from '../answers';
import { certificatesOfDepositOperations } from '../operations';

type Props = {
  /** The terms that this very order has to be agreed to under. */
  termsId?: string;
  termString?: TextKey;
  checked: boolean;
  output: (checked: boolean) => void;
};

/** The customer's agreement to an order's terms, and the terms to read. */
export function OrderTerms({ termsId, termString = 'certificatesOfDeposit.termCondition', checked, output }: Props) {
  const sheet = useRef<CloseableModalHandle>(null);
  const [answerTo, loading] = useAnswers();
  const read = async () => {
    // A tap while the terms are still on their way does nothing, so the modal is not opened twice.
    if (loading) return;
    const terms = await answerTo(certificatesOfDepositOperations.getTncByTermMappingId(termsId));
    if (!terms) return;
    // An answer whose content is missing or empty is told as an error instead of opening a blank
    // modal.
    if (!terms.content) return showErrorMessagesByRes();
    sheet.current?.open(
      t('certificatesOfDeposit.checkRules'),
      <HtmlView html={terms.content} style={{ flex: 1 }} />,
      0,
      undefined,
      true,
    );
  };
  return (
    <>
      <TermsCheckRow termString={termString} checked={checked} output={output} clickRule={read} />
      <CloseableModal ref={sheet} />
    </>
  );
}
