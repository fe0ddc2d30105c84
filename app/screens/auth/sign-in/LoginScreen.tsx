import { LoginForm } from 'app/screens/welcome/login/LoginForm';
import { LoginPage } from 'app/screens/welcome/login/LoginPage';
import { useLogin } from './useLogin';

export function LoginScreen() {
  const { close, ...form } = useLogin();
  return (
    <LoginPage texts="LOGIN" onClose={close}>
      <LoginForm {...form} />
    </LoginPage>
  );
}
