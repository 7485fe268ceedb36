/// <summary>One figure that must hold on an ordinary machine: at most its limit, or at least.</summary>
record Measure(string Name, string Unit, double Limit, Func<double> Take, bool AtLeast = false)
{
    public bool Holds(double value) => AtLeast ? value >= Limit : value <= Limit;
}
