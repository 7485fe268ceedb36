/*
 * Compares the bar with its last value in each frame and plays Flash on a difference, up or down.
 */
namespace Game;

/// <summary>Plays whenever a health bar changes.</summary>
public class EffectHealthBar : Component
{
    public const string Flash = "Flash";

    public Bar health = null!;
    public Motion anima = null!;

    float lastValue;

    /// <summary>
    /// The value at the start sets off no flash.
    /// </summary>
    protected override void OnStarted() => lastValue = health.Value;

    protected override void OnFrame(float dt)
    {
        if (health.Value == lastValue) return;
        lastValue = health.Value;
        anima.Play(Flash);
    }
}
