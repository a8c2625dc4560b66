namespace Tovana.Contents.Math.MS401;

/// <summary>What the hand takes from the board.</summary>
internal static class MiddlePiece
{
    /// <summary>The one in the middle of those that still lie there, or null.</summary>
    public static Node? Of(IEnumerable<LoosePiece> pieces)
    {
        Node[] left = [.. pieces.Where(static piece => piece.Place is null).Select(static piece => piece.Node).OrderBy(static piece => piece.Position.X)];
        return left.Length == 0 ? null : left[left.Length / 2];
    }
}
