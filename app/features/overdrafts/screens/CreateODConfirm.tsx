import { useAsk } from '#/core/ask';
import { push } from '#/core/navigation';
import type { ScreenProps } from '#/core/routes';
import { t } from '#/core/translator';
import { ConditionsPage } from '../components/ConditionsPage';
import type { OverdraftsRoutes } from '../routes';
import { odSavingOperations } from '../state/overdraft';

/** The conditions of an overdraft that the bank has registered. */
export default function CreateODConfirm({ route }: ScreenProps<OverdraftsRoutes['CreateODConfirm']>) {
  const { registered, conditions, ...rest } = route.params;
  const [ask, busy] = useAsk();
  const confirm = async () => {
    const again = () => odSavingOperations.sendOtpOnly({ ...registered });
    const answer = await ask(again(), { repeatable: true });
    if (answer.ok) push('CreateODVerify', { ...rest, challenge: answer.data, again });
  };
  return (
    <ConditionsPage
      title={t('overdraft.fromOnlineSaving.title')}
      subTitle={t('overdraft.fromOnlineSaving.openScreenTitle')}
      heading={t('overdraft.title_condition')}
      conditions={conditions}
      agreement={t('overdraft.text_condition')}
      busy={busy}
      onConfirm={confirm}
    />
  );
}
