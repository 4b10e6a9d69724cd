import { StyleSheet } from 'react-native';
import { Colors } from '#/themes/colors';
import { scaled } from '#/themes/scale';
import { Corners, OwnCorners, OwnType } from '#/themes/sizes';

/** Of notices that only have to be read. */
export const NOTICE_CORNERS = [OwnCorners.notice, OwnCorners.notice] as const;

/** The card that every message stands on. */
export const dialogStyle = StyleSheet.create({
  bgDialog: {
    ...StyleSheet.absoluteFill,
    zIndex: 9999,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.veil,
  },
  body: { width: '85%', maxHeight: '85%', borderRadius: Corners.sheet, backgroundColor: Colors.white },
  header: {
    minHeight: scaled(38),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.primary3,
  },
  textHeader: {
    fontSize: OwnType.button,
    fontWeight: '600',
    letterSpacing: 0.25,
    textAlign: 'center',
    color: Colors.white,
  },
  content: { paddingHorizontal: scaled(20), paddingVertical: scaled(20) },
  textBody: { fontSize: OwnType.dialogText, fontWeight: '400', color: Colors.quiet },
  contentText: { lineHeight: 22, color: Colors.grayBlack },
  action: { paddingHorizontal: scaled(20), paddingBottom: scaled(20) },
});

/** Its buttons: members to combine. */
export const dialogButtonStyle = StyleSheet.create({
  button: { borderRadius: Corners.round, alignItems: 'center', justifyContent: 'center' },
  text: { fontSize: 14, fontWeight: '600' },
  bgMain: { backgroundColor: Colors.primary3 },
  bgWhite: { backgroundColor: Colors.white },
  borderMain: { borderWidth: 1, borderStyle: 'solid', borderColor: Colors.primary3 },
  textWhite: { color: Colors.white },
  textMain: { color: Colors.primary3 },
});
