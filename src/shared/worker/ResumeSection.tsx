import type { ReactNode } from 'react';
import { Card, CardTitle } from '../../kit/Card';

/** One titled card of the résumé. */
export const ResumeSection = ({ title, children }: { title: string; children?: ReactNode }) => (
  <Card>
    <CardTitle text={title} />
    {children}
  </Card>
);
