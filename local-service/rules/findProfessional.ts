import type { Identifier } from 'app/services/Identifier';
import { ALL_PROFESSIONALS, type IProfessionalRecord } from 'local-service/data/professionals';
import { found } from 'local-service/http/found';

/** The professional with this id, or a 404. */
export function findProfessional(id: Identifier): IProfessionalRecord {
  return found(
    ALL_PROFESSIONALS.find((professional) => professional.id === Number(id)),
    'ProfessionalNotFound',
  );
}
