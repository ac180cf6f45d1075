/*
 * Shows pages of departments as cards, with the caller's view for an empty list and room at the
 * end for the write button that the tabs place beside it.
 */
import type { ReactNode } from 'react';

import type { PassCaseDepartment } from '@/records/passCase';
import type { Pages } from '@/state/queries/usePages';
import { PagedList } from '@/ui/components/lists/PagedList';

import { roomForWriteBtn } from '../PassCaseWriteBtn';
import { PassCaseList } from './PassCaseList';

/**
 * Kept outside the component so that the list gets the same function at every render.
 */
const renderDepartment = (department: PassCaseDepartment) => <PassCaseList item={department} />;

interface Props {
  pages: Pages<PassCaseDepartment>;
  empty: ReactNode;
}

export const DepartmentList = ({ pages, empty }: Props) => (
  <PagedList
    pages={pages}
    shape="card"
    renderRow={renderDepartment}
    empty={empty}
    end={roomForWriteBtn}
  />
);
