namespace Tovana.Contents.Exp.E1363;

/// <summary>Remembers from what the house gets its power. It lives as long as the mission.</summary>
public sealed class PowerChoice : Component
{
    public PowerSource Source { get; set; } = PowerSource.Wind;
}
