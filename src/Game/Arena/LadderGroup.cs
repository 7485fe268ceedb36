namespace Game;

/// <summary>The game's own copy of the ladder group. For some minutes nothing else is read: a win has to stand in it.</summary>
public static class LadderGroup
{
    static string Key => UtilityGame.KeyGroupLadder + GameManager.Instance.selectedSlotId;

    /// <summary>Counted as the server counts it: each defeat once. A copy that can't be read stays as it is.</summary>
    public static void AddWin(string defeated)
    {
        if (Packed.Read<AllDataGroupMem>(Preferences.Text(Key)) is not { } group || group.ldid.Contains(defeated)) return;
        group.ldid.Add(defeated);
        group.pdt.wi++;
        Preferences.Set(Key, Packed.Write(group));
    }
}
