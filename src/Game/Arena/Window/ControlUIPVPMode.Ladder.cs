/*
 * Opens the ladder from its card and takes away the card's mark.
 */
namespace Game;

public sealed partial class ControlUIPVPMode
{
    public void ButtonPlayLadderOnClick()
    {
        Menu.controlUiLadder?.Calculator();
        Hero.isPlayedLadder = true;
        ladderMode.SetNoti(false);
    }
}
