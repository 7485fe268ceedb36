namespace Game;

/// <summary>What a lost fight costs beside its points.</summary>
static class Bets
{
    /// <summary>Members lose less. Answers what was paid.</summary>
    public static (int Gold, int Soul) Lose(int gold, int soul)
    {
        var share = Hub.dataCreatePlayer!.RatioBetLose;
        return (Pay(TypeResourcesValue.Gold, (int)(share * gold)), Pay(TypeResourcesValue.Soul, (int)(share * soul)));
    }

    /// <summary>Nobody pays more than he has.</summary>
    static int Pay(TypeResourcesValue currency, int bet)
    {
        var amount = (int)Math.Min(bet, Ledger.GetCountItemByIdItem(TypeResources.Resources, (int)currency));
        if (amount > 0)
            Ledger.SubResource(TypeResources.Resources, (int)currency, amount, ItemSources.Bet, "");
        return amount;
    }
}
