namespace Game;

/// <summary>How often a raid may be played today: some turns are free, some cost gems.</summary>
public readonly record struct RaidTurns(int Raid)
{
    const int OfExperience = 1;

    static DataCreatePlayer Account => Hub.dataCreatePlayer!;

    static PremiumUserData Premium => ObjectDataManager.Instance.MyPremium;

    public int Left => Account.TurnRaid[Raid];

    /// <summary>Experience is nothing to a hero of the highest level.</summary>
    public bool HasPrize => Raid != OfExperience || Hub.HeroLv.Lv < UtilityGame.MAX_HERO_LEVEL;

    /// <summary>How many more are on sale today.</summary>
    public int ToBuy => Math.Max(Premium.turnRaid - Account.TurnRaidBuy[Raid], 0);

    public static int Price => Premium.priceTurn;

    public void Take() => Change(-1);

    public void Buy(int turns)
    {
        Account.TurnRaidBuy[Raid] += turns;
        Change(turns);
    }

    /// <summary>What a fight costs. A skip costs the ticket besides.</summary>
    public static Item Stamina => new(TypeResourcesValue.Stamina, UtilityGame.STAMINA_RAID);
    public static Item Ticket => new(TypeResourcesValue.Skip, 1);

    public void PayFight(int stage)
    {
        var raid = this;
        PaidFight.Note(() => Purchase.Try(Stamina, ItemSources.PlayRaidMode, $"{raid.Raid}_{stage}", () => raid.Take()), TypeMode.RaidMode, Raid);
    }

    /// <summary>A new day may have brought all of them meanwhile.</summary>
    public void GiveBack() => Account.TurnRaid[Raid] = Math.Min(Left + 1, UtilityGame.FreeTurnRaid + Account.TurnRaidBuy[Raid]);

    /// <summary>Pays, and notes the raid as won: the menu then hands out the reward.</summary>
    public void Skip(int stage)
    {
        var raid = this;
        Purchase.TryAll([Stamina, Ticket], ItemSources.SkipRaidMode, $"{Raid}_{stage}", () =>
        {
            raid.Take();
            DataSceneManager.Instance.KeepWonRaid(raid.Raid, stage);
            Hub.managerFeatureMain.PlayGame(TypeMode.RaidMode);
        });
    }

    /// <summary>In gems. False when the player can't pay.</summary>
    public bool Pay(int turns)
    {
        var raid = this;
        return Purchase.Try(new(TypeResourcesValue.Soul, turns * Price), ItemSources.BuyTurn + "raid", "", () => raid.Buy(turns));
    }

    void Change(int turns) => Account.TurnRaid[Raid] += turns;
}
