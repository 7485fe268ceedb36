namespace Game;

public partial class DataCreatePlayer
{
    /// <summary>The newcomer has had all his gifts.</summary>
    public bool isClamNewPlayerGift => ObjectDataManager.Instance.currentPlayGiftData == null;
}
