namespace Game;

/// <summary>The drawings of a spell: they change with the costume of who casts it.</summary>
public class SpellLook : Component
{
    public Atlas plain = null!, god = null!;

    List<Picture>? pictures;

    public void Wear(bool isGod)
    {
        pictures ??= Object.AllBelow<Picture>(hidden: true).FindAll(picture => picture.Atlas == plain);
        foreach (var picture in pictures) picture.Atlas = isGod ? god : plain;
    }
}
