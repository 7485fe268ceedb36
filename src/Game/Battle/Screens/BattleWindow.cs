namespace Game;

/// <summary>A window over a battle. No way leads back through the windows of the menu.</summary>
public abstract class BattleWindow : AnimatorPanel
{
    public override void Open()
    {
        if (panel.IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.ShowPopUp);
        OpenPanelOnly();
    }

    public override void Close()
    {
        if (!panel.IsOpen) return;
        SoundManager.Instance.PlayAudioSE(TypeSoundSE.HidePopUp);
        ClosePanelOnly();
    }
}
