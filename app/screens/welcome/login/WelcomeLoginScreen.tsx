import { LoginForm } from './LoginForm';
import { LoginPage } from './LoginPage';
import { useWelcomeLogin } from './useWelcomeLogin';

export function WelcomeLoginScreen() {
  const form = useWelcomeLogin();
  return (
    <LoginPage texts="LOGIN">
      <LoginForm {...form} />
    </LoginPage>
  );
}
