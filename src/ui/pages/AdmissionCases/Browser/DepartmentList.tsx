import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { PassCaseDepartment } from '@/records/passCase';
import type { Pages } from '@/state/queries/usePages';
import { PagedList } from '@/ui/components/lists/PagedList';

import { PassCaseList } from './PassCaseList';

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
    // The last department must not end under the button.
    end={<View style={room} />}
  />
);

const room = { height: 88 };
