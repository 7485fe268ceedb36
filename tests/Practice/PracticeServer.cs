/// <summary>Answers as a game server would, and remembers what it was told.</summary>
public sealed class PracticeServer : IFightServer
{
    public readonly List<string> Told = [];

    /// <summary>What it answers to reports, and the season it tells.</summary>
    public int Code = Answer.Good, Season;
    public OpponentFightScore? Score;

    public bool isMaintain { get; set; }

    public void SendEndBattle(EndBattleData record) => Told.Add($"arena {record.na} {record.wel}");

    public void UpdateWinLose(WinLoseUpdate report, Action<int> told)
    {
        Told.Add($"ladder {report.did}");
        told(Code);
    }

    public void GetTimeEndLadder(Action<int, int> told) => told(Code, Season);
    public void GetScoreCurrentById(string id, string idEnemy, Action<int, OpponentFightScore?> told) => told(Code, Score);
    public void UpdateResultToServer(string idEnemy, bool isWin) => Told.Add($"duel {idEnemy} {isWin}");
}
