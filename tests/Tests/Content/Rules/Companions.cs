/// <summary>Every small companion can float, be seen and do something.</summary>
class Companions : ContentRule
{
    /// <summary>
    /// The ids are compared with themselves, sorted and without duplicates: 1, 3, 2 and 1, 1, 2 are
    /// both breaches, while the gap in 1, 2, 4 is allowed. A missing prefab, controller or figure
    /// is reported as being unable to fly or fetch. A companion with a negative cost id needs a
    /// price above 0 or a text in MoreInfo.
    /// </summary>
    public override IEnumerable<string> Breaches()
    {
        var all = Data.GetListPetSuportData;
        var thumbnails = Assets.Get<Atlas>("PetSupport/Thumbnail/PetSupportAtlas")!;
        return
        [
            .. Unless(all.Select(pet => pet.id).SequenceEqual(all.Select(pet => pet.id).Distinct().Order()), "companions aren't in the order of their ids"),
            .. from pet in all
               where Data.GetPetSupportPrefab(pet.id)?.Get<PetSupportController>() is not { skeletonAnimation: { } figure }
                   || !figure.Has("fly") || !figure.Has("claim")
               select $"companion {pet.id} can't fly or fetch",
            .. from pet in all where thumbnails.Find($"{pet.id}") == null select $"companion {pet.id} has no picture",
            .. from pet in all
               from id in pet.listIdsPropertype
               where !Data.accessoriesData.PropertiesDataDict.ContainsKey(id)
               select $"companion {pet.id}: there is no property {id}",
            .. from pet in all
               where pet.cost.id < 0 && pet.price <= 0 && pet.MoreInfo == ""
               select $"nobody learns how companion {pet.id} comes",
        ];
    }
}
