using static Game.UtilityGame;

namespace Game;

/// <summary>Whoever plays on two computers hears in time what keeps them apart, and a dot on his profile remembers it.</summary>
public sealed partial class SaveCloudManager
{
    /// <summary>There while copies don't get into the folder that other computers read: 0 until the player has heard of it.</summary>
    public const string KeyStaysHere = "CopyStaysHere";

    /// <summary>Seconds between two looks for a copy that has come while the game was open.</summary>
    const double LookEach = 15;

    double mayLookAt;

    public static bool StaysHere => Preferences.Has(KeyStaysHere);

    [Dot(TypeWindowInMainMenu.Login)]
    static bool ComputersPart() => WhyApart != null;

    /// <summary>The key of a text.</summary>
    public static string? WhyApart => !Hub.IsCorrectAccount() ? "heroes_of_another" : MayFetch ? "other_copy_waits" : StaysHere ? "no_copy_gets_through" : null;

    /// <summary>Where the last copy has got to.</summary>
    static void Note(bool staysHere, bool isAuto)
    {
        if (!staysHere) Preferences.Delete(KeyStaysHere);
        else if (!isAuto || !StaysHere) Preferences.Set(KeyStaysHere, isAuto ? FALSE : TRUE);
    }

    /// <summary>Each second. Fights and open windows aren't disturbed.</summary>
    void TellInQuiet()
    {
        if (!Popups.isQuiet()) return;
        if (OtherCopy != 0 && !isToldOfOther && SceneMainMenu.NoticedCopy != OtherCopy) SceneMainMenu.Instance.NoticeRestore();
        else if (Preferences.Whole(KeyStaysHere, TRUE) == FALSE)
        {
            Preferences.Set(KeyStaysHere, TRUE);
            Popups.OpenNotification(Localize.Text("copies_stay_here", Names.AsWritten(TravelFolder.Now)), isYesNo: false);
        }
        else if (Clock.Real >= mayLookAt && turns.Count == 0 && IsRenewing && Seal.IsMade && Played.IsAttended) LookForOther();
    }

    /// <summary>He may have played elsewhere while the game stood open here.</summary>
    void LookForOther()
    {
        mayLookAt = Clock.Real + LookEach;
        InTurn(end => ServerManager.Instance.RestoreData(Seal.Place, (_, copy) =>
        {
            if (copy is { dt: not "" } && copy.vd != Preferences.Whole(KeyVersionDataBackup) && !IsOwn(copy))
            {
                other = copy;
                Preferences.Set(KeyEnableRestore, FALSE);
            }
            end();
        }));
    }
}
