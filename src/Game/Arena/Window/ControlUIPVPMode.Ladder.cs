namespace Game;

public sealed partial class ControlUIPVPMode
{
    public void ButtonPlayLadderOnClick()
    {
        SceneMainMenu.Instance.controlsUI.controlLadder?.Calculator();
        Hero.isPlayedLadder = true;
        ladderMode.SetNoti(false);
    }
}
