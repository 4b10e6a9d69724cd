/*
 * Runs a command on a tracing request and picks the notice that fits its outcome. Callers must
 * render the returned notices: until then the refs are empty and the calls to setVisible do
 * nothing.
 */
import { useRef } from 'react';
import type { NoticeHandle } from '#/components/messages/NoticePopup';
import { isUndone } from '#/core/api/outcomes';
import type { ApiAction } from '#/core/api/types';
import { useCommand } from '#/core/hold';
import { t } from '#/core/translator';
import { TracingNotice } from './parts';

/** Answers or closes a request that the bank has asked back about, and leads to where its state can be seen. */
export function useTracingCommand(title: string, msg: string) {
  const [command, busy] = useCommand();
  const done = useRef<NoticeHandle>(null);
  const open = useRef<NoticeHandle>(null);
  const run = async <Answer,>(action: ApiAction<Answer>) => {
    const away = { done: title, unknown: t('ttr.tracing_unknown') };
    const outcome = await command(action, { tellsTimeout: true, away });
    if (outcome.ok) done.current?.setVisible(true);
    else if (!isUndone(outcome.failure)) open.current?.setVisible(true);
    return outcome;
  };
  const notices = (
    <>
      <TracingNotice ref={done} title={title} msg={msg} />
      <TracingNotice ref={open} title={t('ttr.not_confirmed')} msg={t('ttr.tracing_unknown')} />
    </>
  );
  return { run, busy, notices };
}
