namespace Game;

/// <summary>Shows a single prize large, before a sun and with a sentence about it.</summary>
public sealed class OnePrize : Component
{
    const float Rises = 0.3f, Lands = 0.35f;

    public ItemGiftCode icon = null!;
    public Label saying = null!;

    /// <summary>It rises from behind the ribbon.</summary>
    public SceneObject sun = null!;
    public float sunAt;

    /// <summary>Shows several prizes; hidden for a single one.</summary>
    public SceneObject many = null!;

    /// <summary>They have one place for a single prize, and another for several.</summary>
    public SceneObject ribbon = null!, buttons = null!;
    public float ribbonAt, ribbonOfMany, buttonsAt, buttonsOfMany;

    /// <param name="news">Shown in place of the sentence about the prize, unless it is "".</param>
    public void Show(ItemGroup group, string news)
    {
        var isAlone = group is { allItem.Count: 1, pu: 0 };
        Object.On = isAlone;
        many.On = !isAlone;
        ribbon.Place = new(0, isAlone ? ribbonAt : ribbonOfMany, 0);
        buttons.Place = new(0, isAlone ? buttonsAt : buttonsOfMany, 0);
        if (!isAlone) return;
        var item = group.allItem[0];
        icon.SetItem(item, isXValue: true, 0);
        if (item.value == 1) icon.txtValue.Text = "";
        saying.Text = news != "" ? news : ItemInfo.SayingOf(item);
        Rise();
    }

    void Rise()
    {
        sun.Place = new(0, ribbonAt, 0);
        Glide.Move(sun, new(0, sunAt, 0), Rises).Ease(Curve.Out);
        icon.face.Scale = Vector3.Zero;
        Glide.Scale(icon.face, 1, Lands).Delay(Rises / 2).Ease(Curve.Over);
    }
}
