namespace Tovana.Modules.Solids;

/// <summary>The ways in which a finger can turn a solid.</summary>
[Flags]
public enum TurnWays
{
    None = 0,

    /// <summary>From side to side: about the upright axis.</summary>
    Across = 1,

    /// <summary>Up and down: about the level axis.</summary>
    Up = 2,

    /// <summary>Along the ring around it, like a wheel.</summary>
    Round = 4,

    All = Across | Up | Round,
}
