namespace Tovana.Contents.Exp.E1762;

/// <summary>What the robot has to tell apart.</summary>
public enum Sighting
{
    WhaleShark,
    SomebodyElse,
}
