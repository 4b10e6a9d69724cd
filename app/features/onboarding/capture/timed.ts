import { FireBaseEvent } from '#/core/utils';

/** Tells analytics how long a step of an opening takes and with which code it fails; of the person it learns nothing. */
export async function timed<End>(name: string, step: () => Promise<End>): Promise<End> {
  const failed = (reason: unknown) => FireBaseEvent.errorEvent(name, { code: (reason as { code?: unknown }).code });
  FireBaseEvent.startEvent(name);
  try {
    const end = await step();
    const { failure } = (end ?? {}) as { failure?: unknown };
    if (failure) failed(failure);
    else FireBaseEvent.completeEvent(name);
    return end;
  } catch (error) {
    failed(error);
    throw error;
  }
}
