/*
 * Draws the text and photo fields that both career forms end with, keeping no state of its own. An
 * edit goes out through onChange as an object holding just the edited field, so the caller must
 * merge it into what it has.
 */
import type { LessonCareer } from '@/records/tutor';
import { ParagraphInput } from '@/ui/components/forms/ParagraphInput';
import { PhotoTiles } from '@/ui/components/photos/PhotoTiles';

import { Field } from '../shared/Field';

/**
 * Narrow enough that a LessonCareer and a MatchingCareerForm both fit.
 */
type Texts = Pick<LessonCareer, 'ment' | 'images'>;

interface Props {
  career: Texts;
  onChange: (fields: Texts) => void;
  isRequired?: boolean;
  hidesFullTile?: boolean;
}

const MAX_IMAGES = 3;

/** What the lessons brought, and what proves it. */
export const CareerTexts = ({ career, onChange, isRequired, hidesFullTile }: Props) => (
  <>
    <Field title="지도 내용 및 성과" isRequired={isRequired}>
      <ParagraphInput
        label="지도 내용 및 성과"
        placeholder="내용과 성과를 입력해주세요"
        value={career.ment}
        onChangeText={(ment) => onChange({ ment })}
      />
    </Field>
    <Field title="추가 증빙 자료">
      <PhotoTiles
        photos={career.images ?? []}
        limitCount={MAX_IMAGES}
        hidesFullTile={hidesFullTile}
        onChange={(images) => onChange({ images })}
      />
    </Field>
  </>
);
