import { DefaultLoading } from 'app/components/content-wrapper/DefaultLoading';
import { unit } from 'mobile-ui/grid/unit';

export const ContainerLoading = () => <DefaultLoading size={unit(3)} />;
