import type { FastifyInstance } from 'fastify';
import { requireProfile } from 'local-service/credentials/requireProfile';
import { POSTAL_ADDRESSES } from 'local-service/data/postalCodes';
import { BRAZILIAN_REGIONS } from 'local-service/data/regions';
import { Fields } from 'local-service/http/Fields';
import { Refusal } from 'local-service/http/Refusal';

const BRAZIL_ID = 1;

export function placeRoutes(server: FastifyInstance) {
  server.get('/main/search/regions', async (request) => {
    requireProfile(request);
    return new Fields(request.query).number('countryId') === BRAZIL_ID ? BRAZILIAN_REGIONS : [];
  });

  server.get('/postal/ws/:code/json', async (request) => {
    const code = new Fields(request.params).text('code');
    if (!/^\d{8}$/.test(code)) throw new Refusal(400, 'InvalidPostalCode', 'O CEP tem 8 números.');
    return POSTAL_ADDRESSES.find(({ cep }) => cep?.replace('-', '') === code) ?? { erro: true };
  });
}
