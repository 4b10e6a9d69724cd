import { type ComponentType, type ReactNode, type RefObject, useRef, useState } from 'react';
import { View } from 'react-native';
import { SelectAccount } from '#/components/accounts/SelectAccount';
import { Avatar } from '#/components/basics/Avatar';
import { Text } from '#/components/basics/Text';
import { PillButton } from '#/components/buttons/Button';
import { Radio } from '#/components/fields/Radio';
import { SearchInput } from '#/components/fields/SearchInput';
import { Switch } from '#/components/fields/Switch';
import {
  ActionDialog,
  type ActionDialogHandle,
  SlideUpDialog,
  type SlideUpDialogHandle,
} from '#/components/messages/ActionDialog';
import { Alert } from '#/components/messages/Alert';
import { CancelConfirmPopup } from '#/components/messages/CancelConfirmPopup';
import { ContactBranchModal } from '#/components/messages/ContactBranchModal';
import { DeleteRowConfirmDialog } from '#/components/messages/DeleteRowConfirmDialog';
import { ModalMessage } from '#/components/messages/ModalMessage';
import { ParsedTextAlert } from '#/components/messages/ParsedTextAlert';
import { ModalSelect } from '#/components/pickers/ModalSelect';
import { PickList } from '#/components/pickers/PickList';
import { ShareResultModal } from '#/components/results/ShareResultModal';
import { BottomSheet, type BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { CloseableModal, type CloseableModalHandle } from '#/components/sheets/CloseableModal';
import { Note } from '#/components/sheets/Note';
import { push } from '#/core/navigation';
import { t } from '#/core/translator';
import { Utils } from '#/core/utils';
import { say } from './stage';

const question = () =>
  say(
    'Quý khách muốn chuyển <b>1,500,000 VND</b> đến tài khoản này? Phí giao dịch là 0 VND.',
    'Do you want to transfer <b>1,500,000 VND</b> to this account? The fee is 0 VND.',
  );
const story = () =>
  question()
    .replace(/<\/?b>/g, '')
    .concat(' ')
    .repeat(4);

type OpenedProps = { name: string; children: (visible: boolean, setVisible: (visible: boolean) => void) => ReactNode };

function Opened({ name, children }: OpenedProps) {
  const [visible, setVisible] = useState(false);
  return (
    <>
      <PillButton text={name} onPress={() => setVisible(true)} />
      {children(visible, setVisible)}
    </>
  );
}

type HandledProps<Handle> = {
  name: string;
  open: (handle: Handle) => void;
  children: (ref: RefObject<Handle | null>) => ReactNode;
};

function Handled<Handle>({ name, open, children }: HandledProps<Handle>) {
  const ref = useRef<Handle>(null);
  return (
    <>
      <PillButton text={name} onPress={() => ref.current && open(ref.current)} />
      {children(ref)}
    </>
  );
}

const Pressed = ({ actions }: { actions: Record<string, () => void> }) => (
  <View style={{ gap: 8 }}>
    {Object.entries(actions).map(([name, onPress]) => (
      <PillButton key={name} text={name} onPress={onPress} />
    ))}
  </View>
);

const account = (acctNo: string, alias: string, availableBalance: number, currencyCode = 'VND') => ({
  acctNo,
  accountInString: `0011 0034 ${acctNo}`,
  alias,
  availableBalance,
  currencyCode,
});
const accounts = [
  account('5678 9', 'Tài khoản thanh toán', 1234567890),
  account('1111 2', 'Lương và chi tiêu gia đình hằng tháng', 2500),
  account('2222 3', 'USD', 120.5, 'USD'),
];
const branches = Array.from({ length: 10_000 }, (_, index) => `Chi nhánh ${index + 1}`);
branches[2] = 'Phòng giao dịch Khu công nghệ cao Hoà Lạc, huyện Thạch Thất, Hà Nội';

const beneficiary = { beneficiaryAlias: 'Nguyễn Thị Minh Khai', beneficiaryAccountNo: '0011 0034 5678 9' };

export const boxSamples: Record<string, ComponentType> = {
  SelectAccount: () => <SelectAccount data={accounts} />,
  PickList: () => (
    <Opened name="10,000">
      {(visible, setVisible) => (
        <ModalSelect visible={visible} handleModal={setVisible} title={say('Chi nhánh', 'Branch')} maxHeight={400}>
          <SearchInput />
          <PickList
            data={branches}
            labelOf={(branch) => branch}
            isChosen={(_, index) => index === 1}
            onPick={() => setVisible(false)}
          />
        </ModalSelect>
      )}
    </Opened>
  ),
  BottomSheet: () => (
    <Handled<BottomSheetHandle> name="BottomSheet" open={(sheet) => sheet.show()}>
      {(ref) => (
        <BottomSheet ref={ref} title={t('application.note')}>
          <Text style={{ margin: 16, lineHeight: 22 }}>{story()}</Text>
        </BottomSheet>
      )}
    </Handled>
  ),
  Dialog: () => (
    <Pressed
      actions={{
        question: () =>
          Utils.showActionAlert({
            message: question(),
            subActionTex1: t('application.viewMore'),
            subAction1: () => {},
          }),
        limit: () => Utils.showSuggestionIncreaseLimit({ message: question() }),
      }}
    />
  ),
  GlobalAlert: () => (
    <Pressed
      actions={{
        notice: () => Utils.changeVerifyGoToSetting(story()),
        'close notice': () => Utils.showAlertClose(story()),
        rewards: () => Utils.toastLoyalty(story()),
      }}
    />
  ),
  ActionDialog: () => (
    <Handled<ActionDialogHandle>
      name="ActionDialog"
      open={(dialog) =>
        dialog.open(t('application.title_confirm'), <Text>{story()}</Text>, [
          { style: 1, text: t('action.action_continue'), onPress: dialog.close },
          { style: 5, text: t('action.action_edit'), onPress: dialog.close },
          { style: 3, text: t('action.action_close'), onPress: dialog.close },
        ])
      }
    >
      {(ref) => (
        <View style={{ height: 460 }}>
          <ActionDialog ref={ref} />
        </View>
      )}
    </Handled>
  ),
  SlideUpDialog: () => (
    <Handled<SlideUpDialogHandle>
      name="SlideUpDialog"
      open={(dialog) =>
        dialog.open(t('application.title_confirm'), <Text>{story()}</Text>, [
          { style: 1, text: t('action.action_continue'), onPress: dialog.close },
          { style: 4, text: t('action.action_close'), onPress: dialog.close },
        ])
      }
    >
      {(ref) => <SlideUpDialog ref={ref} />}
    </Handled>
  ),
  Alert: () => (
    <Opened name="Alert">
      {(visible, setVisible) => (
        <Alert visible={visible} handleModal={setVisible}>
          <Radio checked text={say('Hằng tháng', 'Monthly')} />
        </Alert>
      )}
    </Opened>
  ),
  ModalMessage: () => (
    <Opened name="ModalMessage">
      {(visible, setVisible) => (
        <ModalMessage visibleModal={visible} message={story()} onHide={() => setVisible(false)} />
      )}
    </Opened>
  ),
  ContactBranchModal: () => (
    <Opened name="ContactBranchModal">
      {(visible, setVisible) => (
        <ContactBranchModal
          buttonCancel
          visible={visible}
          handleModal={setVisible}
          content={story()}
          onClose={() => setVisible(false)}
        />
      )}
    </Opened>
  ),
  ParsedTextAlert: () => (
    <Opened name="ParsedTextAlert">
      {(visible, setVisible) => (
        <ParsedTextAlert
          visible={visible}
          handleModal={setVisible}
          content={`${question()} <a href='https://bank.example'>${t('application.viewMore')}</a>`}
          onClose={() => setVisible(false)}
        />
      )}
    </Opened>
  ),
  CancelConfirmPopup: () => (
    <Opened name="CancelConfirmPopup">
      {(visible, setVisible) =>
        visible && (
          <CancelConfirmPopup title={t('application.title_confirm')} content={story()} showAlert={setVisible} />
        )
      }
    </Opened>
  ),
  DeleteRowConfirmDialog: () => (
    <Opened name="DeleteRowConfirmDialog">
      {(visible, setVisible) => (
        <DeleteRowConfirmDialog visible={visible} data={beneficiary} handleModal={setVisible} />
      )}
    </Opened>
  ),
  CloseableModal: () => (
    <Handled<CloseableModalHandle>
      name="CloseableModal"
      open={(modal) => modal.open(t('application.note'), <Text>{story()}</Text>)}
    >
      {(ref) => <CloseableModal ref={ref} />}
    </Handled>
  ),
  ShareResultModal: () => (
    <Opened name="ShareResultModal">
      {(visible, setVisible) => (
        <View style={{ height: 400 }}>
          {visible && (
            <ShareResultModal
              content={question() + story()}
              createZaloTerm={() => {}}
              closeTerm={() => setVisible(false)}
            />
          )}
        </View>
      )}
    </Opened>
  ),
  Note: () => <Note content={story()} />,
  Switch: () => {
    const [isOn, setOn] = useState(true);
    return <Switch isOn={isOn} onToggle={setOn} accessibilityLabel={say('Tự động gia hạn', 'Automatic renewal')} />;
  },
  Avatar: () => <Avatar readOnly={false} />,
  Results: () => (
    <Pressed
      actions={{
        Failed: () => push('Failed'),
        Success: () => push('SuccessMess', { messReward: story(), redoTransaction: 'InternalTransfer' }),
        'No answer': () => push('UnderWay', { hotline: true }),
        PaymentSuccess: () =>
          push('PaymentSuccess', {
            amount: 1500000,
            customerInfo: 'PE0123456789',
            titleServices: say('Tiền điện', 'Electricity'),
          }),
        PaymentFailed: () => push('PaymentFailed'),
      }}
    />
  ),
};
