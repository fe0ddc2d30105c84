import defaultAvatar from 'app/assets/images/bg-avatar-appointment.svg';
import { Color } from 'mobile-ui/colors/Color';
import { VelmoriImage } from 'mobile-ui/image/VelmoriImage';

interface IProfessionalPhotoProps {
  imageUrl?: string;
  size: number;
  /** Round when absent. */
  borderRadius?: number;
}

export function ProfessionalPhoto({ imageUrl, size, borderRadius }: IProfessionalPhotoProps) {
  return (
    <VelmoriImage
      source={imageUrl ? { uri: imageUrl } : defaultAvatar}
      resizeMode="cover"
      backgroundColor={Color.Background[200]}
      style={{ width: size, height: size, borderRadius: borderRadius ?? size / 2 }}
    />
  );
}
