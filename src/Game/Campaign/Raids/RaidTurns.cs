namespace Game;

/// <summary>How often a raid may be played today: some turns are free, some cost gems.</summary>
public readonly record struct RaidTurns(int Raid)
{
    static DataCreatePlayer Account => GameManager.Instance.dataCreatePlayer!;

    static PremiumUserData Premium => ObjectDataManager.Instance.MyPremium;

    public int Left => Account.TurnRaid[Raid];

    /// <summary>On sale today.</summary>
    public int ToBuy => Math.Max(Premium.turnRaid - Account.TurnRaidBuy[Raid], 0);

    public static int Price => Premium.priceTurn;

    public void Take() => Change(-1);

    public void Buy(int turns)
    {
        Account.TurnRaidBuy[Raid] += turns;
        Change(turns);
    }

    void Change(int turns)
    {
        Account.TurnRaid[Raid] += turns;
        GameManager.Instance.SaveDataPlayerCreated();
    }
}
