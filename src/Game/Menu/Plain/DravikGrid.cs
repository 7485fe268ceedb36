namespace Game;

public enum StartCorner { UpperLeft, UpperRight, LowerLeft, LowerRight }

/// <summary>Fills its cells from a corner, its lines being rows or columns. A single endless line runs up or to the right. Only the plain menu has it.</summary>
public sealed class DravikGrid : Grid
{
    public StartCorner startCorner;

    public override Vector2 CellPlace(int index)
    {
        Corner = PerLine == 0 ? default : new((int)startCorner % 2, startCorner < StartCorner.LowerLeft ? 1 : 0);
        return base.CellPlace(index);
    }

    public Vector3 GetPosition(int index, float posZ) => new(CellPlace(index), posZ);
}
