namespace Tovana.Contents.Exp.E1862;

/// <summary>What the robot has to tell apart.</summary>
public enum Ripeness
{
    Unripe,
    Ripe,
}
