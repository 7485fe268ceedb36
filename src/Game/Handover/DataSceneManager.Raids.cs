namespace Game;

/// <summary>
/// Raids. A won one waits on the disk until the menu has paid the hero who has fought it:
/// no end of the program takes it away.
/// </summary>
public partial class DataSceneManager
{
    const string Won = "RaidWon";
    const int MostStages = 1000;

    /// <summary>Each hero has a promise of his own.</summary>
    static string KeyWonRaid => KeyOf(Hub.selectedSlotId);

    /// <summary>The first slot's is older than those of the others.</summary>
    static string KeyOf(int slotId) => slotId > 0 ? $"{Won}{slotId}" : Won;

    /// <summary>The raid that was chosen last, and its stage.</summary>
    public int idModeRaid, idStageRaid;

    /// <summary>By raid: the stage that was fought last.</summary>
    readonly Dictionary<int, int> lastStages = [];

    public int? LastStage(int raid) => lastStages.TryGetValue(raid, out var stage) ? stage : null;

    public void ChooseRaid(int raid, int stage) => (idModeRaid, idStageRaid, lastStages[raid]) = (raid, stage, stage);

    public bool isWinRaid => Preferences.Has(KeyWonRaid);

    public (int Raid, int Stage) WonRaid => Math.DivRem(isRaidGiftTaken ? ~Promise : Promise, MostStages);

    /// <summary>The battle has given what a video brings: the menu doesn't offer it again.</summary>
    public bool isRaidGiftTaken => Promise < 0;

    /// <summary>The complement, once the gift was taken.</summary>
    static int Promise => Preferences.Whole(KeyWonRaid);

    public void KeepWonRaid(int raid, int stage, bool isGiftTaken = false)
    {
        var promise = raid * MostStages + stage;
        Preferences.Set(KeyWonRaid, isGiftTaken ? ~promise : promise);
    }

    public void ForgetWonRaid() => Preferences.Delete(KeyWonRaid);

    /// <summary>The hero of that slot has gone for good.</summary>
    public static void ForgetWonRaid(int slotId) => Preferences.Delete(KeyOf(slotId));
}
