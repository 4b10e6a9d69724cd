import { resourceHttp } from '#/core/house';
import { slice } from '#/core/slice';
import { Translator } from '#/core/translator';

const TERMS = 'TRANSFER_ZALO';
const whole = { usingEdge: true, method: 'POST', isGetFullResponse: true } as const;

const { operations } = slice(
  'product',
  {},
  {
    getZaloTnc: { type: 'GET_TNC_ZALO', request: 'getTncContent', flags: { ...whole, hideError: true } },
    createZaloTnc: { type: 'CREATE_TNC_ZALO', request: 'createTnc', flags: { ...whole, hideError: true } },
    confirmZaloTnc: { type: 'CONFIRM_TNC_ZALO', request: 'tncConfirm', flags: whole },
  },
);

/** The customer's consent to send a transfer's receipt back to the messenger. */
export const messengerTerms = {
  read: () => operations.getZaloTnc({ termCodes: [TERMS], language: Translator.locale === 'en' ? 'en_EN' : 'vi_VN' }),
  /** `requestKey` names the transfer. */
  accept: (cifNo: string, requestKey: string) =>
    operations.createZaloTnc({ cifNo, termCode: TERMS, requestKey, source: TERMS, force: false }),
  confirm: (termMappingId: string | number, data: string) =>
    operations.confirmZaloTnc(
      { status: 'AGREED', data },
      { uri: `${resourceHttp.tncConfirm.uri}/${encodeURIComponent(termMappingId)}` },
    ),
};
