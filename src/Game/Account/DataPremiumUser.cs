using static Game.ResourcesFolderPath;

namespace Game;

/// <summary>The rights of premium players, by tier.</summary>
[Asset]
public sealed class DataPremiumUser : ITable
{
    public List<PremiumUserData> premiumUserDatas = [];

    void ITable.Load(TableTexts texts) => premiumUserDatas = [.. CSVReader.Read(texts.Main).Select(row => row.Record<PremiumUserData>())];
}

public sealed class PremiumUserData
{
    public int id;

    /// <summary>Survival turns on sale each day, and the souls that one costs.</summary>
    public int turnSurvivalBuy, turnSurvivalPrice;

    /// <summary>The same for each raid.</summary>
    [Column("turnRaidBuy")] public int turnRaid;
    [Column("turnPrice")] public int priceTurn;

    /// <summary>Battles of a stage that may be skipped each day, on top of the stage's own.</summary>
    public int extraSkip;

    /// <summary>Materials that battles leave come so many times.</summary>
    public int multiplierLootMaterials;

    /// <summary>What the player gets for what he has found.</summary>
    public ItemGroup Loot(Dictionary<TypeResources, Dictionary<int, int>> found)
    {
        var loot = new ItemGroup();
        foreach (var (kind, items) in found)
            foreach (var (id, quantity) in items)
            {
                var most = kind == TypeResources.Materials ? Math.Min((long)quantity * multiplierLootMaterials, int.MaxValue) : quantity;
                loot.allItem.Add(new(kind, id, (int)most));
            }
        return loot;
    }
}

public partial class ObjectDataManager
{
    public DataPremiumUser premiumuserData => Table(ref field, static from => from.LoadPremiumUserData());
    public List<PremiumUserData> premiumUserDatas => premiumuserData?.premiumUserDatas ?? [];

    /// <summary>The rights of this player.</summary>
    public PremiumUserData MyPremium =>
        GetPremiumUser((TypePremiumUser)Math.Max(
            (int)GameManager.Instance.dataCreatePlayer!.lastPremiumUser, (int)GameCounter.Instance.LastPremiumUser));

    /// <summary>Beyond the table it is the last tier.</summary>
    public PremiumUserData GetPremiumUser(TypePremiumUser tier) => premiumUserDatas[Math.Clamp((int)tier, 0, premiumUserDatas.Count - 1)];
}

public sealed partial class LoadResourceController
{
    public DataPremiumUser? LoadPremiumUserData() => Load<DataPremiumUser>(FORDER_DATA, "PremiumUsersData");
}
