namespace Content;

/// <summary>The keeper of a stall, and the colours of its awning.</summary>
/// <param name="Art">The name of his drawing in `Figures`.</param>
/// <param name="Emblem">The picture in the lamp of his tab.</param>
/// <param name="Name">The text key of his name; `Says` is that of his words.</param>
public sealed record StallKeeper(string Art, float Size, string Emblem, int Stripe, int OtherStripe, string Name, string Says);

public static partial class Kit
{
    /// <summary>A window of the menu with a stall. Its keeper stands where other windows have the hero.</summary>
    internal static SceneObject Stall<T>(T owner, StallKeeper keeper, SceneObject ribbon, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow =>
        Stall(owner, ribbon, [.. Keeper(keeper), .. content]);

    /// <summary>The same for keepers who take turns. They are part of the content.</summary>
    internal static SceneObject Stall<T>(T owner, SceneObject ribbon, params ReadOnlySpan<SceneObject> content)
        where T : Component, IWindow
    {
        var window = SideWindow(owner, ribbon, content);
        window.Below<Page>(hidden: true)!.IsStall = true;
        return window;
    }

    /// <summary>The keeper with his awning and his words.</summary>
    internal static SceneObject[] Keeper(StallKeeper keeper) => Keeper(out _, keeper, keeper.Says);

    /// <summary>The same for a keeper whose words the game changes.</summary>
    internal static SceneObject[] Keeper(out Label words, StallKeeper keeper, string says = "")
    {
        const float middle = 206, ground = -148;
        return [Awning(keeper), Host(keeper).At(-440 - middle, ground), Words(out words, keeper, says).At(-458 - middle, 228)];
    }

    internal static SceneObject Host(StallKeeper keeper)
    {
        var figure = new SceneObject("Keeper").With(new Figure { Art = "Figures/" + keeper.Art, Clip = "idle", Loop = true });
        figure.Scale = new(keeper.Size);
        return figure;
    }

    internal static SceneObject Awning(StallKeeper keeper)
    {
        const float width = 850, height = 104;
        return new SceneObject("Awning",
            Sheet("awning", width, height),
            Stripes("awning_a", keeper.Stripe),
            Stripes("awning_b", keeper.OtherStripe),
            Image("emblem_lamp", 104).At(-446, -100),
            Image(keeper.Emblem, 54).At(-446, -100)).At(0, 234);

        static SceneObject Stripes(string sprite, int colour)
        {
            var stripes = Image(out var picture, sprite, width, height);
            picture.Colour = Colour.Of(colour);
            return stripes;
        }
    }

    /// <summary>His words stand above his head, as the doors of the menu lie at his feet.</summary>
    static SceneObject Words(out Label words, StallKeeper keeper, string says) => Sheet("bubble_above", 330, 112,
        Text(keeper.Name, TextStyle.Key.Sized(17).In(0xa8521c), Left, 290, 22).At(-145, 36),
        Text(out words, says, TextStyle.Key.Sized(19), Left, 290, 50).At(-145, 2));
}
