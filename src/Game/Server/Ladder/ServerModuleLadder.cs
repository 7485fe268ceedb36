namespace Game;

/// <summary>Asks the game server about the ladder, and keeps copies of the answers.</summary>
public sealed partial class ServerModuleLadder : Component
{
    static ServerManager Server => ServerManager.Instance;

    /// <summary>Sends the hero as others meet him: a <see cref="DataPlayerInGamePlay"/> as text. Does nothing while a hero is on trial.</summary>
    public void UpdateDataPlayer(string data, Action<int> told)
    {
        if (!Hub.isTryingHero)
            Server.Ask(Routes.LadderSnapshot, (code, _) => told(code), ("dt", StringCompressor.CompressString(data)));
    }

    /// <summary>Sends the result of a fight: a <see cref="WinLoseUpdate"/> as text. Does nothing while a hero is on trial.</summary>
    public void UpdateWinLose(string data, Action<int> told)
    {
        if (Hub.isTryingHero) return;
        Server.Tell(new(Routes.LadderResult, ("dt", data)) { isShielded = true }, code =>
        {
            if (code == (int)ErrorCode.Server_User_Not_Exist) ForgetGroup();
            told(code);
        });
    }

    public void GetTimeEndLadder(Action<int, TimeAndSesionLadder?> told) =>
        Server.Ask(Routes.LadderTime, (code, answer) =>
        {
            if (code == Answer.Good) Hub.dataAccount?.dataEventLadder.BeginSeason(answer!.ss);
            told(code, code == Answer.Good ? answer : null);
        });

    /// <summary>Answers with the prize of the last season: a <see cref="PlayerRewardLadder"/> as text.</summary>
    public void GetRewardedLadder(string id, Action<int, string> told) =>
        Server.Ask(Routes.LadderReward, (code, answer) => told(code, answer?.dt ?? ""), ("id", id));

    public void GetAllRewardedLadder(Action<int, AllRewardLadder?> told) =>
        Server.Ask(Routes.LadderRewards, (code, answer) => told(code, code == Answer.Good ? answer : null));

    /// <summary>Asks whether the player took part in the last season. His id is sent without the mark of the paid edition.</summary>
    public void CheckOnLadderBefore(string id, Action<int> told) =>
        Server.Ask(Routes.LadderBefore, (code, _) => told(code), ("id", id.Replace("b", "")));

    /// <summary>Always asks the server, as boards change quickly.</summary>
    public void GetLeaderBoardLadder(Action<int, DataLeaderBoardTabResult?> told) =>
        Server.Ask(Routes.LadderBoard, (code, answer) =>
        {
            var board = code == Answer.Good ? Packed.Read<DataLeaderBoardTabResult>(answer!.dt) : null;
            told(code == Answer.Good && board == null ? Answer.Disconnected : code, board);
        });
}
