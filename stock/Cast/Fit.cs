namespace Tovana.Stock;

/// <summary>Where somebody on two legs can have a thing, besides the hand and the head.</summary>
public enum Fit
{
    /// <summary>At the feet, behind all of the figure: a board, a sledge, a sunshade.</summary>
    Behind,
    /// <summary>Around the belly, below the arms: a swim ring.</summary>
    Waist,
    /// <summary>Around the neck, below the chin: a scarf.</summary>
    Neck,
    /// <summary>Before the eyes.</summary>
    Eyes,
    /// <summary>Around all of the head, below the hands: a helmet of glass.</summary>
    Head,
    /// <summary>At the feet, before all of the figure: water, the near side of a boat.</summary>
    Before,
}
