namespace Game;

/// <summary>Frames of finds.</summary>
public static class RarityFrames
{
    /// <summary>In the colour of the rarity, with a dot for each of its steps: not everybody tells red from green.</summary>
    public static void ShowRarity(this Picture frame, RarityType rarity)
    {
        frame.Sprite = rarity > RarityType.BASIC ? $"slot_frame_{(int)rarity}" : "slot_frame";
        frame.Colour = UtilityGame.GetColorRarity(rarity);
    }
}
