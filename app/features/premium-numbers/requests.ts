import { requests } from '#/core/api/requestTable';

export const premiumNumbersRequests = requests({
  getListManagementAccount: { uri: 'premium-numbers/getListManagementAccount' },
  quillaCheckHoldBeautyAccount: { uri: 'premium-numbers/quillaCheckHoldBeautyAccount' },
  quillaComplete: { uri: 'premium-numbers/quillaComplete' },
  quillaGenerateQR: { uri: 'premium-numbers/quillaGenerateQR' },
  quillaGetConfig: { uri: 'premium-numbers/quillaGetConfig' },
  quillaGetListAcc: { uri: 'premium-numbers/quillaGetListAcc' },
  quillaInitV2: { uri: 'premium-numbers/quillaInitV2' },
  quillaInterpretation: { uri: 'premium-numbers/quillaInterpretation' },
  quillaNtbGenerateQr: { uri: 'premium-numbers/quillaNtbGenerateQr' },
  quillaNtbRegister: { uri: 'premium-numbers/quillaNtbRegister' },
  quillaPrepair: { uri: 'premium-numbers/quillaPrepair' },
  quillaTNCTermConfirm: { uri: 'premium-numbers/quillaTNCTermConfirm' },
  quillaTNCTermContent: { uri: 'premium-numbers/quillaTNCTermContent' },
  quillaValidate: { uri: 'premium-numbers/quillaValidate' },
  unHoldAccount: { uri: 'premium-numbers/unHoldAccount' },
  verifyOfficerId: { uri: 'premium-numbers/verifyOfficerId' },
});
