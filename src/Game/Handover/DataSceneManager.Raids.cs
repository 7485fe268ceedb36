namespace Game;

/// <summary>
/// Raids. A won raid is noted in the save until the menu has paid it to the hero who fought,
/// so it isn't lost when the program ends.
/// </summary>
public partial class DataSceneManager
{
    const string Won = "RaidWon";
    const int MostStages = 1000;

    /// <summary>The key of the note, for each hero another one.</summary>
    static string KeyWonRaid => KeyOf(Hub.selectedSlotId);

    /// <summary>The first slot has the key of versions with a single hero.</summary>
    static string KeyOf(int slotId) => slotId > 0 ? $"{Won}{slotId}" : Won;

    /// <summary>The raid that was chosen last, and its stage.</summary>
    public int idModeRaid, idStageRaid;

    /// <summary>The stage that each hero has fought last, by raid. Who was born again begins anew here, too.</summary>
    readonly Dictionary<(int Slot, int? Rebirths, int Raid), int> lastStages = [];

    public int? LastStage(int raid) => lastStages.TryGetValue(Own(raid), out var stage) ? stage : null;

    public void ChooseRaid(int raid, int stage) => (idModeRaid, idStageRaid, lastStages[Own(raid)]) = (raid, stage, stage);

    static (int, int?, int) Own(int raid) => (Hub.selectedSlotId, Hub.currentDataPlayer?.rebirthLevel, raid);

    public bool isWinRaid => Preferences.Has(KeyWonRaid);

    public (int Raid, int Stage) WonRaid => Math.DivRem(isRaidGiftTaken ? ~Promise : Promise, MostStages);

    /// <summary>The battle has handed out the gift for the video, so the menu doesn't offer it again.</summary>
    public bool isRaidGiftTaken => Promise < 0;

    /// <summary>The noted raid. Negative, as its complement, once the gift for the video was taken.</summary>
    static int Promise => Preferences.Whole(KeyWonRaid);

    public void KeepWonRaid(int raid, int stage, bool isGiftTaken = false)
    {
        var promise = raid * MostStages + stage;
        Preferences.Set(KeyWonRaid, isGiftTaken ? ~promise : promise);
    }

    public void ForgetWonRaid() => Preferences.Delete(KeyWonRaid);

    /// <summary>Drops the note of a deleted hero.</summary>
    public static void ForgetWonRaid(int slotId) => Preferences.Delete(KeyOf(slotId));
}
