namespace Tovana.Modules.Shapes;

/// <summary>
/// Pieces side by side, on a board or a pavement. When one is taken the others close the gap, and make room as soon as it comes back. Who
/// pulls one to the side moves all of them a little.
/// </summary>
public sealed class PieceRow : Component
{
    private const float Give = 50, Far = 250;

    public List<ClingingPiece> pieces = [];

    /// <summary>From the middle of one piece to the next.</summary>
    public float apart;

    /// <summary>Whether it is a mistake to pull at a piece, or take it out, and leave it here.</summary>
    public bool countsReturns;

    private int _left;
    private float _pull;

    private IEnumerable<ClingingPiece> Left => pieces.Where(static piece => piece.Place is null && !piece.IsInHand);

    protected override void OnStart()
    {
        pieces.ForEach(static piece => piece.KeepHome());
        pieces.Sort(static (one, other) => one.Node.LocalPosition.X.CompareTo(other.Node.LocalPosition.X));
        _left = pieces.Count;
        foreach (var piece in pieces)
            piece.MayComeBack = !countsReturns;
    }

    protected override void OnUpdate()
    {
        var (left, pull) = (Left.Count(), pieces.Sum(static piece => piece.Pull));
        if (left == _left && pull == _pull)
            return;
        (_left, _pull) = (left, pull);
        foreach (var (piece, at) in Left.Zip(Arrange.Row(left, apart)))
        {
            var home = piece.Home with { X = at.X };
            if (pull != 0)
                piece.Node.LocalPosition = home with { X = at.X + (Give * MathF.Tanh(pull / Far)) };
            else if (piece.IsLoose)
                piece.GlideTo(home);
            else
                piece.KeepHome(home);
        }
    }
}
