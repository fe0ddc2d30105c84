/*
 * Plays the bank in a purchase, as plain pages that a browser or a web view can open. Checkout
 * leaves an intent waiting with one of two statuses, and these pages settle it: GET shows the
 * amount and a form, POST calls charge or reopens the intent. Every step but the QR code looks the
 * charge up again through findOpenCharge, so one that was settled or has expired in the meantime
 * is not charged.
 */
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { drawQrCode } from 'local-service/checkout/drawQrCode';
import { priceCart } from 'local-service/checkout/priceCart';
import { charge, hasPixExpired } from 'local-service/checkout/purchases';
import type { ICartRecord, IIntentRecord } from 'local-service/data/carts';
import { Fields } from 'local-service/http/Fields';
import { sendPage } from 'local-service/pages/sendPage';
import type { Service } from 'local-service/Service';

const NOTE = '<p>Este banco é de demonstração: nenhum dinheiro muda de mãos.</p>';
/**
 * Tells the app's web view that the bank is finished. In an ordinary browser the object is absent
 * and the script does nothing.
 */
const TELL_THE_APP = `<script>window.ReactNativeWebView?.postMessage('done')</script>`;
const CLOSED = {
  title: 'Esta cobrança não está mais aberta',
  html: '<p>Ela já foi paga, expirou ou foi cancelada.</p>',
};

/** The payer's bank: it confirms charges to a card, and pays a Pix code, which is the address of one of these pages. */
export function bankPageRoutes(server: FastifyInstance, service: Service) {
  function findOpenCharge(request: FastifyRequest, status: IIntentRecord['status']): ICartRecord | undefined {
    const id = new Fields(request.params).text('id');
    // The status has to match as well as the id, so the card pages cannot settle a Pix charge, nor
    // the Pix pages a card charge.
    const cart = service.state.carts.find(({ intent }) => intent.id === id && intent.status === status);
    return cart && !hasPixExpired(service, cart.intent) ? cart : undefined;
  }

  function question(cart: ICartRecord, buttons: string): string {
    const amount = priceCart(service, cart).total.toLocaleString('pt-BR', { style: 'currency', currency: 'BRL' });
    return `<p><strong>${amount}</strong> para Velmori.</p>${NOTE}<form method="post">${buttons}</form>`;
  }

  server.get('/bank/card/:id', async (request, reply) => {
    const cart = findOpenCharge(request, 'awaits-bank');
    // A form sends the name of the button that was pressed. The refusing button has none, so a
    // body without "answer" means no.
    const buttons = '<p><button name="answer" value="yes">Confirmar compra</button></p><button>Recusar compra</button>';
    return sendPage(reply, cart ? { title: 'Você reconhece esta compra?', html: question(cart, buttons) } : CLOSED);
  });

  server.post('/bank/card/:id', async (request, reply) => {
    const cart = findOpenCharge(request, 'awaits-bank');
    if (cart && new Fields(request.body).has('answer')) charge(service, cart);
    else if (cart) cart.intent.status = 'open';
    return sendPage(reply, { title: 'Voltando ao aplicativo', html: TELL_THE_APP });
  });

  server.get('/bank/pix/:id', async (request, reply) => {
    const cart = findOpenCharge(request, 'awaits-pix');
    return sendPage(reply, cart ? { title: 'Pagar com Pix', html: question(cart, '<button>Pagar</button>') } : CLOSED);
  });

  server.post('/bank/pix/:id', async (request, reply) => {
    const cart = findOpenCharge(request, 'awaits-pix');
    if (!cart) return sendPage(reply.code(409), CLOSED);
    charge(service, cart);
    return sendPage(reply, { title: 'Pix enviado', html: '<p>Volte ao aplicativo para ver a confirmação.</p>' });
  });

  server.get('/bank/pix/:id/qr.png', async (request, reply) => {
    const id = encodeURIComponent(new Fields(request.params).text('id'));
    // The code is built on the host that this request used, so whoever scans it reaches the
    // service at the same address.
    return reply.type('image/png').send(drawQrCode(`http://${request.host}/bank/pix/${id}`));
  });
}
