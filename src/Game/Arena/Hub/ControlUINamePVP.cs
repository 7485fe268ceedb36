using static Game.TypeWindowInMainMenu;

namespace Game;

/// <summary>The name under which others meet a hero. Nobody has the same.</summary>
public sealed class ControlUINamePVP : AnimatorPanel
{
    public const int MaxLetter = 15;

    public TextBox txtNamePVP = null!;
    public Label txtNotification = null!;

    Action? again;

    static ServerManager Server => ServerManager.Instance;

    /// <summary>What was wrong with the last name isn't said of the next one.</summary>
    protected override void OnCreated() => txtNamePVP.Changed.Add(this, () => txtNotification.Text = "");

    public static bool MayBe(string name) => name.Length <= MaxLetter && UtilityGame.IsNameValid(name);

    /// <param name="again">Goes on where the name was missing.</param>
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
            // That nobody answers was told already.
            else if (code != Answer.Disconnected) Server.GetErrorCode(code);
        });
    }

    void Take(string name)
    {
        Register(name);
        Close();
        again?.Invoke();
    }

    /// <summary>From now on others meet him under it.</summary>
    public static void Register(string name)
    {
        Hub.TakeName(name);
        Hub.controlUpdatePlayerData.CheckAndUpdatePlayerData();
        Server.SendEndBattle(EndBattleData.Of(Hub.currentDataPlayer!), null, isNoti: false);
    }
}
