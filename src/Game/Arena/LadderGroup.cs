namespace Game;

/// <summary>The game's own copy of the ladder group. For some minutes nothing else is read: a win has to stand in it.</summary>
public static class LadderGroup
{
    static string Key => UtilityGame.KeyGroupLadder + Hub.selectedSlotId;

    const int MostMarks = 2;

    /// <summary>Counted as the server counts it: each defeat once. A copy that can't be read stays as it is.</summary>
    public static void AddWin(string defeated) => Change(group =>
    {
        if (group.ldid.Contains(defeated)) return;
        group.ldid.Add(defeated);
        group.pdt.wi++;
    });

    public static void AddLoss() => Change(static group => group.pdt.wa = Math.Min(group.pdt.wa + 1, MostMarks));

    /// <summary>How the player stands. A win over this one counts at once, whether or not the server has answered.</summary>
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
