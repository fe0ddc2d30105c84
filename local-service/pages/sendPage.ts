import { FRAME_BRIDGE } from 'app/platform/web-page/FRAME_BRIDGE';
import type { FastifyReply } from 'fastify';
import { escapeHtml } from './escapeHtml';

const STYLE = `
  body { margin: 0; background: #F5F6F8; color: #333B43; font: 16px/1.55 system-ui, sans-serif; }
  header { padding: 16px; background: #7655E9; color: #FFF; font-size: 20px; font-weight: 700; }
  main, footer { box-sizing: border-box; width: calc(100% - 32px); max-width: 600px; margin: 16px auto; }
  main { padding: 24px; border-radius: 16px; background: #FFF; }
  footer { color: #5A6570; font-size: 14px; text-align: center; }
  h1 { margin-top: 0; font-size: 24px; line-height: 1.25; }
  h2 { margin-bottom: 0; font-size: 18px; }
  a { color: #5B3CC9; }
  input, button { box-sizing: border-box; width: 100%; min-height: 48px; border-radius: 8px; font: inherit; }
  input { margin: 4px 0 16px; padding: 0 12px; border: 1px solid #7D8791; }
  button { border: 0; background: #7655E9; color: #FFF; font-weight: 600; }
  [role=alert] { color: #B3261E; }`;

export interface IPage {
  title: string;
  html: string;
}

export function sendPage(reply: FastifyReply, { title, html }: IPage) {
  return reply.type('text/html; charset=utf-8').send(`<!doctype html>
<html lang="pt-BR">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>${escapeHtml(title)} · Velmori</title>
<style>${STYLE}</style>
${FRAME_BRIDGE}
<header>Velmori</header>
<script>if (window.ReactNativeWebView) document.querySelector('header').remove()</script>
<main><h1>${escapeHtml(title)}</h1>${html}</main>
<footer>Página de demonstração do serviço local. Não é o site do Velmori.</footer>
</html>`);
}
