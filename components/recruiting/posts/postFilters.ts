/*
 * Defines what the list can be narrowed and ordered by, and gathers the choices that depend on the
 * posts.
 */
import { txk } from '@/i18n/tx';
import type { JobPost } from '@/services/jobs/jobPost';
import { findStandardShipType } from '@/utils/ships/vesselTypes';

/**
 * Stands for "no filter" in every field, so `countFilters` can compare them all with one value.
 */
export const ALL = 'all';

export type PostFilters = {
  status: 'all' | 'active' | 'closed' | 'new_applications';
  /** A rank, a standard ship type, a ship's name; or "all". */
  position: string;
  shipType: string;
  vesselName: string;
};
export type PostSort = keyof typeof SORTS;

export const NO_FILTERS: PostFilters = { status: ALL, position: ALL, shipType: ALL, vesselName: ALL };
export const countFilters = (filters: PostFilters) =>
  Object.values(filters).filter((value) => value !== ALL).length;

export const SORTS = {
  newest: { name: txk('Son Etkileşim'), choice: txk('⏱ Son Etkileşim') },
  applications: { name: txk('En Çok Başvuru'), choice: txk('👥 En Çok Başvuru') },
  salary: { name: txk('Maaş'), choice: txk('💰 En Yüksek Maaş') },
};

/**
 * Keeps the order of first appearance and drops missing and empty values.
 */
const distinct = (values: readonly (string | undefined)[]) =>
  [...new Set(values.filter((value) => value !== undefined && value !== ''))] as string[];

/**
 * Must use the same lookup as the filter in `orderJobs`, or a choice offered here would match
 * nothing.
 */
export const shipTypesOf = (posts: readonly JobPost[]) =>
  distinct(posts.map(({ vesselType }) => findStandardShipType(vesselType)));
export const vesselNamesOf = (posts: readonly JobPost[]) =>
  distinct(posts.map(({ vesselName }) => vesselName));
