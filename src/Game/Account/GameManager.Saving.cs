namespace Game;

/// <summary>Records save themselves when a frame ends. After one of these calls, so do the clocks in them.</summary>
public partial class GameManager
{
    public void SaveDataAccount() => Preferences.WriteClocks();
    public void SaveDataPlayerCreated() => SaveDataAccount();
    public void SaveDataPlayer() => SaveDataAccount();
    public void SaveDataToLocal() => SaveDataAccount();
    public void SaveDataToLocalAllSlot() => SaveDataAccount();
}
