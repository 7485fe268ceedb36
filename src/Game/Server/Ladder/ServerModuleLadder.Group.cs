/*
 * Answers from the stored copy while it is fresh, and otherwise asks the server and stores the
 * packed answer with the time. During maintenance a stored copy of any age will do. Either way
 * Tell checks the members, adds the made-up opponents and sorts before the caller gets the group.
 * The keys contain the selected slot, so each hero has his own copy.
 */
namespace Game;

/// <summary>The opponents of the season. For ten minutes the game reads its own copy, and notes wins in it.</summary>
public sealed partial class ServerModuleLadder
{
    public const int TIME_CACHE_GROUP = 600;

    static string Slot => $"{Hub.selectedSlotId}";
    static string TimeKey => UtilityGame.KeyTimeGetGroupDataLadder + Slot;
    static string GroupKey => UtilityGame.KeyGroupLadder + Slot;

    /// <summary>All members and made-up opponents. Those who aren't beaten yet come first.</summary>
    public void GetGroupData(string id, int currentSession, Action<ErrorCode, AllDataGroupMem?> told)
    {
        // If the copy can't be read, Kept deletes it and the server is asked despite the fresh
        // time.
        if (IsFresh && Kept() is { } kept)
        {
            Tell(ErrorCode.Success, kept);
            return;
        }
        // Remembered because the storage keys follow the current slot: a late answer would
        // otherwise overwrite another hero's copy.
        var slot = Hub.selectedSlotId;
        Server.Ask(Routes.LadderMembers, (code, answer) =>
        {
            // Another hero was selected meanwhile, and this isn't his group.
            if (slot != Hub.selectedSlotId) told(ErrorCode.Disconnect, null);
            else if (code == Answer.Good) Take(answer!);
            else if (code == (int)ErrorCode.Maintain && Kept() is { } old) Tell(ErrorCode.Success, old);
            else told((ErrorCode)code, null);
        }, ("id", id));

        void Take(DataLadderResult answer)
        {
            var group = Packed.Read<AllDataGroupMem>(answer.dt);
            // Stores the text as received, without made-up opponents, so they aren't added twice
            // when the copy is read. An unreadable answer leaves the older copy in place.
            if (group != null) Keep(answer);
            Tell(group == null ? ErrorCode.Disconnect : ErrorCode.Success, group);
        }

        void Tell(ErrorCode code, AllDataGroupMem? group)
        {
            if (group != null)
            {
                foreach (var member in group.ldtu) OutsideHero.Check(member);
                SortAllGroupData(AddBotData(group, currentSession));
            }
            told(code, group);
        }
    }

    /// <summary>The next look asks the server again.</summary>
    public static void ForgetGroup() => Preferences.Delete(TimeKey);

    /// <summary>A new season has other made-up opponents.</summary>
    public static void ForgetStrangers() => Preferences.Delete(BotsKey);

    /// <summary>
    /// A negative age, after the clock was set back, counts as stale; so does an age of exactly 600
    /// seconds.
    /// </summary>
    static bool IsFresh =>
        Records.TryRead<TimeInGame>(Preferences.Text(TimeKey), out var time)
        && (Clock.Local - time.DateTime).TotalSeconds is >= 0 and < TIME_CACHE_GROUP;

    /// <summary>
    /// Doesn't look at the age, so the copy still serves after ForgetGroup, which deletes only the
    /// time.
    /// </summary>
    static AllDataGroupMem? Kept()
    {
        if (!Preferences.Has(GroupKey)) return null;
        var group = Packed.Read<AllDataGroupMem>(Preferences.Text(GroupKey));
        if (group == null) Preferences.Delete(GroupKey);
        return group;
    }

    static void Keep(DataLadderResult answer)
    {
        Preferences.Set(GroupKey, answer.dt);
        Preferences.SetRecord(TimeKey, new TimeInGame(Clock.Local));
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.numTurnBattleLadder = answer.tr;
    }

    /// <summary>
    /// Each unbeaten member swaps with the first beaten one before him: beaten A, beaten B,
    /// unbeaten C become C, B, A. Unbeaten members keep their order, beaten ones may not.
    /// </summary>
    static void SortAllGroupData(AllDataGroupMem group)
    {
        var members = group.ldtu;
        for (var i = 0; i < members.Count; i++)
            for (var j = 0; j < i; j++)
                if (!IsBeaten(members[i]) && IsBeaten(members[j])) (members[i], members[j]) = (members[j], members[i]);

        bool IsBeaten(DataUser member) => group.ldid.Contains(member.dtl.id);
    }
}
