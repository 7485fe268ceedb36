namespace Game;

/// <summary>Switches and numbers that can change without a new version.</summary>
public sealed class RemoteConfigValue : ITable
{
    /// <summary>Monsters of the campaign leave what their own tables say, not what the stage has.</summary>
    public bool EnableOldDropRateOld;

    /// <summary>The map of the very first battle, its hero and its boss. Where there are fewer, the last one holds.</summary>
    public int IndexMapTutorials;

    /// <summary>The menu marks the daily gift.</summary>
    public bool EnableFeatureStarterGift = true;
    public bool EnableFeaturePlayGift = true;
    public bool EnableFeatureRetensionGift = true;
    public bool EnableFeatureOnlineGift;
    /// <summary>After a battle.</summary>
    public bool EnableVideoAdsEndGame = true;
    /// <summary>Seconds between two videos of the menu.</summary>
    public int TimeBetweenShowAds = 300;

    void ITable.Load(TableTexts texts) => CSVReader.Read(texts.Main)[0].Fill(this);
}
