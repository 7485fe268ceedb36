/// One figure that must hold on an ordinary machine.
record Measure(string Name, string Unit, double Limit, Func<double> Take);
