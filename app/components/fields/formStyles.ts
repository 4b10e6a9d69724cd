import { StyleSheet } from 'react-native';
import { Colors } from '#/themes/colors';
import { commonStyle } from '#/themes/commonStyle';
import { Metrics } from '#/themes/metrics';
import { scaled } from '#/themes/scale';
import { Corners, OwnCorners } from '#/themes/sizes';
import { utilStyle } from '#/themes/utilStyle';

const { tiny, small, normal, medium } = Metrics;
const center = { alignItems: 'center', justifyContent: 'center' } as const;
const topRounded = (radius: number) => ({ borderTopLeftRadius: radius, borderTopRightRadius: radius });
const bottomRounded = (radius: number) => ({ borderBottomLeftRadius: radius, borderBottomRightRadius: radius });
const card = { backgroundColor: Colors.white, marginBottom: scaled(10), padding: scaled(12) };

/** Forms made of white cards. */
export const formStyle = StyleSheet.create({
  body: { ...card, borderRadius: scaled(OwnCorners.formCard) },
  bodyFirst: { ...card, ...bottomRounded(scaled(OwnCorners.formCard)) },
  group: {
    backgroundColor: Colors.white,
    paddingVertical: small,
    paddingHorizontal: scaled(5),
    marginBottom: scaled(5),
  },
  groupBorder: { borderBottomWidth: 1, borderBottomColor: Colors.line },
  title: {
    ...StyleSheet.flatten(commonStyle.title),
    color: Colors.primary3,
    paddingBottom: 0,
    paddingRight: scaled(5),
  },
  input: { height: 38, justifyContent: 'center', marginTop: tiny },
  line: { paddingVertical: scaled(10) },
  lineTextLeft: { ...utilStyle.font14, color: Colors.faint, marginRight: scaled(5) },
  lineTextRight: { fontSize: 14, fontWeight: '600', flexShrink: 1 },
  radio: { flexDirection: 'row-reverse', alignItems: 'center', justifyContent: 'flex-end' },
});

const iconCheck = { position: 'absolute', top: '7%', right: '5%', ...center } as const;

/** The screens on which a top-up or a cash code is looked over before it is paid. */
export const confirmScreenStyle = StyleSheet.create({
  bodyContainer: { backgroundColor: Colors.ground, height: '100%' },
  container: {
    backgroundColor: Colors.white,
    paddingVertical: normal,
    paddingLeft: normal,
    paddingRight: tiny,
    marginHorizontal: normal + tiny,
    marginBottom: small + tiny,
  },
  container2: {
    backgroundColor: Colors.white,
    paddingHorizontal: normal,
    marginHorizontal: normal + tiny,
    ...bottomRounded(normal),
  },
  contentContainer: {
    backgroundColor: Colors.white,
    width: '100%',
    marginTop: small,
    paddingHorizontal: 1.8 * small,
    paddingBottom: small,
    ...bottomRounded(10),
  },
  contentLayout: { marginBottom: small },
  bodyLayout: { backgroundColor: Colors.white, ...bottomRounded(10) },
  topBorder: topRounded(10),
  scrollView: { flex: 1 },
  title: { color: Colors.brand, fontSize: 14, fontWeight: 'bold', marginBottom: 2 * tiny },
  label: { color: Colors.textBlack, fontSize: 16 },
  accountNo: { color: Colors.gray1, fontSize: 16, fontWeight: 'bold' },
  amount: { color: Colors.gray2, fontSize: 14, marginTop: tiny },
  contentValue: { fontWeight: 'bold' },
  account: { flexDirection: 'row', alignItems: 'center' },
  accountContainer: { width: '85%' },
  accountContainerChild1: { width: '25%', ...center },
  accountContainerChild2: { width: '75%' },
  accountText: { fontSize: 16, lineHeight: 20, marginVertical: 8 },
  accountText2: { color: Colors.holder, fontSize: 14, lineHeight: 17, marginBottom: 8 },
  circle: {
    width: 24,
    height: 24,
    borderRadius: Corners.round,
    borderWidth: 1,
    borderColor: 'lightgrey',
    alignSelf: 'flex-end',
    marginRight: normal + 1,
  },
  iconChecked: { backgroundColor: Colors.white, ...center },
  iconCheckContainer: { width: '15%', alignItems: 'flex-end' },
  iconCheck,
  iconCheck2: { ...iconCheck, top: '15%' },
  hr: { borderBottomWidth: 0.5, borderBottomColor: Colors.gray, borderStyle: 'solid' },
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    height: 37,
    paddingHorizontal: 40,
    backgroundColor: Colors.brand,
    ...topRounded(20),
  },
  headerTitle: { color: Colors.white, fontSize: 14, fontWeight: 'bold', textTransform: 'uppercase' },
  headerIconClose: { marginRight: normal },
  content: {
    backgroundColor: Colors.white,
    borderBottomWidth: 1,
    borderBottomColor: Colors.gray11,
    paddingVertical: normal,
  },
  view: { margin: 0, justifyContent: 'flex-end' },
  buttonConfirm: { paddingHorizontal: 2 * medium },
});
