namespace Tovana.Contents.Math.Measuring;

/// <summary>Equal things in the same place, of which the child sees one at a time.</summary>
internal static class Supply
{
    /// <summary>The next one comes when the one before has a place.</summary>
    /// <param name="after">So many seconds later, if not at once.</param>
    public static void ComeInTurn(this IReadOnlyList<LoosePiece> pieces, IEnumerable<DropPlace> places, float after = 0)
    {
        foreach (var place in places)
            place.Changed += () =>
            {
                if (pieces.FirstOrDefault(static piece => piece.Place is null) is { Node.IsSwitchedOn: false } next)
                    next.Node.PopUp().After(after);
            };
    }
}
