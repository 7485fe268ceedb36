namespace Game;

public enum TypesTraits { Fire, Water, Wood, Earth, Metal, Thunder, Position, Light, Dark, Wind, Ice, Luck, Agi, HP, MP, Str, Intel }

/// <summary>Makes a hero better or worse at something. None has one yet.</summary>
/// <param name="percent">`value` is a share of what he has, in percent.</param>
/// <param name="buff">Better.</param>
public sealed record TraitsCharacters(TypesTraits idType, float value, bool percent, bool buff);

public static partial class UtilityGame
{
    public static float AddTraitsCharacter(float input, TraitsCharacters trait)
    {
        var change = trait.percent ? trait.value * input / 100 : trait.value;
        return trait.buff ? input + change : input - change;
    }

    [Command("tells what becomes of a number: `Trait Luck 200 10 true false` takes 10 percent off 200")]
    static string Trait(TypesTraits kind, float input, float value, bool percent, bool buff) =>
        $"{kind} {AddTraitsCharacter(input, new(kind, value, percent, buff))}";
}
