import { useRef } from 'react';
import { HtmlView } from '#/components/documents/HtmlView';
import { ActionDialog, type ActionDialogHandle } from '#/components/messages/ActionDialog';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { useAsk } from '#/core/ask';
import { t } from '#/core/translator';
import { showErrorMessages } from '../errorMessages';
import { productOperations } from '../state/product';

/** The bank's terms of automatic payments, for whoever wants to read them. The form draws `sheet` somewhere. */
export function useBillTerms() {
  const sheet = useRef<CloseableModalHandle>(null);
  const dialog = useRef<ActionDialogHandle>(null);
  const [ask, asking] = useAsk();
  const read = async () => {
    if (asking) return;
    const request = productOperations.getTncContent({ termCodes: ['AUTO_BILLING_REGISTER'], language: 'vi_VN' });
    const answer = await ask(request, { tellsTimeout: true });
    const content = answer.ok && answer.data.data?.termContents?.[0]?.content;
    if (!content) return showErrorMessages(dialog.current);
    sheet.current?.open(t('certificatesOfDeposit.checkRules'), <HtmlView html={content} />, 0, undefined, true);
  };
  return {
    readTerms: () => void read(),
    sheet: (
      <>
        <CloseableModal ref={sheet} />
        <ActionDialog ref={dialog} />
      </>
    ),
  };
}
