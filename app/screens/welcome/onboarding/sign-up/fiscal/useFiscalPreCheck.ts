/*
 * Wraps the fiscal id request in a guard against double sends and late answers. A ref holds the
 * running request, and `isChecking` mirrors it for rendering.
 */
import { ProfileErrorNames } from 'app/components/forms/ProfileErrorNames';
import { CustomerService, type FiscalIdentity, type FiscalIdPreCheck } from 'app/services/sdk/services/CustomerService';
import { useEffect, useRef, useState } from 'react';

interface Outcomes {
  onAvailable: () => void;
  onTaken: (answer: FiscalIdPreCheck) => void;
  /** No answer, or a refusal for a reason that the app does not know. */
  onFailure: (error: unknown) => void;
}

/**
 * Typed loosely so that `includes` accepts whatever code the server sent, or undefined.
 */
const TAKEN: unknown[] = [ProfileErrorNames.DuplicateClientFiscalId, ProfileErrorNames.DuplicateClientForeignFiscalId];

/** Asks whether a fiscal id is free, one question at a time. A cancelled question has no outcome. */
export function useFiscalPreCheck() {
  const running = useRef<AbortController>(undefined);
  const [isChecking, setIsChecking] = useState(false);

  // Leaving the page aborts the request, so no outcome is called after unmounting.
  useEffect(() => () => running.current?.abort(), []);

  function cancel() {
    running.current?.abort();
    running.current = undefined;
    setIsChecking(false);
  }

  async function start(identity: FiscalIdentity, { onAvailable, onTaken, onFailure }: Outcomes) {
    // The ref changes at once, whereas `isChecking` would still be false for a second call before
    // the next render.
    if (running.current) return;
    const request = new AbortController();
    running.current = request;
    setIsChecking(true);

    // Both results become values, so the abort check below covers failures as well as answers.
    const outcome = await CustomerService.preCheckFiscalIdBeforeSignup(identity, request.signal).then(
      (answer) => ({ answer }),
      (error: unknown) => ({ error }),
    );
    if (request.signal.aborted) return;
    running.current = undefined;
    setIsChecking(false);

    if ('error' in outcome) return onFailure(outcome.error);
    const reason = outcome.answer?.reason?.errorCode;
    if (outcome.answer?.available) onAvailable();
    else if (TAKEN.includes(reason)) onTaken(outcome.answer);
    else onFailure(new Error(`The fiscal id was refused: ${reason}`));
  }

  return { isChecking, start, cancel };
}
