namespace Tovana.Contents.Math.Fennik;

/// <summary>The mark of one question: a star when it was solved.</summary>
public sealed class FennikMathTopUIProgressMark : Component
{
    private SpriteRenderer _star = null!;

    public EState CurrentState { get; private set; }

    public static FennikMathTopUIProgressMark Add(Node parent, Vector2 at, float size, int order)
    {
        var mark = new Node("mark", parent) { LocalPosition = new(at, 0) }.Add<FennikMathTopUIProgressMark>();
        mark._star = mark.Node.Picture(Look(EState.None), Vector2.Zero, size, order);
        return mark;
    }

    public void SetState(EState state)
    {
        CurrentState = state;
        _star.Sprite = new Sprite(Look(state)) { PixelsPerUnit = _star.Sprite!.PixelsPerUnit };
    }

    private static Picture Look(EState state) => Things.Piece(Form.Star, state switch
    {
        EState.Active => Colors.Blue,
        EState.Success => Colors.Yellow,
        EState.Fail => Color.Rgb(0xC9BFE0),
        _ => Color.Rgb(0xECE7F6),
    });
}
