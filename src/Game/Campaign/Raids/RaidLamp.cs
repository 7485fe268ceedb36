/*
 * Draws one stage from the flags that the raid window hands to Show. A click goes back to that
 * window, whose Choose redraws all its lamps, and then this lamp's own pin hops over from the one
 * chosen before.
 */
namespace Game;

/// <summary>A stage of a raid on its road. Lit is won, dark is closed, the hero's pin stands at the chosen one.</summary>
public sealed class RaidLamp : Component
{
    const float Hops = 0.22f, HopHeight = 34;

    public ControlUIRaidInfo control = null!;
    public int stage;
    public Picture icon = null!, face = null!;
    public Label number = null!;
    public SceneObject light = null!, pin = null!;

    Vector3 pinAt;
    Glide? hop;

    protected override void OnCreated() => pinAt = pin.Place;

    public void Show(bool isChosen, bool isOpen, bool isWon)
    {
        number.Text = $"{stage + 1}";
        Get<TapArea>()!.Chosen = pin.On = isChosen;
        light.On = isWon || isChosen;
        icon.Sprite = isWon || isChosen && isOpen ? "clear_map" : "clear_map_dark";
        icon.Colour = Colour.Of(isOpen ? 0xffffff : 0x8a90b8);
        face.Sprite = UtilityGame.GetSpriteHeroName(Hub.selectedHeroId);
    }

    public void OnClick()
    {
        // Read before Choose, which changes the chosen stage. The index holds only while lamps
        // stand in stage order.
        var before = control.lamps[control.chosen.stageId];
        control.Choose(stage);
        if (before != this) HopFrom(before.Object.Place.X - Object.Place.X);
    }

    void HopFrom(float aside)
    {
        hop?.Stop();
        // `left` falls from 1 to 0: the pin starts at the other lamp, is 34 up at 0.5, and ends at
        // pinAt.
        hop = Glide.Value(this, 1, 0, Hops, left => pin.Place = pinAt + new Vector3(left * aside, 4 * left * (1 - left) * HopHeight, 0));
    }
}
