import type { Id } from '../../services/request/sent';

export const TRouterNameEnum_Certificate = {
  Certificate: 'Certificate',
  ExamineDetail: 'ExamineDetail',
  ExamineOrderPostAddress: 'ExamineOrderPostAddress',
  ExamineExercise: 'ExamineExercise',
  StudentCertificate: 'StudentCertificate',
} as const;

declare module '../../services/navigation/routeGroup' {
  interface RouteParams {
    Certificate: undefined;
    ExamineDetail: { id: Id; callback?: () => void };
    ExamineOrderPostAddress: { orderId: Id; callback?: () => void };
    ExamineExercise: { certId: Id; certName: string };
    StudentCertificate: { loadSubmitState?: number; courseId?: Id } | undefined;
  }
}
