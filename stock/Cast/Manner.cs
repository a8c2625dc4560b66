namespace Tovana.Stock;

/// <summary>How a character carries itself.</summary>
public enum Manner
{
    Easy,

    /// <summary>Never quite still.</summary>
    Lively,

    /// <summary>Hands together, eyes a little down.</summary>
    Shy,

    /// <summary>Hands on the hips.</summary>
    Proud,

    /// <summary>Hands on the belly.</summary>
    Cosy,
}
