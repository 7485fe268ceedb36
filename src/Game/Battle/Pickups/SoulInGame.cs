/*
 * Makes a gem that is worth valueSoul to the player once it is collected. ThrowSoul has to follow
 * each showing, as it sets the value and starts the timers and the rise; Collect then leads to
 * Credit and ShowTaken, unless StartVanish comes first.
 */
namespace Game;

/// <summary>A gem that rises over the field and floats there: a jump reaches it.</summary>
public class SoulInGame : LootInGame
{
    const string Appear = "appear", Idle = "idle", Taken = "die", Gone = "gone";
    const float UntilTakeable = 0.4f, RiseTime = 0.5f, GrowTime = 0.2f, Lowest = 2.5f, Highest = 3.5f, FadeTime = 0.4f;

    public Motion? anim;
    public int valueSoul;

    public void ThrowSoul(int value)
    {
        valueSoul = value;
        if (text != null) text.Text = $"+{value}";
        Throw(default, UntilTakeable);
        // Throw is needed for its timers but clears Led, so Stand must come after it.
        Stand();
        anim?.Play(Appear);
        Run(Rise());
    }

    IEnumerator<Wait> Rise()
    {
        yield return Wait.Seconds(GrowTime);
        var place = Object.ScenePlace;
        // The glide covers the drawn height less the present one: from 1, a draw of 3 moves it up
        // by 2.
        yield return Wait.For(Glide.Move(Object, Object.Place + new Vector3(0, RandNumber.Random(Lowest, Highest) - place.Y, 0), RiseTime));
        anim?.Play(Idle);
    }

    protected override void OnTouch(Shape own, Shape other)
    {
        if (!isTake && !isFlying && IsHero(other)) Collect(null);
    }

    protected override void Credit(PlayerController? hero) =>
        ManagerModeBase.Instance.AddValueResourcesCommon(TypeResourcesValue.Soul, valueSoul);

    protected override void ShowTaken()
    {
        SoundManager.Instance.PlayAudioFile(audioCoin);
        anim?.Play(Taken);
    }

    protected override void StartVanish()
    {
        // Shuts out OnTouch while it fades.
        isTake = true;
        anim?.Play(Gone);
        After(FadeTime, Despawn);
    }
}
