namespace Game;

/// <summary>Switches and numbers that can change without a new version.</summary>
[Asset]
public sealed class RemoteConfigValue : ITable
{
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
