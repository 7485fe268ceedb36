namespace Game;

/// Turns a number of the battle into another: a defence lowers a damage, a combo raises it.
public interface FinalValue
{
    float GetFinal(float input = 0);
}
