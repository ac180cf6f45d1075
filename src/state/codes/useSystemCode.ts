import { useQuery } from '@tanstack/react-query';
import { useMemo, useState } from 'react';

import type { CodeTables, CommonCode } from '@/records/codes';
import type { UserRole } from '@/records/user';
import { AcademyApiService } from '@/services/AcademyApiService';
import { CommonApiService } from '@/services/CommonApiService';
import { LearningContentApiService } from '@/services/LearningContentApiService';
import type { ServiceResult } from '@/services/serverApi';
import { CodeService } from '@/storage/CodeService';

import { createCodeTables } from './codeTables';
import { keepCommonCode } from './deviceCopy';

const unreported = () => undefined;

async function loadCommonCode(): Promise<CommonCode> {
  const table = await CommonApiService.getAllCode();
  void keepCommonCode(table).catch(unreported);
  return table;
}

/** Only an answer with its list becomes the table and replaces the copy on this device. */
async function accept<Reply extends ServiceResult>(
  key: string,
  reply: Reply,
  list: unknown,
): Promise<Reply> {
  if (reply.isSuccess === false || !Array.isArray(list)) {
    throw new Error(reply.systemMessage || `no ${key}`);
  }
  void CodeService.set(key, reply).catch(unreported);
  return reply;
}

async function loadAcademyCode() {
  const reply = await AcademyApiService.getAcademySubject();
  return accept('academy_code', reply, reply.academySubjects);
}

export async function loadLearningContentCode(userRole?: UserRole) {
  const reply = await LearningContentApiService.GetCategories(userRole);
  return accept('learning_content_code', reply, reply.list);
}

/** The table of this run or, while there is none, the copy that the last run left. */
function useCodeTable<Table>(
  key: string,
  load: () => Promise<Table>,
  { enabled = true, copyAfterFailure = false } = {},
) {
  const { data, isError, refetch } = useQuery({
    queryKey: [key],
    queryFn: load,
    enabled,
    staleTime: Infinity,
    structuralSharing: false,
  });
  const { data: copy, isFetched: isCopyRead } = useQuery({
    queryKey: ['device', key],
    queryFn: async () => ((await CodeService.get(key)) ?? null) as Table | null,
    enabled: enabled && data === undefined && (isError || !copyAfterFailure),
    staleTime: Infinity,
    structuralSharing: false,
  });
  const table = data ?? copy ?? undefined;
  const missing = { hasFailed: isError && isCopyRead, reload: refetch };
  return table ? { table, missing: undefined } : { table, missing };
}

/** What is taught at academies, or why that is not there. */
export function useAcademySubjects() {
  const { table, missing } = useCodeTable('academy_code', loadAcademyCode);
  return { academySubjects: table?.academySubjects, missing };
}

// The built-in table is there sooner than its copy, which helps only where it cannot be loaded.
const useCommonCode = () => useCodeTable('common_code', loadCommonCode, { copyAfterFailure: true });

/** Why the built-in lists are not there. */
export const useMissingCodes = () => useCommonCode().missing;

/**
 * The code tables. Read only the lists that the screen needs: the long ones are built on first use.
 * The categories of the learning content load only for a caller with a role, and then serve all;
 * the subjects of the academies load for whoever reads them.
 */
export function useSystemCode(userRole?: UserRole): CodeTables {
  const { table: common } = useCommonCode();
  const [needsAcademy, setNeedsAcademy] = useState(false);
  const { table: academy } = useCodeTable('academy_code', loadAcademyCode, {
    enabled: needsAcademy,
  });
  const { table: learningContent } = useCodeTable(
    'learning_content_code',
    () => loadLearningContentCode(userRole),
    { enabled: Boolean(userRole) },
  );
  return useMemo(
    () =>
      createCodeTables(common, learningContent?.list, () => {
        // The reader may be drawing.
        if (!needsAcademy) queueMicrotask(() => setNeedsAcademy(true));
        return academy?.academySubjects;
      }),
    [common, academy, learningContent, needsAcademy],
  );
}
