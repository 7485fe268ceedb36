using static Game.ErrorCode;

namespace Game;

/// <summary>What a player hears of a result.</summary>
public partial class ServerManager
{
    /// <summary>The server is being worked on. Until it says otherwise nobody looks for opponents.</summary>
    public bool isMaintain;

    /// <summary>Ends the waiting, and tells what went wrong. Without an opponent the arena goes on by itself.</summary>
    public void GetErrorCode(int er)
    {
        var code = (ErrorCode)er;
        if (code == None_Enemy) return;
        if (code == Success) EndMaintenance();
        if (code == Maintain) isMaintain = true;
        if (code == Change_Name) AskForOtherName();
        PopupManager.Instance.CloseWaiting(code == Success ? null : () => PopupManager.Instance.OpenNotification(code switch
        {
            Maintain => Localize.Text("server_maintain"),
            Change_Name => UtilityGame.ChangeName,
            Disconnect => Localize.Text("disconnect_server"),
            _ => Localize.Text("not_found"),
        }));
    }

    void EndMaintenance()
    {
        if (!isMaintain) return;
        isMaintain = false;
        GetTimeArena();
    }

    static void AskForOtherName()
    {
        if (Hub.currentDataPlayer is not { } hero) return;
        hero.isRequireChangeName = true;
    }
}
