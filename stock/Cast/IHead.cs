namespace Tovana.Stock;

/// <summary>A head that can be joined to a neck, which is its origin.</summary>
internal interface IHead
{
    /// <summary>What stays when the face looks around.</summary>
    Attachment Skull { get; }

    /// <summary>The head from behind, where nothing of the face may show.</summary>
    Attachment Back => Skull;

    /// <summary>What moves with the face: a snout, cheeks.</summary>
    Attachment Muzzle { get; }

    Face Face { get; }

    /// <summary>Where hats sit.</summary>
    float Top { get; }

    /// <summary>Whether nothing of a body is to be seen beside it.</summary>
    bool IsWholeBody => false;

    /// <summary>Ears, antennas and whatever else swings by itself.</summary>
    IReadOnlyList<LoosePart> Loose => [];
}
