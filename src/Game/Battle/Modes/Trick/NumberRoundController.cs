namespace Game;

/// <summary>The number of the round, in large figures on the door.</summary>
public sealed class NumberRoundController : Component
{
    const int Most = 999;

    /// <summary>From left to right. They stay in the middle, however many there are.</summary>
    public Picture[] digits = [];

    /// <summary>From one to the next.</summary>
    public float apart;

    public void SetNumber(int number)
    {
        if ((uint)number > Most) return;
        var text = $"{number}";
        for (var i = 0; i < digits.Length; i++)
        {
            digits[i].Object.On = i < text.Length;
            if (i >= text.Length) continue;
            digits[i].Sprite = $"{text[i]}";
            digits[i].Object.Place = new((i - (text.Length - 1) / 2f) * apart, 0, 0);
        }
    }
}
