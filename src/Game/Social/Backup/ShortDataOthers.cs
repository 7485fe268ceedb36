namespace Game;

/// <summary>Values of a copy that have no record of their own in the save.</summary>
public sealed class ShortDataOthers
{
    /// <summary>The week of the arena, by hero slot.</summary>
    public List<int> ls = [];

    /// <summary>The spending rewards that were taken, as early copies had them.</summary>
    public List<int> la = [];

    /// <summary>The achievements and deeds of each hero, as early copies had them.</summary>
    public List<ListAchievement> lac = [];
    public List<AllTimeCounterData> tc = [];

    /// <summary>Money spent, in the dollar prices of the tables.</summary>
    public float mo;

    /// <summary>Marks, 1 or 0: has begun, likes the game, is in its group, may have its gift, sees no advertisements, may bet, has the starter package.</summary>
    public int ft, lfb, jfb, cr, ad, ub, ip;

    /// <summary>Members' packages bought today.</summary>
    public List<int> bip = [];

    /// <summary>The version of the game that made the copy.</summary>
    public int ve;

    /// <summary>The mark of the computer that made the copy.</summary>
    public string cm = "";

    /// <summary>Pumpkins of all heroes.</summary>
    public int pk;

    /// <summary>All other values as they are: numbers, and texts.</summary>
    public List<Mark> dm = [];
    public List<DataSaving> dl = [];

    public sealed class ListAchievement
    {
        /// <summary>By achievement, in the order of the table: 1 when it was claimed.</summary>
        public List<int> la = [];
    }

    public sealed class Mark
    {
        public string k = "";
        public int v;
    }

    static GameCounter Counter => GameCounter.Instance;

    /// <summary>Takes the values of the running game.</summary>
    public void SetData()
    {
        ve = UtilityGame.ConvertVersionToNumber(UtilityGame.GetVersion());
        cm = SaveCloudManager.Mark;
        ad = Number(Hub.removeAds);
        ft = Number(Preferences.Has(UtilityGame.FirstTime));
        ls = [.. Hub.dataCreatePlayer!.listPlayerCreated.Select(static (_, slot) => Preferences.Whole(UtilityGame.Session + slot))];
        mo = Counter.spentMoneyCounter.SpentMoney;
        var network = FBManager.Instance;
        (lfb, jfb, cr) = (Number(network.IsLike), Number(network.IsJoinGroup), Number(network.IsCanReceive));
        ub = Preferences.Whole(UtilityGame.UnlockBetFeature);
        ip = Number(Preferences.Has(UtilityGame.KeyIsBoughtStarterPackage));
        bip = Counter.buyItemPremiumUserData.listId;
        pk = Counter.allTimeAllSlotCounterData.PumkinScore;
        foreach (var key in Preferences.Keys("").Where(IsLoose))
            if (Preferences.Text(key) is { Length: > 0 } text) dl.Add(new() { key = key, value = text });
            else dm.Add(new() { k = key, v = Preferences.Whole(key) });
    }

    /// <summary>Puts the values back into the save and the running game.</summary>
    public void GetData()
    {
        if (ad != 0) Preferences.Set(UtilityGame.RemoveAds, UtilityGame.TRUE);
        if (ft != 0) Preferences.Set(UtilityGame.FirstTime, UtilityGame.TRUE);
        for (var slot = 0; slot < ls.Count; slot++) Preferences.Set(UtilityGame.Session + slot, ls[slot]);
        Counter.spentMoneyCounter.SpentMoney = mo;
        var network = FBManager.Instance;
        (network.IsLike, network.IsJoinGroup, network.IsCanReceive) = (lfb != 0, jfb != 0, cr != 0);
        Preferences.Set(UtilityGame.UnlockBetFeature, ub);
        if (ip != 0) Preferences.Set(UtilityGame.KeyIsBoughtStarterPackage, UtilityGame.TRUE);
        Counter.buyItemPremiumUserData.listId = bip;
        Counter.allTimeAllSlotCounterData.PumkinScore = pk;
        foreach (var mark in dm.Where(static mark => IsLoose(mark.k))) Preferences.Set(mark.k, mark.v);
        foreach (var text in dl.Where(static text => IsLoose(text.key))) Preferences.Set(text.key, text.value);
        // This computer's server may know the heroes as they were before.
        foreach (var key in Preferences.Keys(DataCreatePlayer.KeyKnownToOthers)) Preferences.Set(key, "");
        PutOldRecords();
    }

    /// <summary>The next start reads them like records of an old save.</summary>
    void PutOldRecords()
    {
        if (lac.FindLast(static hero => hero.la.Count > 0) is { } claimed)
            Preferences.SetRecord(GameManager.OldAchievements, new AchievementPrefData
            {
                achievementPrefs = claimed.la.ConvertAll(static mark => new AchievementPrefData.AchievementPref { isRewarded = mark != 0 }),
            });
        for (var slot = 0; slot < tc.Count; slot++) Preferences.SetRecord(GameManager.OldCounters(slot), tc[slot]);
    }

    static bool IsLoose(string key) => MachineSettings.Leaves(key) && !AllDataSaving.IsRecord(key);

    static int Number(bool value) => value ? UtilityGame.TRUE : UtilityGame.FALSE;
}
