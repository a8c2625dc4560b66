namespace Tovana.Contents.Exp.E0963;

/// <summary>A fan for the hand. It turns, and is heard, as long as the child holds it, and stays where that lets go of it.</summary>
public sealed class E0963_Fan : LoosePiece
{
    private const float TurnSeconds = 0.35f;

    /// <summary>It stays where it is let go, so the child can't take it out of the picture, not even out of a narrow one, or below the X.</summary>
    private static readonly Rect s_room = Rect.FromEdges(-610, -400, 610, 300);

    private Node _blades = null!;
    private Noise _noise = null!;
    private Tween? _turn;

    /// <summary>The middle of its wind, seen from its own.</summary>
    public static Vector2 Wind { get; } = new(0, 70);

    public static E0963_Fan Add(Node parent, Vector2 at, int order)
    {
        var node = parent.Picture(GasPictures.Fan, at, order: order).Node;
        node.Area(new(210, 340));
        return node.Add<E0963_Fan>(fan =>
        {
            fan._blades = node.Picture(GasPictures.Blades, Wind, order: order + 1).Node;
            node.Picture(GasPictures.Grid, Wind, order: order + 2);
            fan._noise = node.Add<Noise>();
        });
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        (GoesHome, Within) = (false, s_room);
    }

    protected override void OnBeginDragContents(PointerEvent pointer)
    {
        base.OnBeginDragContents(pointer);
        _turn = _blades.SpinBy(-360, TurnSeconds).Ease(Ease.Linear).Repeat();
        _noise.Begin(E0963_SoundKey.e0963_fan);
    }

    protected override void OnEndDragContents(PointerEvent pointer)
    {
        base.OnEndDragContents(pointer);
        _turn?.Kill();
        _noise.Fade(Lifetime.Token).Quietly();
    }
}
