import type { Person } from './Person';

/** Who may publish posts in the community, and who may take away those of others. Newcomers and Wenlos may do neither. */
export const mayPublish = ({ role }: Person) => role === 'tollan' || role === 'tollanPro' || role === 'marbel';
export const mayModerate = ({ role }: Person) => role === 'dervan' || role === 'marbel';
