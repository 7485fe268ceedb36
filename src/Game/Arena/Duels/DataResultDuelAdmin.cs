namespace Game;

/// <summary>Two heroes who have met in fights of teams, and how often each has won.</summary>
public sealed class DataResultDuelAdmin(DataPlayerInGamePlay first, DataPlayerInGamePlay second)
{
    sealed class Kept
    {
        public readonly List<DataResultDuelAdmin> Results = [];
    }

    /// <summary>All of them since the game was started. Nobody else hears of it.</summary>
    public static List<DataResultDuelAdmin> All => Application.State<Kept>().Results;

    public DataPlayerInGamePlay player1 => first;
    public DataPlayerInGamePlay player2 => second;
    public readonly OpponentFightScore score = new() { id_1 = first.id, id_2 = second.id };

    /// <summary>The two may have met before, on the same sides or on the others.</summary>
    public static DataResultDuelAdmin Of(DataPlayerInGamePlay first, DataPlayerInGamePlay second)
    {
        var known = All.Find(pair => (pair.player1.id, pair.player2.id) == (first.id, second.id) || (pair.player1.id, pair.player2.id) == (second.id, first.id));
        if (known == null) All.Add(known = new(first, second));
        return known;
    }
}
