/*
 * Turns the outcome of a fight into data for the matching result screen. Each public method packs
 * its own kind of data and ends in Open, which does nothing if that screen is missing.
 */
namespace Game;

/// <summary>The result screens of fights between heroes.</summary>
public partial class ControlUIPVP
{
    public ControlUIWinLosePVP? controlWinLosePVP;
    public ControlUIWinLoseLadder? controlWinLoseLadder;
    public ControlUIWinLoseAutoMode? controlWinLoseAutoMode;
    public ControlUIWinLoseRaidBotEvent? controlUIWinLoseRaidBotEvent;

    public void UpdateWinLose(DataWinLosePVP result) => Open(controlWinLosePVP, result);

    public void UpdateWinLoseLadder(bool isWin, int ladderPoint) =>
        Open(controlWinLoseLadder, new DataWinLoseLadder(isWin, ladderPoint));

    public void UpdateWinLoseEventRaid(bool isWin) => Open(controlUIWinLoseRaidBotEvent, new DataWinLoseRaidBot(isWin));

    /// <summary>Without a score from the server, this duel counts as the first one.</summary>
    public void UpdateWinLoseAutoMode(string idWin, DataPlayerInGamePlay player, DataPlayerInGamePlay friend, OpponentFightScore? scoreData)
    {
        var score = scoreData ?? new() { id_1 = player.id, id_2 = friend.id };
        // An idWin that belongs to neither hero leaves the score as it is.
        if (idWin == player.id || idWin == friend.id) score.AddWin(idWin);
        // Only a score that came from outside is put back into duelMode; one made here is just
        // shown.
        if (scoreData != null) Hub.dataAccount!.duelMode.ReplaceResultNoti(score);
        // The score may list the friend first: with his id in id_1, win_1 = 2 and win_2 = 5, me is
        // 5 and other is 2.
        var (me, other) = score.id_1 == friend.id ? (score.win_2, score.win_1) : (score.win_1, score.win_2);
        Open(controlWinLoseAutoMode, new DataWinLoseDuel(idWin, player, friend, me, other));
    }

    void Open(VersusResult? result, DataWinLose data)
    {
        if (result == null) return;
        (controlUIWinLose, dialogWinLose) = (result, result.panel);
        // The screen isn't passed along here, so both fields above must be set first.
        SetValueWinLose(data);
        OpenWinLoseDialog();
    }
}
