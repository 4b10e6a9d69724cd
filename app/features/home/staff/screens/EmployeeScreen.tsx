import { useEffect, useEffectEvent, useState } from 'react';
import { Page } from '#/components/pages/Page';
import { isUndone } from '#/core/api/outcomes';
import { useAsk } from '#/core/ask';
import { useCommand } from '#/core/hold';
import { useSelector } from '#/core/store';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { RegistrationForm } from '../components/RegistrationForm';
import { STAFF_BOOKS_LAG, TransferForm } from '../components/TransferForm';
import { employeeOperations } from '../state';

/** The service for the bank's own people: registering for it first, then moving money out of the staff balance. */
export default function EmployeeScreen() {
  const { info, isInfoComplete } = useSelector(({ employee }) => employee);
  const [ask] = useAsk();
  const [command] = useCommand();
  const [covered, setCovered] = useState(true);

  const load = () => void ask(employeeOperations.getInfo(), { repeatable: true });
  const open = useEffectEvent(load);
  useEffect(() => open(), []);
  // The window is shared by all screens: it goes with this screen, and never later.
  useEffect(() => {
    if (!covered) return;
    Utils.showLoading();
    return Utils.hideLoading;
  }, [covered]);
  useEffect(() => {
    if (!isInfoComplete) return;
    const timer = setTimeout(() => setCovered(false), STAFF_BOOKS_LAG);
    return () => clearTimeout(timer);
  }, [isInfoComplete]);

  const deregister = () =>
    Utils.confirm(t('application.title_confirm'), t('employee.deregisterConfirm'), async () => {
      setCovered(true);
      const sent = await command(employeeOperations.deregister(), { repeatable: true });
      if (!sent.ok && !isUndone(sent.failure)) load();
    });
  return (
    <Page ground title={t('employee.title')} subTitle={t(info ? 'employee.manager_title' : 'employee.sub_title')}>
      {isInfoComplete && (info ? <TransferForm onDeregister={deregister} /> : <RegistrationForm />)}
    </Page>
  );
}
