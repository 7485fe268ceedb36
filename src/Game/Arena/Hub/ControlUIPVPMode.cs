/*
 * Leads to the ladder and lights its notice while the ladder may be played and the hero's
 * `isPlayedLadder` is still unset; the button sets it.
 */
namespace Game;

/// <summary>Where heroes meet heroes.</summary>
public sealed class ControlUIPVPMode : AnimatorPanel
{
    public ControlUnlockMode ladderMode = null!;

    static DataPlayer Hero => GameManager.Instance.currentDataPlayer!;

    protected override void OnOpen()
    {
        ladderMode.UpdateUnlock();
        ladderMode.SetNoti(ModeManager.Instance.CanPlayLadder && !Hero.isPlayedLadder);
        SelectLadder();
    }

    public void SelectLadder()
    {
        // The focus stays where it is when the ladder shows no way in.
        if (ladderMode.FirstWay is { Shown: true } way) Focus.GoTo(way);
    }

    public void ButtonPlayLadderOnClick()
    {
        SceneMainMenu.Instance.controlsUI.controlLadder?.Calculator();
        Hero.isPlayedLadder = true;
        ladderMode.SetNoti(false);
    }
}
