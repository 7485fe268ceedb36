namespace Game;

/// <summary>The game's own copy of the hero's ladder group. It is shown for some minutes before the server is asked again, so new wins go in here, too.</summary>
public static class LadderGroup
{
    static string Key => UtilityGame.KeyGroupLadder + Hub.selectedSlotId;

    const int MostMarks = 2;

    /// <summary>Counts a win as the server does. A copy that can't be read stays as it is.</summary>
    public static void AddWin(string defeated) => Change(group =>
    {
        if (group.ldid.Contains(defeated)) return;
        group.ldid.Add(defeated);
        group.pdt.wi++;
    });

    public static void AddLoss() => Change(static group => group.pdt.wa = Math.Min(group.pdt.wa + 1, MostMarks));

    /// <summary>The player's standing. A win over `defeated` counts at once, even if the server hasn't answered yet.</summary>
    public static DataLadder? StandingAfter(string? defeated)
    {
        if (Packed.Read<AllDataGroupMem>(Preferences.Text(Key)) is not { } group) return null;
        if (defeated != null && !group.ldid.Contains(defeated)) group.pdt.wi++;
        return group.pdt;
    }

    static void Change(Action<AllDataGroupMem> change)
    {
        if (Packed.Read<AllDataGroupMem>(Preferences.Text(Key)) is not { } group) return;
        change(group);
        Preferences.Set(Key, Packed.Write(group));
    }
}
