namespace Tovana.Contents.Exp.E1261;

/// <summary>How much fuel the child has filled in. The end of the journey depends on it.</summary>
public sealed class BusTank : Component
{
    public const int LitresPerStep = 20, Steps = 5;

    /// <summary>From 0 to 5: 0 to 100 litres.</summary>
    public int OilStep { get; set; }
}
