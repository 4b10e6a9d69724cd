import { type ReactNode, useRef, useState } from 'react';
import { Image, View } from 'react-native';
import { BenefitHiddenItem, BenefitItem } from '#/components/accounts/BenefitItem';
import { SourceAccountSheet } from '#/components/accounts/SourceAccountSheet';
import { Text } from '#/components/basics/Text';
import { ConfirmButtonWhite } from '#/components/buttons/ConfirmButtonWhite';
import { BarChart } from '#/components/charts/BarChart';
import { CodeBoxInput } from '#/components/codes/CodeBoxInput';
import { PinCode, type PinCodeHandle } from '#/components/codes/PinCode';
import { TermsContentViewer } from '#/components/documents/TermsContentViewer';
import { AmountSuggest } from '#/components/fields/AmountSuggest';
import { EVoucherField } from '#/components/fields/EVoucherField';
import { FeildItem } from '#/components/fields/FeildItem';
import { FieldInputCardPayment } from '#/components/fields/FieldInputCardPayment';
import { FieldInputCheckBox } from '#/components/fields/FieldInputCheckBox';
import { TermsCheckBox } from '#/components/fields/TermsCheckBox';
import { TermsAgreementRow, TermsCheckRow, TermsConditionRow } from '#/components/fields/TermsRow';
import { InformationRow } from '#/components/lists/InformationRow';
import { MenuItem, MenuItemCustom } from '#/components/lists/MenuItem';
import { AlertConfirm } from '#/components/messages/AlertConfirm';
import { PhotoSlider } from '#/components/pages/PhotoSlider';
import { ComboBox } from '#/components/pickers/ComboBox';
import { DatePicker } from '#/components/pickers/DatePicker';
import { MonthDateField } from '#/components/pickers/MonthDateField';
import { SelectField } from '#/components/pickers/SelectField';
import { SelectItemCard } from '#/components/pickers/SelectItemCard';
import { SendEmailModal } from '#/components/results/SendEmailModal';
import type { BottomSheetHandle } from '#/components/sheets/BottomSheet';
import { NoteSheet } from '#/components/sheets/NoteSheet';
import { t } from '#/core/translator';
import { Colors } from '#/themes/colors';
import { Images } from '#/themes/images';
import { scaled, window } from '#/themes/scale';
import { accounts, Opener, say, Wide } from './stage';

const cards = [
  { cardName: 'NGUYEN THI MINH ANH', cardNo: '4123 45** **** 6789', availableBalance: 45_000_000, cardId: '1' },
  { cardName: 'NGUYEN THI MINH ANH', cardNo: '5234 56** **** 1234', availableBalance: 1_250_000, cardId: '2' },
];

const spending = () => {
  const months = [say('Tháng 10', 'October'), say('Tháng 11', 'November'), say('Tháng 12', 'December')];
  const series = (values: number[], color: string, colorSelect: string) => ({
    color,
    colorSelect,
    data: values.map((y, index) => ({ x: months[index], y })),
  });
  return [
    series([8_500_000, 12_345_678, 3_200_000], Colors.chartblur2, Colors.chart2),
    series([10_000_000, 9_800_000, 11_500_000], Colors.chartblur1, Colors.chart1),
  ];
};

const TERMS = `<h3>Điều khoản sử dụng</h3>${'<p>Khách hàng cam kết cung cấp thông tin chính xác, đầy đủ và chịu trách nhiệm về các giao dịch được xác thực bằng thông tin của mình. Xem thêm tại <a href="https://bank.example">trang chủ</a>.</p>'.repeat(6)}`;

export const fieldSamples: Record<string, () => ReactNode> = {
  PinCode: () => {
    const pad = useRef<PinCodeHandle>(null);
    const check = () => setTimeout(() => pad.current?.newAttempt(), 1000);
    return (
      <View style={{ height: 640 }}>
        <PinCode
          ref={pad}
          status="setup"
          sentenceTitle={say('Tạo mã PIN gồm 4 chữ số', 'Create a 4-digit PIN')}
          endProcess={check}
        />
      </View>
    );
  },
  CodeBoxInput: () => <CodeBoxInput size={6} value="123" />,
  SelectField: () => (
    <>
      <SelectField placeholder={say('Chọn chi nhánh', 'Choose a branch')} />
      <SelectField>
        <Text>{say('Chi nhánh Hoàn Kiếm', 'Hoan Kiem branch')}</Text>
      </SelectField>
    </>
  ),
  FieldInputCardPayment: () => (
    <Wide>
      <FieldInputCardPayment
        title={say('Số tiền', 'Amount')}
        value="1250000"
        isNumber
        isNumberToText
        iconTitle
        content={say('Tối thiểu 10,000 VND', 'At least 10,000 VND')}
      />
      <FieldInputCardPayment
        title={say('Câu hỏi bảo mật', 'Security question')}
        titleQuestion={say('Tên trường tiểu học của bạn?', 'What was your first school?')}
      />
    </Wide>
  ),
  InformationRow: () => (
    <Wide>
      <InformationRow
        title={say('Tài khoản nguồn', 'From account')}
        content="0123 456 789"
        subContent="12,500,000 VND"
      />
      <InformationRow title={say('Kỳ hạn', 'Term')} content={say('6 tháng', '6 months')} bottomline={false} />
    </Wide>
  ),
  SelectItemCard: () => (
    <Wide>
      <SelectItemCard title={say('Thẻ thanh toán', 'Card')} dataCardList={cards} showIconArrow />
    </Wide>
  ),
  FieldInputCheckBox: () => (
    <Wide>
      <FieldInputCheckBox
        title={say('Số tiền thanh toán', 'Amount to pay')}
        dataCheckBox={[
          { title: say('Thanh toán tối thiểu', 'Minimum payment'), value: 450_000 },
          { title: say('Dư nợ sao kê', 'Statement balance'), value: 9_000_000 },
          { title: say('Số tiền khác', 'Another amount'), value: null },
        ]}
      />
    </Wide>
  ),
  FeildItem: () => (
    <Wide>
      <FeildItem
        title={say('Phương thức', 'Method')}
        isInput
        isCheckBox
        dataCheckBox={[{ title: say('Tiền mặt', 'Cash'), value: '0 VND' }]}
        showIconArrow
      />
    </Wide>
  ),
  AlertConfirm: () => {
    const [open, setOpen] = useState(false);
    return (
      <>
        <Opener text={say('Hiện thông báo', 'Show the notice')} onPress={() => setOpen(true)} />
        <AlertConfirm visible={open} handleModal={setOpen}>
          <Text>{say('Thẻ của Quý khách sẽ được giao trong 5 ngày.', 'Your card arrives within 5 days.')}</Text>
        </AlertConfirm>
      </>
    );
  },
  ConfirmButtonWhite: () => (
    <View style={{ marginHorizontal: scaled(-16), backgroundColor: Colors.primary2 }}>
      <ConfirmButtonWhite />
      <ConfirmButtonWhite loading />
    </View>
  ),
  BenefitItem: () => (
    <Wide>
      <BenefitItem
        item={{
          beneficiaryAlias: 'Mẹ',
          beneficiaryAccountNo: '0123456789',
          beneficiaryBankName: 'Ngân hàng Sông Hồng',
        }}
        data={null}
      />
      <View style={{ height: 70 }}>
        <BenefitHiddenItem />
      </View>
    </Wide>
  ),
  SourceAccountSheet: () => {
    const sheet = useRef<{ show: () => void }>(null);
    const [chosen, setChosen] = useState('1');
    return (
      <>
        <Opener text={say('Chọn tài khoản', 'Choose an account')} onPress={() => sheet.current?.show()} />
        <SourceAccountSheet
          ref={sheet}
          data={accounts}
          defaultValue={chosen}
          onSelect={({ acctNo }) => setChosen(acctNo)}
        />
      </>
    );
  },
  EVoucherField: () => (
    <Wide>
      <EVoucherField title="E-voucher" placeHolder={say('Thêm e-voucher', 'Add an e-voucher')} />
      <EVoucherField title="E-voucher" voucher={{ discountTitle: say('Giảm 50,000 VND', '50,000 VND off') }} />
      <EVoucherField
        title="E-voucher"
        voucher={{ discountTitle: say('Giảm 50,000 VND', '50,000 VND off') }}
        isConfirmed
      />
    </Wide>
  ),
  SendEmailModal: () => {
    const [open, setOpen] = useState(false);
    const refuse = () => new Promise<{ ok: boolean }>((resolve) => setTimeout(() => resolve({ ok: false }), 1500));
    return (
      <>
        <Opener text={t('application.send_email')} onPress={() => setOpen(true)} />
        <SendEmailModal visible={open} handleModal={setOpen} onSendEmail={refuse} />
      </>
    );
  },
  MenuItem: () => (
    <View
      style={{
        marginHorizontal: scaled(-16),
        marginBottom: scaled(-16),
        padding: scaled(8),
        backgroundColor: Colors.mainBg,
      }}
    >
      <MenuItem text={say('Mở thẻ', 'Open a card')} icon="icon-dv-the" />
      <MenuItem
        text={say('Chuyển tiền quốc tế', 'International transfers')}
        icon="icon-ttr"
        expand
        onPressDetail={() => {}}
        data={[
          { title: say('Học phí', 'Tuition'), screen: '' },
          { title: say('Trợ cấp thân nhân', 'Allowance for relatives'), screen: '' },
        ]}
      />
      <MenuItemCustom
        text={say('Thẻ ghi nợ quốc tế', 'International debit card')}
        subTitle={say('Miễn phí năm đầu', 'No fee in the first year')}
      />
    </View>
  ),
  ComboBox: () => {
    const sheet = useRef<BottomSheetHandle>(null);
    const hours = Array.from({ length: 24 }, (_, hour) => ({ display: `${hour}:00`, value: hour }));
    const [chosen, setChosen] = useState(hours[9]);
    return (
      <>
        <Opener text={chosen?.display ?? ''} onPress={() => sheet.current?.show()} />
        <ComboBox
          ref={sheet}
          title={say('Chọn giờ', 'Choose an hour')}
          data={hours}
          isCheckBox
          selectedItem={chosen}
          onSelect={setChosen}
        />
      </>
    );
  },
  NoteSheet: () => {
    const sheet = useRef<BottomSheetHandle>(null);
    return (
      <>
        <Opener text={t('application.note')} onPress={() => sheet.current?.show()} />
        <NoteSheet ref={sheet} text={TERMS.replace(/<[^>]*>/g, ' ')} />
      </>
    );
  },
  AmountSuggest: () => {
    const [amount, setAmount] = useState('5');
    return <AmountSuggest amount={amount} onChange={setAmount} max={100_000_000} placeholder="0" />;
  },
  DatePicker: () => (
    <>
      <DatePicker datePlaceHolder={say('Từ ngày', 'From')} dateIcon="noti-calendar" />
      <DatePicker date={new Date(2024, 8, 5)} dateLabel={say('Ngày cấp', 'Issued on')} dateIcon="noti-calendar" />
    </>
  ),
  MonthDateField: () => (
    <View style={{ flexDirection: 'row', gap: scaled(24) }}>
      <MonthDateField style={{ flex: 1 }} dateLabel={say('Từ', 'From')} date={new Date(2024, 8, 5)} />
      <MonthDateField style={{ flex: 1 }} dateLabel={say('Đến', 'To')} />
    </View>
  ),
  TermsConditionRow: () => (
    <>
      <TermsConditionRow isMoveScreen isChecked />
      <TermsAgreementRow termString="ttr.term_condition" output={() => {}} />
      <TermsCheckRow termString="ttr.term_condition" output={() => {}} checked />
      <TermsCheckBox disable accessibilityLabel={say('Đồng ý', 'Agree')} />
    </>
  ),
  TermsContentViewer: () => {
    const [read, setRead] = useState(false);
    return (
      <View style={{ height: 320 }}>
        <TermsContentViewer data={{ type: 'HTML', content: TERMS }} scrollEndEvent={(end) => end && setRead(true)} />
        <TermsCheckBox disable={!read} accessibilityLabel={say('Đồng ý', 'Agree')} />
      </View>
    );
  },
  BarChart: () => (
    <BarChart
      type="bar"
      data={spending()}
      height={scaled(170)}
      numberOfYAxisGuideLine={5}
      defaultColumnMargin={scaled(21)}
    />
  ),
  LineChart: () => <BarChart type="line" data={spending()} height={140} gap={75} />,
  PieChart: () => <BarChart type="pie" />,
  PhotoSlider: () => (
    <View style={{ marginLeft: (window.width - scaled(382)) / -2 - scaled(16) }}>
      <PhotoSlider
        height={scaled(140)}
        data={['imageWelcome1', 'imageWelcome2', 'imageWelcome3'] as const}
        contentRender={(name) => <Image source={Images[name]} style={{ width: '100%', height: '100%' }} />}
      />
    </View>
  ),
};
