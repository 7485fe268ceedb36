namespace Game;

/// <summary>A button of the battle that can be locked, and that counts down until it works again.</summary>
public class ButtonCoolDown : Component
{
    public SceneObject btnSkill = null!, imgLockBtn = null!;
    public Picture icon = null!, imgCoolDown = null!;
    public Label txtTimeCoolDown = null!;

    /// <summary>The icon steps back behind the seconds, and the button jumps when it is ready.</summary>
    const float Faint = 0.35f, Jump = 0.14f, JumpTime = 0.3f;

    float length, timeCoolDown;

    public void InitButton(bool isLock, string sprite = "")
    {
        btnSkill.On = !isLock;
        imgLockBtn.On = isLock;
        if (sprite != "") icon.Sprite = sprite;
        Show(0);
    }

    public void StartCoolDown(float seconds)
    {
        length = seconds;
        Show(seconds);
    }

    protected override void OnFrame(float dt)
    {
        if (timeCoolDown <= 0) return;
        Show(timeCoolDown - dt);
        if (timeCoolDown <= 0) Glide.Punch(Object, Jump, JumpTime);
    }

    void Show(float seconds)
    {
        var told = (int)MathF.Ceiling(timeCoolDown * 10);
        timeCoolDown = Math.Max(0, seconds);
        imgCoolDown.Object.On = txtTimeCoolDown.Object.On = timeCoolDown > 0;
        icon.Alpha = timeCoolDown > 0 ? Faint : 1;
        if (timeCoolDown <= 0) return;
        imgCoolDown.Share = timeCoolDown / length;
        if ((int)MathF.Ceiling(timeCoolDown * 10) != told)
            txtTimeCoolDown.Text = timeCoolDown.ToString("0.0", Writing.Culture);
    }
}
