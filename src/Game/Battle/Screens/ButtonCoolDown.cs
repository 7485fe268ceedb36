using System.Globalization;

namespace Game;

/// A button of the battle that can be locked, and that counts down until it works again.
public class ButtonCoolDown : Component
{
    public SceneObject button = null!, lockImage = null!;
    public Picture icon = null!, fill = null!;
    public Label time = null!;

    /// The icon steps back behind the seconds, and the button jumps when it is ready.
    const float Faint = 0.35f, Jump = 0.14f, JumpTime = 0.3f;

    float length, left;

    public void InitButton(bool isLock, string sprite = "")
    {
        (button.On, lockImage.On) = (!isLock, isLock);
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
        if (left <= 0) return;
        Show(left - dt);
        if (left <= 0) Glide.Punch(Object, Jump, JumpTime);
    }

    void Show(float seconds)
    {
        var told = (int)MathF.Ceiling(left * 10);
        left = Math.Max(0, seconds);
        fill.Object.On = time.Object.On = left > 0;
        icon.Alpha = left > 0 ? Faint : 1;
        if (left <= 0) return;
        fill.Share = left / length;
        if ((int)MathF.Ceiling(left * 10) != told) time.Text = left.ToString("0.0", CultureInfo.InvariantCulture);
    }
}
