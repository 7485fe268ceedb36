/*
 * Lets fights report results and ask for scores without naming the server behind them. Callers go
 * through `FightServer.Instance`, which hands out the `IFightServer` held in the application's
 * state. The default one passes its calls to `ServerManager` or its ladder and friend modules, and
 * turns their answers into a plain code plus a value.
 */
namespace Game;

/// <summary>What fights between heroes ask the game server, and tell it. All answers begin with the result code.</summary>
public interface IFightServer
{
    bool isMaintain { get; }

    void SendEndBattle(EndBattleData record);

    void UpdateWinLose(WinLoseUpdate report, Action<int> told);

    /// <summary>Answers with the number of the ladder's season.</summary>
    void GetTimeEndLadder(Action<int, int> told);

    void GetScoreCurrentById(string id, string idEnemy, Action<int, OpponentFightScore?> told);

    void UpdateResultToServer(string idEnemy, bool isWin);
}

/// <summary>The real game server.</summary>
public sealed class FightServer : IFightServer
{
    sealed class Holder
    {
        public IFightServer Server = new FightServer();
    }

    public static IFightServer Instance
    {
        get => Application.State<Holder>().Server;
        // Replaces the server for whoever reads `Instance` afterwards; a reference taken earlier
        // still leads to the old one.
        set => Application.State<Holder>().Server = value;
    }

    static ServerModuleLadder Ladder => ServerManager.Instance.ModuleLadder;
    static ServerModuleFriend Duels => ServerManager.Instance.ModuleFriend;

    public bool isMaintain => ServerManager.Instance.isMaintain;
    public void SendEndBattle(EndBattleData record) => ServerManager.Instance.SendEndBattle(record, null, isNoti: true);
    public void UpdateWinLose(WinLoseUpdate report, Action<int> told) => Ladder.UpdateWinLose(Records.Write(report), told);
    /// <summary>
    /// Without times the season is told as 0, so the code has to be checked before the number is
    /// used.
    /// </summary>
    public void GetTimeEndLadder(Action<int, int> told) => Ladder.GetTimeEndLadder((code, times) => told(code, times?.ss ?? 0));
    public void GetScoreCurrentById(string id, string idEnemy, Action<int, OpponentFightScore?> told) =>
        Duels.GetScoreCurrentById(id, idEnemy, (code, score) => told((int)code, score));
    public void UpdateResultToServer(string idEnemy, bool isWin) => Duels.UpdateResultToServer(idEnemy, isWin);
}
