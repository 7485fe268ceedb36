namespace Game;

/// <summary>Packages that pay gems, or skip tickets, as a hero grows.</summary>
[Table("Data/GrowUpData")]
public sealed class DataGrowUp : ITable
{
    public List<GrowUpData> growUpDatas = [];

    void ITable.Load(TableTexts texts) =>
        growUpDatas = [.. texts.Numbered().Select((text, id) => new GrowUpData(id, CSVReader.Read(text)))];
}

/// <summary>A package is bought for each hero anew. Only members from a certain tier on can buy it.</summary>
public sealed class GrowUpData(int id, List<TableRow> rows)
{
    /// <summary>The hero for whom a package was ordered last: he gets it, whoever is selected when the payment arrives.</summary>
    const string KeyBuyer = "GrowUpBuyer";

    public readonly int id = id;
    public readonly List<GrowUpRewardData> listRewardData = [.. rows.Select((row, reward) => new GrowUpRewardData(reward, row))];

    /// <summary>In US dollars.</summary>
    public readonly float price = rows[0].Float("price");
    readonly string idStore = rows[0].Text("android_id");

    public TypePremiumUser MemberRequired => id == 0 ? TypePremiumUser.Gold : TypePremiumUser.Platium;

    static DataPlayer? Buyer => Hub.GetDataCreatePlayerInfo(Preferences.Whole(KeyBuyer))?.dataPlayer ?? Hub.currentDataPlayer;

    string SeenKey => id == 0 ? UtilityGame.KeyIsSeenGrowUpPackage : UtilityGame.KeyIsSeenGrowUpPackageSkip;

    public bool IsSeen
    {
        get => Preferences.Whole(SeenKey) == UtilityGame.TRUE;
        set => Preferences.Set(SeenKey, value ? UtilityGame.TRUE : UtilityGame.FALSE);
    }

    public bool IsOwnedBy(DataPlayer? hero) => (id == 0 ? hero?.isBoughtGrowUpPackage : hero?.isBoughtGrowUpPackageSkip) == true;

    public bool IsOwned => IsOwnedBy(Hub.currentDataPlayer);
    public bool IsCanBuy => !IsOwned && GameCounter.Instance.GetAccumulateSpentLevel() >= (int)MemberRequired;

    List<int>? Claimed => id == 0 ? Hub.currentDataPlayer?.claimedGrowUpPackageId : Hub.currentDataPlayer?.claimedGrowUpPackageSkipId;

    public bool IsClaimed(GrowUpRewardData reward) => Claimed?.Contains(reward.id) == true;
    public bool IsClaimable(GrowUpRewardData reward) => IsOwned && !IsClaimed(reward) && Hub.HeroLv.Lv + 1 >= reward.level;
    public bool HasPaidAll => listRewardData.TrueForAll(IsClaimed);
    public bool HasGift => IsOwned && listRewardData.Exists(IsClaimable);

    public Product Product => new(idStore, () => Localize.Text($"grow_up_{id}"), price, static () => new(), "grow_up", $"{id}")
    {
        PaysLater = true,
        IsOwned = () => IsOwnedBy(Buyer),
        Bought = _ =>
        {
            Receive(Buyer);
            Hub.PostEvent(EventID.BuyGrowUpSuccess, id);
        },
    };

    public void Buy()
    {
        Preferences.Set(KeyBuyer, Hub.selectedSlotId);
        Product.Buy();
    }

    /// <summary>The hero owns the package from now on, bought or from a gift code.</summary>
    public void Receive(DataPlayer? hero)
    {
        if (hero == null) return;
        if (id == 0) hero.isBoughtGrowUpPackage = true;
        else hero.isBoughtGrowUpPackageSkip = true;
    }

    /// <summary>Pays what one level brings, and marks it in the same save.</summary>
    public bool Claim(GrowUpRewardData reward)
    {
        if (!IsClaimable(reward)) return false;
        const string source = ItemSources.ShopMoney + "grow_up";
        if (!Ledger.AddResource(reward.item, source, $"{id}_{reward.id}", isBuy: true)) return false;
        Claimed!.Add(reward.id);
        return true;
    }
}

/// <summary>What one level brings.</summary>
public sealed class GrowUpRewardData(int id, TableRow row)
{
    public readonly int id = id;

    /// <summary>Counts from 1, as players read it.</summary>
    public readonly int level = row.Int("level");
    public readonly Item item = row.Read("item", cell => new Item(cell));
}
