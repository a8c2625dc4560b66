namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>A box, a jar or a wallet with one part of the whole. It can tell how much that is.</summary>
public sealed class PartBox : Component
{
    private const float LieSeconds = 0.2f, TagHeight = 150;

    private readonly List<LoosePiece> _pieces = [];
    private TextRenderer _amount = null!;
    private float _spot, _scale;

    public Container Box { get; private set; } = null!;

    /// <summary>The tag with the amount.</summary>
    public Node Tag { get; private set; } = null!;

    public IReadOnlyList<LoosePiece> Pieces => _pieces;

    public int Amount => _pieces.Sum(Worth);

    /// <param name="spot">How much room each piece has in it.</param>
    /// <param name="piece">How large the largest piece is outside.</param>
    /// <param name="tagAt">How far above the middle the tag is, in heights of the box.</param>
    public static PartBox Add(Node parent, Vessel vessel, Vector2 at, float height, float spot, float piece, int order, float tagAt = -0.08f)
    {
        var part = new Node("part", parent) { LocalPosition = new(at, 0) }.Add<PartBox>();
        (part._spot, part._scale) = (spot, spot / piece);
        part.Box = part.Node.Container(vessel, default, height, order: order);
        part.Tag = part.Node.Picture(Wallets.Tag, new(0, height * tagAt), TagHeight, order + 1).Node;
        part._amount = part.Tag.Words("", new(0, 4), 104, Colors.Ink, order + 2);
        part.Tag.IsSwitchedOn = false;
        return part;
    }

    /// <summary>What a piece counts: a coin its value, anything else one.</summary>
    public static int Worth(LoosePiece piece) => piece is MN608_Coin coin ? coin.value : 1;

    /// <summary>Where the next pieces come to lie.</summary>
    public Vector2 Spot(int index) => Box.Spot(index, _spot);

    /// <summary>A piece is in it from the beginning.</summary>
    public void Fill(LoosePiece piece)
    {
        (piece.Node.LocalPosition, piece.Node.LocalScale) = (new(Spot(_pieces.Count), 0), new(_scale));
        Keep(piece);
        Box.Lay(piece.Node);
    }

    /// <summary>A piece that finds its place here becomes as small as the others, and stays.</summary>
    public void Take(LoosePiece piece)
    {
        Keep(piece);
        // A finger on it means the box now.
        piece.Node.Get<Collider>()?.Enabled = false;
        piece.Node.ScaleTo(_scale, LieSeconds);
        piece.Settled += () => Box.Lay(piece.Node);
    }

    public void ShowAmount() => Write($"{Amount}");

    public void Ask() => Write("?");

    private void Write(string text)
    {
        _amount.Text = text;
        Tag.IsSwitchedOn = true;
        Tag.Pulse(1.2f);
    }

    private void Keep(LoosePiece piece)
    {
        piece.Enabled = false;
        _pieces.Add(piece);
    }
}
