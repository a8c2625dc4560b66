namespace Tovana.Contents.Exp;

/// <summary>What the robot has to tell apart.</summary>
public enum Ripeness
{
    Unripe,
    Ripe,
}
