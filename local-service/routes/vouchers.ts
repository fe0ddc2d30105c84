/*
 * Looks up a voucher by its code for a signed-in account.
 */
import type { FastifyInstance } from 'fastify';
import { requireAccount } from 'local-service/credentials/requireAccount';
import { VOUCHERS } from 'local-service/data/vouchers';
import { Fields } from 'local-service/http/Fields';
import { found } from 'local-service/http/found';
import type { Service } from 'local-service/Service';

export function voucherRoutes(server: FastifyInstance, service: Service) {
  server.get('/main/cart/voucher/code/:code', async (request) => {
    await requireAccount(service, request);
    // The code is put in capitals before an exact comparison, so the codes in `VOUCHERS` must be
    // in capitals to be found.
    const wanted = new Fields(request.params).text('code').toUpperCase();
    return found(
      VOUCHERS.find(({ code }) => code === wanted),
      'VoucherNotFound',
    );
  });
}
