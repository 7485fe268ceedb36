/*
 * Opens the arena from its card and takes away the card's mark.
 */
namespace Game;

public sealed partial class ControlUIPVPMode
{
    public void ButtonPlayArenaOnClick()
    {
        SceneMainMenu.Instance.OnClickUIPVP();
        Hero.isPlayedPVP = true;
        arenaMode.SetNoti(false);
    }
}
