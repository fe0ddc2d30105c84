import { InjectionContainer } from 'app/config/injection/InjectionContainer';
import { NavigationService } from 'app/navigation/NavigationService';
import { Navigator } from 'app/navigation/Navigator';
import { SOSService } from 'app/services/sos/SOSService';
import { SOSServiceImpl } from 'app/services/sos/SOSServiceImpl';
import { StompService } from 'app/services/sos/StompService';
import { StompServiceImpl } from 'app/services/sos/StompServiceImpl';

export function registerServices(): void {
  InjectionContainer.register([
    { token: Navigator, useValue: NavigationService },
    { token: SOSService, useClass: SOSServiceImpl },
    { token: StompService, useClass: StompServiceImpl },
  ]);
}
