import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import {
  AccountItemSetting,
  AmountInputValue,
  AmountPayment,
  CheckList,
  CustomSuccess,
  DiscountCode,
  HistoryListBillPayment,
  LimitItem,
  MessageItem,
  MessageList,
  ModalResetSoftToken,
  ModalStyleAccount,
  PopupA05,
  RegisterAutoPayment,
  Verify,
} from '#/components';
import { accounts, Opener, say, Wide } from './stage';

const nothing = () => {};

const received = {
  id: 1,
  day: '05/01/2026',
  tranferTime: '09:15 05/01/2026',
  acctNo: '0123456789',
  balanceTran: '+1,500,000',
  overBalance: '12,500,000',
  currency: 'VND',
  remark: 'Tien an trua',
  type: 'SHARED',
};

/** What features lend to the others. */
export const lentSamples: Record<string, () => ReactNode> = {
  AmountPayment: () => (
    <Wide>
      <AmountPayment amount={1_250_000} />
      <DiscountCode />
      <RegisterAutoPayment />
    </Wide>
  ),
  ModalStyleAccount: () => (
    <View style={{ height: 136 }}>
      <ModalStyleAccount />
    </View>
  ),
  AccountItemSetting: () => {
    const [chosen, setChosen] = useState('1');
    return accounts.map(({ availableBalance, ...account }) => (
      <AccountItemSetting
        key={account.acctNo}
        item={{ ...account, acctName: 'NGUYEN VAN AN', availableBalance }}
        checked={account.acctNo === chosen}
        onSelectItem={() => setChosen(account.acctNo)}
      />
    ));
  },
  LimitItem: () => (
    <>
      <LimitItem
        item={{
          displayName: say('Chuyển tiền nhanh', 'Fast transfers'),
          limitDay: 500_000_000,
          limitDealMax: 99_000_000,
        }}
        index={0}
      />
      <AmountInputValue initValue="1500000" onChangeAmountInputValue={nothing} />
      <CheckList checked text={say('Đã chọn', 'Chosen')} onPress={nothing} />
      <CheckList text={say('Chưa chọn', 'Not chosen')} onPress={nothing} />
    </>
  ),
  MessageItem: () => (
    <View style={{ height: 320 }}>
      <MessageList
        from={{ data: [received], loading: false, failure: undefined, retry: nothing }}
        idOf={() => received.id}
        empty=""
        refresh={nothing}
        onEnd={nothing}
      >
        {() => <MessageItem message={received} />}
      </MessageList>
    </View>
  ),
  HistoryListBillPayment: () => <HistoryListBillPayment typeModule="BP" />,
  PopupA05: () => {
    const warning = useRef<{ show: (options?: { type?: string }) => void; hide: () => void }>(null);
    const [resets, setResets] = useState(false);
    return (
      <>
        <Opener text={say('Cảnh báo', 'Warn')} onPress={() => warning.current?.show({ type: 'WARNING' })} />
        <Opener text={say('Chặn', 'Stop')} onPress={() => warning.current?.show({ type: 'BLOCK' })} />
        <Opener text={say('Đặt lại PIN', 'Reset the PIN')} onPress={() => setResets(true)} />
        <PopupA05 ref={warning} content={say('Tài khoản có dấu hiệu lừa đảo.', 'This account may be a fraud.')} />
        <ModalResetSoftToken
          visibleModal={resets}
          setVisibleModal={setResets}
          resetPin={nothing}
          message={say('Quý khách quên mã PIN?', 'Forgotten the PIN?')}
        />
      </>
    );
  },
  Verify: () => (
    <Wide>
      <Verify data={{ securityType: 'SM' }} onComplete={nothing} />
    </Wide>
  ),
  CustomSuccess: () => (
    <View style={{ height: 420, overflow: 'hidden' }}>
      <CustomSuccess
        route={{ key: 'gallery' }}
        message={say('Chuyển tiền thành công', 'The money is on its way')}
        transferTime="09:15 05/01/2026"
        coreSn="FT26005123456"
      />
    </View>
  ),
};
