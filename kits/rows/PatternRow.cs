namespace Tovana.Modules.Rows;

/// <summary>
/// Things in a row by a rule, which is written as it looks: in "ABABAb" two kinds take turns, and the small letter is a gap where a B belongs.
/// Equal letters are equal things, and different ones differ; no more is asked. So the child itself decides about a kind that isn't there yet.
/// </summary>
public sealed class PatternRow
{
    private readonly string _rule;
    private readonly Func<char, Vector2, Node> _draw;
    private readonly List<(Node Thing, Gap? Gap)> _things = [];

    /// <param name="draw">Puts a thing of this kind, a capital letter, to a place.</param>
    /// <param name="room">How large the mark of a gap is, and the area in which it takes a piece.</param>
    public PatternRow(Node parent, string rule, IReadOnlyList<Vector2> spots, Func<char, Vector2, Node> draw, Vector2 room, int order = 19)
    {
        (_rule, _draw) = (rule, draw);
        foreach (var (i, at) in spots.Take(rule.Length).Index())
            if (IsGap(i))
                AddGap(i, at);
            else
                _things.Add((draw(rule[i], at), null));

        void AddGap(int i, Vector2 at)
        {
            var gap = Gap.Add(parent, at, room, order);
            gap.Takes = piece => Fits(rule[i], ((RowPiece)piece).Kind);
            _things.Add((gap.Mark, gap));
            Marks.Add(gap.Mark);
            Places.Add(gap);
        }
    }

    /// <summary>All in its order: things, what fills the gaps, and the marks of those that are empty.</summary>
    public Node[] Things => [.. _things.Select(static thing => thing.Gap?.Pieces is [var piece] ? piece.Node : thing.Thing)];

    /// <summary>What shows that something is missing.</summary>
    public List<Node> Marks { get; } = [];

    /// <summary>The gaps, from the first to the last.</summary>
    public List<DropPlace> Places { get; } = [];

    /// <summary>A piece that the child can carry to a gap.</summary>
    public Node Piece(char kind, Vector2 at)
    {
        var piece = _draw(kind, at);
        piece.Add<RowPiece>(piece => (piece.Kind, piece.Gaps) = (kind, Places));
        return piece;
    }

    /// <summary>Pieces of one kind, side by side around a place. When the child has brought one away, the others move together.</summary>
    /// <param name="count">So many as there are gaps for them, and at least one, unless it says otherwise.</param>
    public IEnumerable<Node> Pile(char kind, Vector2 at, float apart = 0, int? count = null)
    {
        RowPiece[] pile = [.. Arrange.Row(count ?? Math.Max(1, _rule.Count(letter => letter == char.ToLowerInvariant(kind))), apart).Select(step => Piece(kind, at + step).Get<RowPiece>()!)];
        var middle = (pile[0].Node.LocalPosition + pile[^1].Node.LocalPosition) / 2;
        foreach (var piece in pile)
            piece.Settled += () => CloseUp(pile, middle, apart);
        return pile.Select(static piece => piece.Node);
    }

    private static void CloseUp(RowPiece[] pile, Vector3 middle, float apart)
    {
        RowPiece[] left = [.. pile.Where(static piece => piece.Place is null)];
        foreach (var (piece, step) in left.Zip(Arrange.Row(left.Length, apart)))
            piece.GlideTo(middle + new Vector3(step, 0));
    }

    private bool IsGap(int i) => char.IsLower(_rule[i]);

    private bool Fits(char letter, char kind) =>
        Known().All(known => (known.Letter == char.ToUpperInvariant(letter)) == (known.Kind == kind));

    /// <summary>Which kind each letter stands for, as far as it can be seen in the row.</summary>
    private IEnumerable<(char Letter, char Kind)> Known()
    {
        var gap = 0;
        foreach (var letter in _rule)
            if (!char.IsLower(letter))
                yield return (letter, letter);
            else if (Places[gap++].Pieces is [RowPiece piece])
                yield return (char.ToUpperInvariant(letter), piece.Kind);
    }
}
