import { useSignInReceiver } from 'app/components/auth/useSignInReceiver';
import { LoggerService } from 'app/config/logging/LoggerService';
import { useTranslation } from 'app/config/translations/useTranslation';
import type { ADMIN_LOGIN_SCREEN } from 'app/navigation/routes/auth';
import { useRouteParams } from 'app/navigation/useRouteParams';
import { systemAlert } from 'app/platform/systemAlert';
import { useAppDispatch } from 'app/store/hooks/useAppDispatch';
import { useEffect, useState } from 'react';
import { impersonate } from './impersonate';

type AdminLoginState = { status: 'waiting' | 'signed-in' } | { status: 'failed'; text: string };

export const messageOf = (error: unknown) => (error instanceof Error ? error.message : String(error));

/** Signs in with the link's parameters. They hold a staff member's password: never log, show or store them. */
export function useAdminLogin(): AdminLoginState {
  const t = useTranslation('IMPERSONATE');
  const dispatch = useAppDispatch();
  const { e: email, p: password, u: userId } = useRouteParams<typeof ADMIN_LOGIN_SCREEN>();
  const [state, setState] = useState<AdminLoginState>({ status: 'waiting' });
  useSignInReceiver();

  useEffect(() => {
    if (!email || !password || !userId) {
      systemAlert.show(t('ERROR').trim(), t('PROVIDE_ALL_INFO'));
      return setState({ status: 'failed', text: t('PROVIDE_ALL_INFO') });
    }

    let isCurrent = true;
    const fail = (text: string) => isCurrent && setState({ status: 'failed', text });
    setState({ status: 'waiting' });
    dispatch(impersonate({ email, password }, userId)).then(
      (outcome) => {
        if (outcome === 'professional') fail(t('PROFESSIONAL_NOT_ALLOWED'));
        else if (isCurrent) setState({ status: outcome });
      },
      (error) => {
        LoggerService.error(error, { scope: 'useAdminLogin' });
        fail(t('ERROR', { error: messageOf(error) }));
      },
    );
    return () => {
      isCurrent = false;
    };
  }, [email, password, userId, dispatch, t]);

  return state;
}
