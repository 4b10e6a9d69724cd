import { Fragment, type ReactNode, useEffect } from 'react';
import { Dialog } from '#/components/messages/Dialog';
import { GlobalAlert } from '#/components/messages/GlobalAlert';
import { Overlays } from '#/components/sheets/Overlay';
import { useSelector } from '#/core/store';
import { tellLanguage } from '#/platform/pageLanguage';

/** Holds the app's screens, with the messages and questions that any part of the app can raise over them. */
export function AppFrame({ children }: { children: ReactNode }) {
  // Texts are looked up once, when a screen is drawn for the first time; another language draws all of them anew.
  const language = useSelector(({ application }) => application.language);
  useEffect(() => tellLanguage(language), [language]);
  return (
    <Overlays>
      <Fragment key={language}>{children}</Fragment>
      <GlobalAlert />
      <Dialog />
    </Overlays>
  );
}
