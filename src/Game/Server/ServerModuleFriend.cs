using static Game.ErrorCode;

namespace Game;

/// <summary>Asks the game server about duels. All heroes from there were checked by <see cref="OutsideHero"/>.</summary>
public sealed partial class ServerModuleFriend
{
    int newsAsked;

    static ServerManager Server => ServerManager.Instance;
    static string Me => Hub.currentDataPlayer?.GetPVPId() ?? "";

    public void GetDataBattlebyId(string id, Action<ErrorCode, DataPlayerInGamePlay?> told) =>
        Ask(Routes.DuelHero, (code, answer) =>
        {
            if (Records.TryRead<DataPlayerInGamePlay>(answer?.dt, out var hero)) OutsideHero.Check(hero);
            told(code == Success && hero == null ? Disconnect : code, hero);
        }, ("id", id));

    /// <summary>Answers with the number of all heroes found, and those of this page.</summary>
    public void GetListByName(string playerId, string name, int page, Action<ErrorCode, int, List<DataPlayerInGamePlay>> told) =>
        Ask(Routes.DuelSearch, (code, answer) =>
        {
            var found = code == Success ? Packed.Read<List<DataPlayerInGamePlay>>(answer!.dt) ?? [] : [];
            found.ForEach(OutsideHero.Check);
            told(code, found.Count == 0 ? 0 : answer!.ct, found);
        }, ("id", playerId), ("na", name), ("pg", $"{page}"));

    public void GetListOpponentDataByListId(List<string> listId, Action<ErrorCode, List<OpponentFightData>> told) =>
        AskOpponents(Routes.DuelHeroes, listId, told);

    /// <summary>Answers with the heroes whom the player has fought and doesn't follow.</summary>
    public void GetCurrentFightData(Action<ErrorCode, List<OpponentFightData>> told) =>
        AskOpponents(Routes.DuelScores, Hub.dataAccount!.duelMode.listFollower, told);

    static void AskOpponents(Route<DataResult> route, List<string> ids, Action<ErrorCode, List<OpponentFightData>> told) =>
        Ask(route, (code, answer) =>
        {
            var found = code == Success ? Packed.Read<List<OpponentFightData>>(answer!.dt) ?? [] : [];
            foreach (var opponent in found) OutsideHero.Check(opponent.df);
            told(code, found);
        }, ("id", Me), ("ids", Records.Write(ids)));

    public void GetScoreCurrentById(string id, string idEnemy, Action<ErrorCode, OpponentFightScore?> told) =>
        Ask(Routes.DuelScore, (code, answer) => told(code, code == Success ? Packed.Read<OpponentFightScore>(answer!.dt) : null),
            ("id", id), ("ide", idEnemy));

    public void UpdateResultToServer(string idEnemy, bool isWin, Action<ErrorCode>? told = null)
    {
        if (Hub.isTryingHero) return;
        Server.Tell(new(Routes.DuelResult, ("id_1", Me), ("id_2", idEnemy), ("id_win", isWin ? Me : idEnemy)), code => told?.Invoke((ErrorCode)code));
    }

    public void HideOther(string idEnemy, Action<ErrorCode>? told = null) =>
        Ask(Routes.DuelHide, (code, _) => told?.Invoke(code), ("id", Me), ("id_h", idEnemy));

    /// <summary>Answers with the time when the scores begin anew.</summary>
    public void GetTimeReset(Action<ErrorCode, string> told) =>
        Server.Ask(Routes.DuelReset, (code, answer) => told((ErrorCode)code, answer?.ti ?? ""));

    /// <summary>Answers with the time of the last fight against this hero. Only the latest question gets an answer.</summary>
    public void GetTimeLastBattle(string id, Action<ErrorCode, TimeDuel?> told)
    {
        var question = ++newsAsked;
        Server.Ask(Routes.DuelNews, (code, answer) =>
        {
            if (question == newsAsked) told(answer == null ? Server_Normal_Error : (ErrorCode)code, answer);
        }, ("id", id));
    }

    /// <summary>Nothing is asked for a hero on trial.</summary>
    static void Ask<T>(Route<T> route, Action<ErrorCode, T?> told, params ReadOnlySpan<(string Key, string Value)> form) where T : Answer
    {
        if (!Hub.isTryingHero) Server.Ask(route, (code, answer) => told((ErrorCode)code, answer), form);
    }
}
