namespace Game;

/// <summary>The sun before which a prize lies. Heroes and costumes step into it themselves.</summary>
public sealed class PrizeSun : Component
{
    const float Rises = 0.3f, Lands = 0.35f;

    /// <summary>It rises from behind the ribbon.</summary>
    public float from, to;

    /// <summary>What lands in it, and the picture of that, which makes room for those who come.</summary>
    public SceneObject thing = null!, picture = null!;

    /// <summary>Places for as many; the names of others are told.</summary>
    public SkinPlayer[] guests = [];

    /// <summary>The way from one of them to the next.</summary>
    public float apart;

    /// <summary>Several stand on it.</summary>
    public Picture? podium;

    public void Show(params IEnumerable<Item> goods)
    {
        Item[] coming = [.. goods.Where(static item => item.type is TypeResources.Hero or TypeResources.Skin).Take(guests.Length)];
        picture.On = coming.Length == 0;
        for (var i = 0; i < guests.Length; i++)
        {
            var place = guests[i].Object.Parent!;
            place.On = i < coming.Length;
            if (!place.On) continue;
            place.Place = place.Place with { X = (i - (coming.Length - 1) / 2f) * apart };
            guests[i].Show(coming[i]);
        }
        podium?.Object.On = coming.Length > 1;
        podium?.Width = (coming.Length + 0.3f) * apart;
        Object.Place = new(0, from, 0);
        Glide.Move(Object, new(0, to, 0), Rises).Ease(Curve.Out);
        thing.Scale = Vector3.Zero;
        Glide.Scale(thing, 1, Lands).Delay(Rises / 2).Ease(Curve.Over);
    }
}
