namespace Tovana.Stock;

/// <summary>How somebody gets from one place to another.</summary>
public enum Gait
{
    Walk,
    Run,
    Fly,
    Swim,
}
