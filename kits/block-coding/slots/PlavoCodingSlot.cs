namespace Tovana.Modules.Common.Plavo.Lecture.Coding.CodingSlot;

/// <summary>A place for one block.</summary>
public sealed class PlavoCodingSlot : Component
{
    /// <summary>How wide it is drawn.</summary>
    public float width;

    /// <summary>What lies in it.</summary>
    public PlavoCommandBlock? Block { get; internal set; }

    public bool HasBlock => Block is not null;
}
