namespace Tovana.Modules.Maps;

/// <summary>What a map shows: the land, what stands at each number, and what grows around.</summary>
public abstract record MapLook
{
    /// <summary>Where the number is written, from the middle of a place.</summary>
    internal abstract Vector2 Plate { get; }

    /// <summary>Where whoever travels stops, from the middle of a place.</summary>
    internal abstract Vector2 Stop { get; }

    /// <summary>Where what is brought or found lies, from the middle of a place.</summary>
    internal abstract Vector2 Prize { get; }

    internal abstract Picture Land(MapNumbers numbers);

    /// <summary>What is seen where a place is missing.</summary>
    internal abstract Picture Missing { get; }

    /// <summary>What stands at a place; they are counted row by row.</summary>
    internal abstract Picture Standing(int place);

    internal virtual void Surround(NumberMap map) { }
}
