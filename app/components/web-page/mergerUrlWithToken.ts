export function mergerUrlWithToken({ url, token }: { url: string; token: string }): string {
  const address = new URL(url);
  address.searchParams.set('webview', 'true');
  address.searchParams.set('token', token);
  return address.href;
}
