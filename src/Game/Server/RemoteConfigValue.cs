namespace Game;

/// <summary>Switches and numbers that can change without a new version.</summary>
public sealed class RemoteConfigValue : ITable
{
    /// <summary>Monsters of the campaign drop what their own tables say, and not what that of the stage says.</summary>
    public bool EnableOldDropRateOld;

    /// <summary>The map of the very first battle, its hero and its boss. A number beyond the last one stands for that.</summary>
    public int IndexMapTutorials;

    /// <summary>The daily gift has a dot in the menu.</summary>
    public bool EnableFeatureStarterGift = true;
    public bool EnableFeaturePlayGift = true;
    public bool EnableFeatureRetensionGift = true;
    public bool EnableFeatureOnlineGift;
    /// <summary>Videos are offered after battles.</summary>
    public bool EnableVideoAdsEndGame = true;
    /// <summary>Seconds between two videos of the menu.</summary>
    public int TimeBetweenShowAds = 300;

    void ITable.Load(TableTexts texts) => CSVReader.Read(texts.Main)[0].Fill(this);
}
