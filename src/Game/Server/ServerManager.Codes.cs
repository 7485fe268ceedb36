using static Game.ErrorCode;

namespace Game;

/// <summary>Tells the player what a result code means.</summary>
public partial class ServerManager
{
    /// <summary>The server is being worked on. Until it says otherwise the arena is closed.</summary>
    public bool isMaintain;

    /// <summary>Ends the waiting and tells the player what is wrong. When only an opponent is missing, the arena makes one up.</summary>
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
