namespace Game;

public sealed partial class ControlUIPVPMode
{
    public void ButtonPlayLadderOnClick()
    {
        Menu.controlLadder?.Calculator();
        Hero.isPlayedLadder = true;
        ladderMode.SetNoti(false);
    }
}
