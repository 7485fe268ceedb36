namespace Game;

/// <summary>Frames of finds.</summary>
public static class RarityFrames
{
    const string Plain = "slot_frame";

    /// <summary>In the colour of the rarity, with a dot for each of its steps: not everybody tells red from green.</summary>
    /// <param name="hasStars">They tell the steps, too.</param>
    public static void ShowRarity(this Picture frame, RarityType rarity, bool hasStars = false)
    {
        frame.Colour = UtilityGame.GetColorRarity(rarity);
        // The round light of a single prize has no place for dots.
        if (frame.Sprite.StartsWith(Plain, StringComparison.Ordinal))
            frame.Sprite = rarity > RarityType.BASIC && !hasStars ? $"{Plain}_{(int)rarity}" : Plain;
    }
}
