import { createStackNavigator } from '@react-navigation/stack';
import { AdminManagerRoutes } from 'app/navigation/routes/admin-manager';
import { stackScreenOptions } from 'app/navigation/stackScreenOptions';
import { useState } from 'react';
import { AdminManagerDashboardScreen } from './AdminManagerDashboardScreen';
import { AdminManagerManagementScreen } from './AdminManagerManagementScreen';

const Stack = createStackNavigator();

/** Staff tools, opened by the link "admin-manager". A link can name any screen, so they exist only after the check. */
export function AdminManagerStack() {
  const [isConfirmed, setIsConfirmed] = useState(false);
  return (
    <Stack.Navigator screenOptions={stackScreenOptions}>
      <Stack.Screen name={AdminManagerRoutes.Management}>
        {() => <AdminManagerManagementScreen isConfirmed={isConfirmed} onConfirmed={() => setIsConfirmed(true)} />}
      </Stack.Screen>
      {isConfirmed && <Stack.Screen name={AdminManagerRoutes.Dashboard} component={AdminManagerDashboardScreen} />}
    </Stack.Navigator>
  );
}
