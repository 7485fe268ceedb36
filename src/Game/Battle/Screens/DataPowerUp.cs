namespace Game;

/// How many the player has of one power-up.
public sealed class DataPowerUp
{
    public int total;
}
