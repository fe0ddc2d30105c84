export const AdminManagerRoutes = {
  Main: 'admin_manager_main',
  Management: 'admin_manager_management',
  Dashboard: 'admin_manager_dashboard',
} as const;
