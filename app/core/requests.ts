import { requests } from '#/core/api/requestTable';

export const coreRequests = requests({
  changeNotficationCardStatus: { uri: 'common/changeNotficationCardStatus' },
  changeNotficationStatus: { uri: 'common/changeNotficationStatus' },
  checkAppVersion: { uri: 'common/checkAppVersion' },
  commonUpdatePushId: { uri: 'common/commonUpdatePushId' },
  countNotification: { uri: 'common/countNotification' },
  getConfigFloatButton: { uri: 'common/getConfigFloatButton' },
  getCustomerInfo: { uri: 'common/getCustomerInfo' },
  getEventCode: { uri: 'common/getEventCode' },
  getImageBackground: { uri: 'common/getImageBackground' },
  getImageBackgroundV2: { uri: 'common/getImageBackgroundV2' },
  getPublicKey: { uri: 'common/getPublicKey' },
  getStatusSMSCreditCard: { uri: 'common/getStatusSMSCreditCard' },
  inquerySMSStatus: { uri: 'common/inquerySMSStatus' },
  pushEvent: { uri: 'common/pushEvent' },
  registerDeviceToken: { uri: 'common/registerDeviceToken' },
  setCustomerInfo: { uri: 'common/setCustomerInfo' },
  uploadProfilePicture: { uri: 'common/uploadProfilePicture', isNested: true },
});
