import { haldenTexts } from './halden/texts';
import { investmentBondTexts } from './investmentBonds/texts';
import { voxaTexts } from './voxa/texts';

export const investmentsTexts = {
  ...haldenTexts,
  ...voxaTexts,
  ...investmentBondTexts,
};
