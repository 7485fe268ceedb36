namespace Game;

/// A reward drawn between two ends that both grow with a level.
public class ResourcesRewardGift : ItemBase
{
    public ValueDuo minValue = new(), maxValue = new();

    public ResourcesRewardGift() { }

    /// kind:id:base~step:base~step. What can't be read is logged and keeps its zeros.
    public ResourcesRewardGift(string data)
    {
        try
        {
            var fields = new TextFields(data);
            type = fields.Name<TypeResources>();
            id = fields.NumberOrName<TypeResourcesValue>();
            minValue = new(fields.Text());
            maxValue = new(fields.Text());
        }
        catch (Exception error)
        {
            Log.Error(error.ToString());
        }
    }

    /// The upper end is left out.
    public int GetRandomValue(int level) => RandNumber.Random(minValue.At(level), maxValue.At(level));
}
