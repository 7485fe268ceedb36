namespace Game;

/// <summary>Takes the bets of a lost fight.</summary>
static class Bets
{
    /// <summary>Members lose less. Returns what was paid.</summary>
    public static (int Gold, int Soul) Lose(int gold, int soul)
    {
        var share = Hub.dataCreatePlayer!.RatioBetLose;
        return (Pay(TypeResourcesValue.Gold, (int)(share * gold)), Pay(TypeResourcesValue.Soul, (int)(share * soul)));
    }

    /// <summary>Takes at most what the player has.</summary>
    static int Pay(TypeResourcesValue currency, int bet)
    {
        var amount = (int)Math.Min(bet, Ledger.GetCountItemByIdItem(TypeResources.Resources, (int)currency));
        if (amount > 0)
            Ledger.SubResource(TypeResources.Resources, (int)currency, amount, ItemSources.Bet, "");
        return amount;
    }
}
