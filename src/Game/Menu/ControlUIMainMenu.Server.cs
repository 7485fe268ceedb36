namespace Game;

/// <summary>What the menu can say about the server. Only developers see it yet.</summary>
public sealed partial class ControlUIMainMenu
{
    /// <summary>A small sign that the server is asked.</summary>
    public SceneObject objLoading = null!;

    [Command("shows the menu's sign that the server is asked")]
    public static void ShowLoadServer() => Menu.objLoading.On = true;

    [Command("takes the menu's sign away that the server is asked")]
    public static void HideLoadServer() => Menu.objLoading.On = false;

    [Command("tells the player that his heroes were brought back")]
    public void NotiSuccessServerMessage() => PopupManager.Instance.OpenNotification(UtilityGame.NotificationRestoreSuccess);
}
