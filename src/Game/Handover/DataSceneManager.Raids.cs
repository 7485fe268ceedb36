namespace Game;

/// <summary>Raids. A won one waits on the disk until the menu has paid it: no end of the program takes it away.</summary>
public partial class DataSceneManager
{
    const string KeyWonRaid = "RaidWon";
    const int MostStages = 1000;

    /// <summary>The raid that was chosen last, and its stage.</summary>
    public int idModeRaid, idStageRaid;

    public bool isWinRaid => Preferences.Has(KeyWonRaid);

    public (int Raid, int Stage) WonRaid => Math.DivRem(Preferences.Whole(KeyWonRaid), MostStages);

    public void KeepWonRaid(int raid, int stage) => Preferences.Set(KeyWonRaid, raid * MostStages + stage);
    public void ForgetWonRaid() => Preferences.Delete(KeyWonRaid);
}
