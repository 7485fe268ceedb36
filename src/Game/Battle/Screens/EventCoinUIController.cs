namespace Game;

/// <summary>The event coins of this battle, from the first one on. The coin pulses when there are more.</summary>
public class EventCoinUIController : Component
{
    const float PulseTime = 0.4f;

    /// <summary>Draws back first.</summary>
    static readonly Curve DrawBack = new(new Curve.Key(0, 0, 0, 0), new Curve.Key(1, 1, 4.7f, 4.7f));

    public Label lbEventCoin = null!;
    public SceneObject sprCoin = null!;
    public Vector3 scaleTo = new(0.8f, 0.8f, 1), scaleFrom = new(0.5f);

    bool isAnimation;

    public void UpdateCoin(int value)
    {
        lbEventCoin.Text = $"{value}";
        if (value < 1 || isAnimation) return;
        Object.On = true;
        isAnimation = true;
        Glide.Row(
            Glide.Scale(sprCoin, scaleTo, PulseTime).Ease(DrawBack),
            Glide.Scale(sprCoin, scaleFrom, PulseTime).Ease(Curve.Over).Then(() => isAnimation = false));
    }
}
