import { requests } from '#/core/api/requestTable';

export const homeRequests = requests({
  employeeCompleteRegister: { uri: 'home/employeeCompleteRegister' },
  employeeDeregister: { uri: 'home/employeeDeregister' },
  employeeGetBalance: { uri: 'home/employeeGetBalance' },
  employeeGetInfo: { uri: 'home/employeeGetInfo' },
  employeeRegister: { uri: 'home/employeeRegister' },
  employeeTransfer: { uri: 'home/employeeTransfer', isNested: true },
  getMarker: { uri: 'home/getMarker' },
  getNotification: { uri: 'home/getNotification' },
  messageDeleteByCondition: { uri: 'home/messageDeleteByCondition' },
  messageMarkAsRead: { uri: 'home/messageMarkAsRead' },
  notificationDeleteByCondition: { uri: 'home/notificationDeleteByCondition' },
  notifyFireBaseByCondition: { uri: 'home/notifyFireBaseByCondition' },
  readNotification: { uri: 'home/readNotification' },
});
