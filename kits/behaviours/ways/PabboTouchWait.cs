namespace Tovana.Modules.Pabbo;

/// <summary>A ring on the water that shows where a touch was: it spreads, fades and is gone for good.</summary>
public sealed class PabboTouchWait : Way
{
    private const float Width = 150, Spread = 1.6f;

    private static readonly Picture s_ring = Picture.Draw("ripple", Width, Width, static p =>
    {
        p.Stroke(Shape.Circle((Width / 2) - 8), Color.White, 10);
        p.Stroke(Shape.Circle((Width / 2) - 34), Color.White.WithAlpha(0.6f), 7);
    });

    public PabboTouchWait() => AutoStart = true;

    public static PabboTouchWait Add(Node parent, Vector2 at, int order)
    {
        var ring = parent.Picture(s_ring, at, Width, order).Node;
        ring.LocalScale *= parent.Game.Random.Range(0.75f, 1);
        return ring.Add<PabboTouchWait>();
    }

    protected override Tween Make()
    {
        Node.ScaleTo(Node.LocalScale * Spread, fTime);
        return Node.ExFadeTo(0, fTime).OnComplete(Node.Destroy);
    }
}
