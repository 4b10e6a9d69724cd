export default function OcrReissueCardScreen() {
  return null;
}
