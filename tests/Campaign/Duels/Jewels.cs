/// <summary>What players wear beside their gear when they have come to a level.</summary>
static class Jewels
{
    const int Places = 3, LowestLevel = 2, HeroLevelsEach = 20;

    /// <summary>Any of one rarity below the best that the selected hero may wear.</summary>
    public static void PutOn()
    {
        var (hub, ledger) = (Hub, Ledger);
        var shown = hub.currentDataPlayer!.Level + 1;
        var allowed = ObjectDataManager.Instance.accessoriesData.listAccessoriesData
            .FindAll(row => row.levelRequired <= shown && row.Fits(hub.selectedHeroId));
        var usual = allowed.FindAll(row => row.rarity == allowed.Max(best => best.rarity) - 1);
        for (var place = 0; place < Places && usual.Count > 0; place++)
        {
            var row = Dice.Pick(usual);
            usual.Remove(row);
            ledger.AddResource(new Item(TypeResources.Accessory, row.id, 1), "", "", isBuy: false);
            var jewel = ledger.GetResourceAccessory.Last(own => own.idItem == row.id);
            jewel.level = LowestLevel + shown / HeroLevelsEach;
            WornJewels.EquipItem(jewel);
        }
    }
}
