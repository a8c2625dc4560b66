namespace Tovana.Contents.Exp.E0363;

/// <summary>Three creams. There is room for one on a cupcake: a new one pushes the old one off.</summary>
public sealed class E0363_4_ToppingLarge : E0363_4_Topping
{
    private const float FallX = 1000, FallY = -900, FallHeight = 260, FallSeconds = 1.2f;
    private const int InFront = 60;

    public DecorTray tray = null!;
    public Cupcake cupcake = null!;

    /// <summary>The creams by their pictures.</summary>
    public IReadOnlyDictionary<Picture, Cream> creams = new Dictionary<Picture, Cream>();

    /// <summary>Told of each cream that comes onto the cupcake.</summary>
    public event Action? OnCream;

    public override bool IsUsed => cupcake.Cream is not null;

    public override IEnumerable<Move> FirstMoves() => tray.Offered.Take(1).Select(piece => new Move.Drag(piece.Node, () => cupcake.Top));

    protected override void OnCreate() => tray.Stuck += piece =>
    {
        var cream = creams[piece.Kind];
        tray.Remove(piece);
        if (cupcake.Cream is { } old && old != cream)
            PushOff(old);
        cupcake.Put(cream);
        cupcake.Node.Pulse(new Vector2(1.05f, 0.95f));
        OnCream?.Invoke();
    };

    private void PushOff(Cream old)
    {
        var portion = CupcakePictures.Portion(old);
        var falling = tray.Node.Parent!.Picture(portion, default, portion.Size.Y * cupcake.Node.Scale.Y, InFront).Node;
        falling.Position = cupcake.Top;
        falling.JumpTo(new Vector2(Game.Random.Pick([-FallX, FallX]), FallY), FallHeight, FallSeconds).OnComplete(falling.Destroy);
    }
}
