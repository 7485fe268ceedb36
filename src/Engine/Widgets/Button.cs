using System.Numerics;

namespace Engine;

/// <summary>Something to press. `On` = false greys it, and it refuses taps.</summary>
public class Button : Component
{
    const float Shrunk = 0.95f, Sinks = 7, Faint = 0.7f;
    static readonly Colour Grey = Colour.Of(0x8c94a8);

    [Stored] string normal = "", pressed = "", disabled = "";
    [Stored] bool greyed;
    [Stored] Colour colour;
    bool down, sunk;

    /// <summary>Shows the sprite of its state.</summary>
    public Picture? Picture;

    /// <summary>Shrinks under the finger; none: stays still.</summary>
    public SceneObject? PressTarget;

    /// <summary>What stands on it: sinks with the pressed sprite and is faint while the button is grey.</summary>
    public SceneObject? Face;

    /// <summary>Shown while the mouse is over it.</summary>
    public SceneObject? HoverLook;

    public readonly Notice Clicked = new();

    /// <summary>A tap while it is grey.</summary>
    public readonly Notice Refused = new();

    /// <summary>"" leaves the picture as it is.</summary>
    public string NormalSprite { get => normal; set { normal = value; Refresh(); } }
    public string PressedSprite { get => pressed; set { pressed = value; Refresh(); } }
    public string DisabledSprite { get => disabled; set { disabled = value; Refresh(); } }

    public override bool On
    {
        set
        {
            base.On = value;
            Refresh();
        }
    }

    protected internal override void OnCreated()
    {
        if (Get<TapArea>() is { } area)
        {
            area.Tapped.Add(this, Tap);
            area.Pressed.Add(this, () => Sink(On));
            area.Released.Add(this, () => Sink(false));
            area.Hovered.Add(this, Hover);
        }
        Refresh();
    }

    protected internal override void OnHidden()
    {
        Sink(false);
        Hover(false);
    }

    /// <summary>Runs the handlers, whatever its state.</summary>
    public void Press() => Clicked.Send();

    void Tap()
    {
        if (!On)
        {
            Refused.Send();
            return;
        }
        Application.State<Presses>().Last = (this, Clock.Frame);
        Press();
    }

    sealed class Presses
    {
        public (Button Button, long Frame)? Last;
    }

    /// <summary>The button that was pressed in this frame, if any.</summary>
    public static Button? JustPressed => Application.State<Presses>().Last is var (button, frame) && frame == Clock.Frame ? button : null;

    void Hover(bool over)
    {
        if (HoverLook != null) HoverLook.On = over && On;
    }

    void Sink(bool down)
    {
        if (this.down == down) return;
        this.down = down;
        if (PressTarget.IsAlive()) PressTarget.Scale *= down ? Shrunk : 1 / Shrunk;
        Refresh();
    }

    void Refresh()
    {
        if (!Created) return;
        var sprite = !On && disabled != "" ? disabled : down && pressed != "" ? pressed : normal;
        if (Picture.IsAlive())
        {
            if (sprite != "") Picture.Sprite = sprite;
            Tint(!On && disabled == "", Picture);
        }
        if (Face?.Get<Drawable>() is { } drawn) drawn.Alpha = On ? 1 : Faint;
        if (Face.IsAlive() && sunk != (sprite != "" && sprite == pressed))
        {
            sunk = !sunk;
            Face.Place += new Vector3(0, sunk ? -Sinks : Sinks, 0);
        }
    }

    void Tint(bool grey, Picture picture)
    {
        if (greyed == grey) return;
        if (grey) colour = picture.Colour;
        picture.Colour = grey ? colour * Grey : colour;
        greyed = grey;
    }
}
