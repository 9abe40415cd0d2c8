import { gql, type TypedDocumentNode } from '@apollo/client';

export interface Province {
  id: number;
  name: string | null;
}

export interface City extends Province {
  provinceId: number | null;
}

export const GET_PROVINCES = gql`
  query getProvinces {
    getProvinces @rest(type: "[Province]", path: "/api/provinces", kind: "reference") {
      id
      name
    }
  }
` as TypedDocumentNode<{ getProvinces: Province[] | null }>;

export const GET_CITIES_BY_PROVINCE = gql`
  query getCitiesByProvince($provinceId: Int!) {
    getCitiesByProvince(provinceId: $provinceId)
      @rest(type: "[City]", path: "/api/provinces/{args.provinceId}/cities", kind: "reference") {
      id
      provinceId
      name
    }
  }
` as TypedDocumentNode<{ getCitiesByProvince: City[] | null }, { provinceId: number }>;
