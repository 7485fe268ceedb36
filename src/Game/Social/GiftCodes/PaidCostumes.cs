namespace Game;

/// <summary>Gives the costumes that come with the paid edition, and with an earlier one.</summary>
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
