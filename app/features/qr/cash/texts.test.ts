import { cashTexts } from './texts';

type Key = keyof typeof cashTexts;
const marks = Object.keys(cashTexts).filter((key) => key.includes('.highlight_')) as Key[];

test.each(marks)('%s is part of its sentence in both languages', (key) => {
  const sentences = cashTexts[key.replace('highlight', 'tutorial') as Key];
  for (const [language, words] of cashTexts[key].entries())
    expect(sentences[language]?.toLowerCase()).toContain(words.toLowerCase());
});
