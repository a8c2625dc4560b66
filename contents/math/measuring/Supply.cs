namespace Tovana.Contents.Math.Measuring;

/// <summary>Equal things in the same place, of which the child sees one at a time.</summary>
internal static class Supply
{
    /// <summary>The next one comes as soon as the one before has a place.</summary>
    public static void ComeInTurn(this IReadOnlyList<LoosePiece> pieces, IEnumerable<DropPlace> places)
    {
        foreach (var place in places)
            place.Changed += () =>
            {
                if (pieces.FirstOrDefault(static piece => piece.Place is null) is { Node.IsSwitchedOn: false } next)
                    next.Node.PopUp();
            };
    }
}
