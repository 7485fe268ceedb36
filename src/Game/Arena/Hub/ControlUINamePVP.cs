using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>Asks for the name under which other players meet the hero. Each name exists once.</summary>
public sealed class ControlUINamePVP : AnimatorPanel
{
    public const int MaxLetter = 15;

    public TextBox txtNamePVP = null!;
    public Label txtNotification = null!;

    Action? again;

    static ServerManager Server => ServerManager.Instance;

    /// <summary>Typing takes away what was wrong with the last name.</summary>
    protected override void OnCreated() => txtNamePVP.Changed.Add(this, () => txtNotification.Text = "");

    public static bool MayBe(string name) => name.Length <= MaxLetter && UtilityGame.IsNameValid(name);

    /// <param name="again">Runs when the hero has his name.</param>
    public void Ask(Action again)
    {
        this.again = again;
        var name = Hub.currentDataPlayer!.Name;
        txtNamePVP.Value = MayBe(name) ? name : "";
        txtNotification.Text = "";
        Navigator.OpenPopupAndCloseParent(InputNamePVP);
    }

    public void OnSubmitName()
    {
        var name = txtNamePVP.Value.Trim();
        txtNotification.Text = UtilityGame.IsNameValid(name) ? "" : UtilityGame.NameInvalid;
        if (txtNotification.Text != "") return;
        var staysHere = Navigator.StaysHere();
        Server.StartWaiting();
        Server.CheckRequiredChangeName(Hub.currentDataPlayer!.GetPVPId(), name, code =>
        {
            Server.StopWaiting();
            if (!staysHere()) return;
            if (code == Answer.Good) Take(name);
            else if (code == (int)ErrorCode.Change_Name) txtNotification.Text = UtilityGame.NameExisted;
            // The player was told already when the server doesn't answer.
            else if (code != Answer.Disconnected) Server.GetErrorCode(code);
        });
    }

    void Take(string name)
    {
        Register(name);
        Close();
        again?.Invoke();
    }

    /// <summary>The server has accepted the name.</summary>
    public static void Register(string name)
    {
        Hub.TakeName(name);
        Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        Server.SendEndBattle(EndBattleData.Of(Hub.currentDataPlayer!), null, isNoti: false);
    }
}
