namespace Game;

/// <summary>Presents of the edition that was paid for, and of an earlier one.</summary>
static class PaidCostumes
{
    public static void Give()
    {
        Give(0, 5, Hub.isBuyVersion);
        Give(1, 5, Hub.isBuyVersion);
        Give(0, 7, Hub.dataCreatePlayer!.isGiftCostumeHero0);
        Give(1, 7, Hub.dataCreatePlayer.isGiftCostumeHero1);
    }

    static void Give(int hero, int costume, bool isDue)
    {
        if (isDue && !Hub.IsOwnedSkin(hero, costume))
            Ledger.AddResource(TypeResources.Skin, hero, costume, ItemSources.PaidApp, "", isBuy: false);
    }
}
