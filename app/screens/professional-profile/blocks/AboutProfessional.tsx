import { useTranslation } from 'app/config/translations/useTranslation';
import { Color } from 'mobile-ui/colors/Color';
import { Text } from 'mobile-ui/typography/Text';
import type { IProfilePartProps } from '../IProfilePartProps';
import { calculateYearsOfExperience, formatEducationData } from '../rules/profileTexts';
import { ProfileBlock, TagBlock } from './ProfileBlock';
import { TextCollapsed } from './TextCollapsed';

/** The professional's own words, fields of work and education. */
export function AboutProfessional({ professional, testID }: Omit<IProfilePartProps, 'trackerParams'>) {
  const t = useTranslation('PROFESSIONAL');
  const { description, specialties, complaints, education } = professional;
  const years = calculateYearsOfExperience(professional);

  return (
    <>
      {description ? (
        <ProfileBlock title={t('DESCRIPTION')} titleIcon="user" testID={`${testID}-description`}>
          <TextCollapsed
            text={description}
            maxLines={4}
            footerOfFullText={
              years && (
                <Text.Body2 weight="600" color={Color.Text.MediumGray}>
                  {years}
                </Text.Body2>
              )
            }
            testID={`${testID}-description-text`}
          />
        </ProfileBlock>
      ) : null}
      <TagBlock title={t('SPECIALTIES')} titleIcon="bulb" entries={specialties} testID={`${testID}-specialties`} />
      <TagBlock
        title={t('EXPERIENCE')}
        titleIcon="clipboard-list"
        entries={complaints}
        testID={`${testID}-complaints`}
      />
      {education?.length ? (
        <ProfileBlock
          title={t('EDUCATION')}
          titleIcon="school"
          list={formatEducationData(education)}
          testID={`${testID}-education`}
        />
      ) : null}
    </>
  );
}
