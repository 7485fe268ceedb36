namespace Game;

/// <summary>Turns a number of the battle into another: a defence lowers a damage, a combo raises it.</summary>
public interface FinalValue
{
    float GetFinal(float input = 0);
}
