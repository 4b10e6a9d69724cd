import { errorMessage } from './errorMessages';

test.each([
  [undefined, /^Hệ thống tạm thời gián đoạn[^(]*$/],
  [{ message: 'Bảo trì', status: '400', code: 'BP-9' }, /^Bảo trì \(BP-9\)$/],
  [{ message: 'Bảo trì', status: '400' }, /^Bảo trì$/],
  [{ message: 'Bad gateway', status: 502, code: 'BP-9' }, /^Hệ thống[\s\S]* \(BP-9\)$/],
  [{ message: 'timeout of 30000ms', status: '0', code: 'ECONNABORTED' }, /^Hệ thống[\s\S]* \(ECONNABORTED\)$/],
])('%j is told in words', (problem, told) => expect(errorMessage(problem)).toMatch(told));
