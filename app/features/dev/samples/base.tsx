import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { CardView } from '#/components/basics/CardView';
import { DashedLine } from '#/components/basics/DashedLine';
import { Divider } from '#/components/basics/Divider';
import { DoubleView } from '#/components/basics/DoubleView';
import { Icon } from '#/components/basics/Icon';
import {
  AnimatedLoadingOverlay,
  AnimatedLoadingScreen,
  Loader,
  Loading,
  type LoadingHandle,
  LoadingWithoutModal,
} from '#/components/basics/Loading';
import { ParsedText } from '#/components/basics/ParsedText';
import { RemoteSvgIcon } from '#/components/basics/RemoteSvgIcon';
import { Text } from '#/components/basics/Text';
import { Touchable } from '#/components/basics/Touchable';
import { ActionCarousel, type ActionItem } from '#/components/buttons/ActionCarousel';
import { Button } from '#/components/buttons/Button';
import { ConfirmButton, ConfirmButtonCustome } from '#/components/buttons/ConfirmButton';
import { DoubleConfirmButton } from '#/components/buttons/DoubleConfirmButton';
import { CustomInput } from '#/components/codes/CustomInput';
import { QRCodeScanner, type QRCodeScannerHandle } from '#/components/codes/QRCodeScanner';
import { AmountInput } from '#/components/fields/AmountInput';
import { AmountInputText } from '#/components/fields/AmountInputText';
import { AmountLabel } from '#/components/fields/AmountLabel';
import { CheckBox } from '#/components/fields/CheckBox';
import { ExpandingTextInput } from '#/components/fields/ExpandingTextInput';
import { FloatingLabel } from '#/components/fields/FloatingLabel';
import { FormField } from '#/components/fields/FormField';
import { NumberCurrencyInput } from '#/components/fields/NumberCurrencyInput';
import { Radio } from '#/components/fields/Radio';
import { RadioIndexItem, RadioItem } from '#/components/fields/RadioItem';
import { TextInput } from '#/components/fields/TextInput';
import { TickCheckBox } from '#/components/fields/TickCheckBox';
import { ConfirmIcon, ConfirmItem } from '#/components/lists/ConfirmItem';
import { Toast, type ToastHandle } from '#/components/messages/Toast';
import { PageCarousel } from '#/components/pages/PageCarousel';
import { HeaderTop, Topbar, TopbarNew } from '#/components/pages/Topbar';
import { SelectBox } from '#/components/pickers/SelectBox';
import { SelectButton } from '#/components/pickers/SelectButton';
import { NoteLinkButton } from '#/components/sheets/NoteLinkButton';
import { Overlays } from '#/components/sheets/Overlay';
import { t } from '#/core/translator';
import { ApplicationStyles } from '#/themes/applicationStyles';
import { Colors } from '#/themes/colors';
import { scaled, window } from '#/themes/scale';
import { say, Wide } from './stage';

const Row = ({ children }: { children: ReactNode }) => (
  <View style={{ flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: scaled(12) }}>{children}</View>
);

/** What a card leaves to a button. */
const WIDTH = window.width - scaled(64);

const Stage = ({ children }: { children: ReactNode }) => (
  <View style={{ height: 110, overflow: 'hidden', justifyContent: 'center' }}>
    <Overlays>
      <Text style={{ textAlign: 'center' }}>{say('Số dư khả dụng', 'Available balance')}</Text>
      {children}
    </Overlays>
  </View>
);

const actions = () =>
  [
    { title: say('Chuyển khoản', 'Transfer'), icon: 'account_chuyenkhoan' },
    { title: say('Nạp tiền', 'Top up'), icon: 'account_naptien' },
    { title: say('Thanh toán', 'Pay bills'), icon: 'account_thanhtoan' },
    { title: say('Tiết kiệm', 'Savings'), icon: 'account_tietkiem', disable: true },
    { title: say('Lịch sử', 'History'), icon: 'account_lichsu' },
  ] satisfies ActionItem[];

const GIFT = `data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 24 24"><path fill="#FB6719" d="M3 8h18v4H3zM5 13h14v8H5zM12 8C5 8 6 2 9 3c2 0 3 5 3 5s1-5 3-5c3-1 4 5-3 5z"/></svg>',
)}`;

export const baseSamples = {
  Text: () => (
    <>
      <Text style={{ fontSize: 20, fontWeight: '700' }}>
        {say('Chào buổi sáng, Bích Thủy', 'Good morning, Bich Thuy')}
      </Text>
      <Text>{say('Số tài khoản đã được sao chép.', 'The account number has been copied.')}</Text>
      <Text style={[{ fontSize: 12 }, { color: Colors.gray350 }]}>
        {say('Phí đã gồm thuế VAT.', 'The fee includes VAT.')}{' '}
        <Text style={{ fontSize: 12, fontWeight: 'bold' }}>1,100 VND</Text>
      </Text>
    </>
  ),
  AmountLabel: () => (
    <>
      <AmountLabel value={1500000} currency="VND" style={{ fontSize: 20, fontWeight: 'bold' }} />
      <AmountLabel value={-2500.5} currency="USD" currencyParentheses style={{ color: Colors.amountMinus }} />
      <AmountLabel value="300000" positiveSign currency="VND" style={{ color: Colors.amountPlus }} />
      <AmountLabel
        value={250000}
        currency="VND"
        isBPHistory
        amountStyle={{ fontWeight: 'bold' }}
        currencyStyle={{ color: Colors.gray }}
      />
      <AmountLabel currency="VND" />
    </>
  ),
  Touchable: () => {
    const [count, setCount] = useState(0);
    return (
      <Touchable onPress={() => setCount(count + 1)} style={ApplicationStyles.otherOptionContainer}>
        <Text>{say(`Đã nhận ${count} lần chạm`, `${count} presses taken`)}</Text>
      </Touchable>
    );
  },
  Button: () => (
    <Row>
      {[{}, { loading: true }, { disabled: true, style: { opacity: 0.6 } }].map((state, place) => (
        <Button
          key={place}
          {...state}
          style={[ApplicationStyles.btnPrimary, { height: 48, width: scaled(104) }, state.style]}
        >
          <Text style={{ color: Colors.white }}>{say('Lưu', 'Save')}</Text>
        </Button>
      ))}
    </Row>
  ),
  ConfirmButton: () => (
    <Wide>
      <ConfirmButton width={WIDTH} />
      <ConfirmButton width={WIDTH} loading />
      <ConfirmButton width={WIDTH} disabled text={say('Xác nhận chuyển tiền', 'Confirm the transfer')} />
    </Wide>
  ),
  ConfirmButtonCustome: () => (
    <Wide>
      <ConfirmButtonCustome width={WIDTH} text={say('Gửi yêu cầu', 'Send the request')} />
    </Wide>
  ),
  DoubleConfirmButton: () => (
    <DoubleConfirmButton textLeft={say('Từ chối', 'Decline')} textRight={say('Đồng ý', 'Accept')} />
  ),
  Radio: () => {
    const [choice, setChoice] = useState(0);
    return (
      <Row>
        {[say('Hằng tuần', 'Weekly'), say('Hằng tháng', 'Monthly')].map((text, place) => (
          <Radio key={text} text={text} checked={choice === place} onPress={() => setChoice(place)} />
        ))}
        <Radio text={say('Hằng năm', 'Yearly')} disable onPress={() => {}} circle={false} checked />
      </Row>
    );
  },
  CheckBox: () => {
    const [checked, setChecked] = useState(true);
    return (
      <Row>
        <CheckBox
          text={say('Lưu người nhận', 'Save the recipient')}
          checked={checked}
          onPress={() => setChecked(!checked)}
        />
        <CheckBox
          isCheckNew
          text={say('Nhắc tôi', 'Remind me')}
          checked={!checked}
          onPress={() => setChecked(!checked)}
        />
      </Row>
    );
  },
  TickCheckBox: () => (
    <Row>
      <TickCheckBox name="phone" color={Colors.primary2} borderColor={Colors.gray300} checked />
      <TickCheckBox name="mail" color={Colors.primary2} borderColor={Colors.gray300} borderRadius={4} size={24} />
    </Row>
  ),
  RadioItem: () => {
    const [first, setFirst] = useState(true);
    return (
      <>
        <RadioItem title={say('Thẻ vật lý', 'Plastic card')} isSelect={first} onSelect={() => setFirst(true)} />
        <RadioItem title={say('Thẻ phi vật lý', 'Virtual card')} isSelect={!first} onSelect={() => setFirst(false)} />
      </>
    );
  },
  RadioIndexItem: () => (
    <View>
      <RadioIndexItem title={say('Biển số trắng', 'White plate')} index={0} isSelectIndex={0} />
      <RadioIndexItem title={say('Biển số vàng', 'Yellow plate')} index={1} isSelectIndex={0} />
    </View>
  ),
  TextInput: () => (
    <TextInput
      accessibilityLabel={say('Nội dung chuyển khoản', 'Transfer message')}
      style={{ height: 44 }}
      placeholder={say('Nội dung chuyển khoản', 'Transfer message')}
    />
  ),
  AmountInputText: () => {
    const [amount, setAmount] = useState('1500000');
    return (
      <AmountInputText
        accessibilityLabel={t('transfer.amount')}
        value={amount}
        onChangeText={setAmount}
        placeholder="0"
        style={{ fontSize: 20 }}
      />
    );
  },
  AmountInput: () => {
    const [amount, setAmount] = useState<number | null>(250000);
    return (
      <AmountInput
        accessibilityLabel={t('transfer.amount')}
        value={amount}
        onChangeValue={setAmount}
        precision={0}
        delimiter=","
        unit="VND"
        maxLength={15}
      />
    );
  },
  NumberCurrencyInput: () => {
    const [amount, setAmount] = useState('500,000');
    return (
      <NumberCurrencyInput
        accessibilityLabel={t('transfer.amount')}
        value={amount}
        onChangeText={setAmount}
        style={{ height: 44 }}
      />
    );
  },
  FloatingLabel: () => {
    const [amount, setAmount] = useState('');
    return (
      <>
        <FloatingLabel isAmount rightText="VND" value={amount} onChangeText={setAmount}>
          {say('Số tiền', 'Amount')}
        </FloatingLabel>
        <FloatingLabel readOnly value="NGUYEN BICH THUY">
          {say('Người thụ hưởng', 'Beneficiary')}
        </FloatingLabel>
      </>
    );
  },
  CustomInput: () => <CustomInput autoFocus={false} defaultValue="A12" numeric={false} />,
  ExpandingTextInput: () => (
    <ExpandingTextInput
      accessibilityLabel={say('Nội dung', 'Message')}
      defaultValue={say('Học phí kỳ một', 'Tuition, first term')}
    />
  ),
  Divider: () => (
    <>
      <Divider />
      <DashedLine />
    </>
  ),
  RemoteSvgIcon: () => (
    <View style={{ flexDirection: 'row', gap: 16 }}>
      {[GIFT, undefined].map((fileUrl) => (
        <RemoteSvgIcon
          key={String(fileUrl)}
          item={{ fileUrl }}
          width={40}
          height={40}
          fallback={<Icon name="icon-interne" size={40} color={Colors.gray10} />}
        />
      ))}
    </View>
  ),
  DoubleView: () => (
    <DoubleView childContainer={{ backgroundColor: Colors.primary2 }}>
      <Text style={{ color: Colors.white }}>{say('Chơi ngay', 'Play now')}</Text>
    </DoubleView>
  ),
  ConfirmItem: () => (
    <View>
      <ConfirmItem
        title={say('Tài khoản nguồn', 'From account')}
        content="1903 5678 9012"
        subContent="NGUYEN BICH THUY"
      />
      <ConfirmItem title={say('Số tiền', 'Amount')} discountAmount={50000} amount={45000} />
      <ConfirmItem title={say('Phí giao dịch', 'Fee')} amount={0} icon={false} />
    </View>
  ),
  ConfirmIcon: () => (
    <Row>
      <ConfirmIcon />
      <ConfirmIcon size={40} color={Colors.primary2} />
    </Row>
  ),
  FormField: () => (
    <>
      <FormField label={say('Số căn cước', 'ID number')} required isTooltip viewDone>
        <TextInput style={{ height: 44 }} value="079 190 001 234" />
      </FormField>
      <FormField label="Email" error errorMessage={say('Email chưa đúng', 'This is not an e-mail address')}>
        <TextInput style={{ height: 44 }} value="bichthuy@" />
      </FormField>
    </>
  ),
  NoteLinkButton: () => <NoteLinkButton />,
  ActionCarousel: () => (
    <Wide>
      <ActionCarousel data={actions()} onAction={() => {}} />
    </Wide>
  ),
  Topbar: () => (
    <Wide>
      <Topbar
        title={say('Chuyển tiền trong ngân hàng', 'Transfer within the bank')}
        subTitle={say('Bước 1/3', 'Step 1 of 3')}
      />
      <Topbar isLogo rightIcon={null} rightText={say('Bỏ qua', 'Skip')} />
      <Topbar
        title={say(
          'Một tiêu đề rất dài không thể vừa trên một dòng',
          'A title that is far too long to fit on one line',
        )}
      />
    </Wide>
  ),
  TopbarNew: () => (
    <Wide>
      <TopbarNew title={say('Tài khoản số đẹp', 'Premium account number')} isBottomSubLayout />
    </Wide>
  ),
  HeaderTop: () => (
    <Wide>
      <HeaderTop title={say('Thông tin giao dịch', 'Transaction details')} />
    </Wide>
  ),
  Loader: () => {
    const [open, setOpen] = useState(false);
    const show = () => {
      setOpen(true);
      setTimeout(() => setOpen(false), 2000);
    };
    return (
      <>
        <ConfirmButton text={say('Hiện hai giây', 'Show for two seconds')} width="100%" onPress={show} />
        <Loader modalVisible={open} />
        <Stage>
          <Loader usingRaw />
        </Stage>
      </>
    );
  },
  Loading: () => (
    <Stage>
      <Loading />
    </Stage>
  ),
  LoadingWithoutModal: () => {
    const layer = useRef<LoadingHandle>(null);
    return (
      <Stage>
        <ConfirmButton
          text={say('Hiện lớp chờ', 'Show the layer')}
          width="100%"
          onPress={() => layer.current?.showLoading()}
        />
        <LoadingWithoutModal ref={layer} />
      </Stage>
    );
  },
  AnimatedLoadingScreen: () => (
    <Stage>
      <AnimatedLoadingScreen />
    </Stage>
  ),
  AnimatedLoadingOverlay: () => (
    <Stage>
      <AnimatedLoadingOverlay />
    </Stage>
  ),
  SelectBox: () => {
    const [city, setCity] = useState<{ value: string } | null>(null);
    const cities = ['Hà Nội', 'Đà Nẵng', 'TP. Hồ Chí Minh', 'Cần Thơ', 'Huế'].map((value) => ({ value }));
    return (
      <SelectBox
        isSearch
        isSearchVietnamese
        isCheckBox
        title={say('Tỉnh, thành phố', 'Province or city')}
        textHolder={say('Chọn nơi sinh sống', 'Choose where you live')}
        data={cities}
        defaultValue={city}
        onSelect={setCity}
      />
    );
  },
  SelectButton: () => (
    <>
      <SelectButton title={say('Chi nhánh', 'Branch')} defaultValue="Nguyễn Huệ" />
      <SelectButton title={say('Mã khách hàng', 'Customer number')} defaultValue="10253344" readOnly />
    </>
  ),
  ParsedText: () => (
    <ParsedText
      parse={[{ pattern: /<b>(.*?)<\/b>/, style: { fontWeight: 'bold' }, renderText: (_, [bold = '']) => bold }]}
    >
      {say('Quý khách sẽ nhận <b>50.000 VND</b> trong hôm nay.', 'You will receive <b>50,000 VND</b> today.')}
    </ParsedText>
  ),
  Toast: () => {
    const toast = useRef<ToastHandle>(null);
    return (
      <View style={{ height: 130 }}>
        <ConfirmButton
          width="100%"
          text={say('Sao chép', 'Copy')}
          onPress={() => toast.current?.show(say('Đã sao chép số tài khoản', 'The account number has been copied'))}
        />
        <Toast ref={toast} style={{ bottom: 0 }} />
      </View>
    );
  },
  QRCodeScanner: () => {
    const [code, setCode] = useState('');
    const scanner = useRef<QRCodeScannerHandle>(null);
    return (
      <>
        <QRCodeScanner ref={scanner} onRead={({ data }) => setCode(data)} />
        <Text>{code}</Text>
      </>
    );
  },
  CardView: () => (
    <CardView>
      <Text>{say('Thẻ tín dụng', 'Credit card')}</Text>
    </CardView>
  ),
  PageCarousel: () => (
    <PageCarousel autoplay autoplayTimeout={3} width={scaled(350)} height={100}>
      {[Colors.lightOrange, Colors.blue100, Colors.greenBackground].map((backgroundColor, page) => (
        <View
          key={backgroundColor}
          style={{ flex: 1, justifyContent: 'center', borderRadius: scaled(8), backgroundColor }}
        >
          <Text style={{ textAlign: 'center', fontSize: 20 }}>{say(`Trang ${page + 1}`, `Page ${page + 1}`)}</Text>
        </View>
      ))}
    </PageCarousel>
  ),
};
