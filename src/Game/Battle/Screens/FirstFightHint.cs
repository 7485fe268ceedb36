namespace Game;

/// <summary>A hint that goes once the player has landed his first blows, and never comes back.</summary>
public class FirstFightHint : Component
{
    public const string Known = "first_fight_known";
    const int Blows = 3;
    const float FadeTime = 0.8f;

    int landed;

    protected override void OnStarted()
    {
        if (Preferences.Has(Known)) Object.On = false;
        else this.RegisterListener(EventID.PlayerAttackNormalEnemy, (_, _) => Count());
    }

    void Count()
    {
        if (++landed != Blows) return;
        Preferences.Set(Known, UtilityGame.TRUE);
        Glide.Fade(Get<Widget>()!, 0, FadeTime).Then(() => Object.On = false);
    }
}
