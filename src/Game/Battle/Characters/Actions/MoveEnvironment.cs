namespace Game;

/// <summary>What a map's ground does to those who walk on it.</summary>
public enum TypeGround { Normal, Ice, Wind }

public interface IMoveEnvironment
{
    /// <summary>A factor on the speed. `mapSpeed` is the wind: above 0 it blows to the right.</summary>
    float CalculateRatio(float moveSpeed, float mapSpeed);
}

public sealed class MoveNormal : IMoveEnvironment
{
    public float CalculateRatio(float moveSpeed, float mapSpeed) => 1;
}

/// <summary>The wind carries who goes with it, and holds back who goes against it.</summary>
public sealed class MoveWind : IMoveEnvironment
{
    const float With = 2, Against = 0.5f;

    public float CalculateRatio(float moveSpeed, float mapSpeed) =>
        mapSpeed == 0 ? 1 : moveSpeed > 0 == mapSpeed > 0 ? With : Against;
}

public static class MoveFactory
{
    public static IMoveEnvironment GetMove(TypeGround ground)
    {
        if (ground == TypeGround.Wind) return new MoveWind();
        if (!Enum.IsDefined(ground)) Log.Error($"Type move is not exist: {ground}");
        return new MoveNormal();
    }
}
