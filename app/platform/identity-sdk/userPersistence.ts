import { browserLocalPersistence, type Persistence } from 'firebase/auth';

export const userPersistence: Persistence = browserLocalPersistence;
