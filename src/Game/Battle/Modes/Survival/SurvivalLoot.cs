namespace Game;

public sealed class SurvivalLoot : RunLoot
{
    protected override float RateDropSoul => Tables.dataSurvivalMechanic.rateDropSoul;
}
