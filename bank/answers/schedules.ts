/*
 * Turns the caller's scheduled transfers into flat rows for display, and deletes one of them by
 * its number. Both answers work from what ofCustomer returns for the signed-in customer, so
 * listing and deleting cover the same set.
 */
import { answers, notYours } from '../call';
import { written } from '../clock';
import { bankNameFor } from '../otherBanks';
import { day, endOf, forget, isOnce, ofCustomer, often } from '../schedules';

export const schedulesAnswers = answers({
  historyLoadHistory: ({ bank, customer, say, english }) =>
    ofCustomer(bank, customer).map(({ tranSn, hisType, created, from, to, units, ...schedule }) => ({
      tranSn,
      hisType,
      createTime: created,
      pCreateTime: written(created, 'HH:mm'),
      pCreateDate: day(created),
      beneficiaryName: to.name,
      beneficiaryAccountNo: to.no,
      beneficiaryBankName: bankNameFor({ english }, to.bank),
      rolloutAccountName: customer.fullName,
      rolloutAccountNo: from,
      amount: units,
      detailScheduleFrom: day(schedule.first),
      detailScheduleEnd: say(endOf(schedule)),
      detailScheduleType: say(isOnce(schedule) ? ['Một lần', 'Once'] : often(schedule)),
    })),
  historyDeleteHistory: ({ bank, customer, text }) => {
    // An unknown number and one that is not in the caller's list end in the same refusal, and
    // forget is reached only with a schedule found there.
    const gone = ofCustomer(bank, customer).find(({ tranSn }) => tranSn === text('tranSn'));
    if (!gone) throw notYours();
    forget(bank, customer, gone);
    return {};
  },
});
