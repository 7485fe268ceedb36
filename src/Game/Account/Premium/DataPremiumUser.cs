/*
 * Reads the premium tiers and the list of their rights from two CSV texts, and picks the tier that
 * applies to the player. MyPremium takes the higher of the saved tier and GameCounter's, and
 * GetPremiumUser turns it into a row.
 */
namespace Game;

/// <summary>The rights of premium players, by tier.</summary>
[Table("Data/PremiumUsersData")]
public sealed class DataPremiumUser : ITable
{
    public List<PremiumUserData> premiumUserDatas = [];

    /// <summary>Those that are told, in their order.</summary>
    public List<PremiumUserLocalize> premiumLocalizeDatas = [];

    void ITable.Load(TableTexts texts)
    {
        // The order of rows matters: a tier is used as an index, not compared with the row's id.
        // With 7 rows, tier 9 gives the row at index 6.
        premiumUserDatas = [.. CSVReader.Read(texts.Main).Select(row => new PremiumUserData(row))];
        premiumLocalizeDatas = [.. CSVReader.Read(texts["Rights"]).Select(row => row.Record<PremiumUserLocalize>())];
    }
}

public partial class ObjectDataManager
{
    public DataPremiumUser premiumuserData => Table(ref field, static from => from.LoadPremiumUserData());
    /// <summary>
    /// Empty when there is no table, but GetPremiumUser needs at least one row.
    /// </summary>
    public List<PremiumUserData> premiumUserDatas => premiumuserData?.premiumUserDatas ?? [];
    public List<PremiumUserLocalize> premiumUserLocalizes => premiumuserData?.premiumLocalizeDatas ?? [];

    /// <summary>The rights of this player.</summary>
    public PremiumUserData MyPremium =>
        GetPremiumUser((TypePremiumUser)Math.Max(
            (int)Hub.dataCreatePlayer!.lastPremiumUser, (int)GameCounter.Instance.LastPremiumUser));

    /// <summary>Beyond the table it is the last tier.</summary>
    public PremiumUserData GetPremiumUser(TypePremiumUser tier) => premiumUserDatas[Math.Clamp((int)tier, 0, premiumUserDatas.Count - 1)];
}

public sealed partial class LoadResourceController
{
    public DataPremiumUser? LoadPremiumUserData() => Load<DataPremiumUser>();
}
