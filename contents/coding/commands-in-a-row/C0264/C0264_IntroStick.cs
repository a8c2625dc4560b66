namespace Tovana.Contents.Coding.C0264;

/// <summary>The rolling pin. It stays on the table, rolls up and down only, and lies where the child lets go of it.</summary>
public sealed class C0264_IntroStick : LoosePiece
{
    private const float Girth = 180;

    /// <summary>The middle of its way, and how far up and down it goes from there.</summary>
    public float middle, reach = 235;

    /// <summary>A line in its wood, which comes round as it rolls.</summary>
    public SpriteRenderer grain = null!;

    protected override void OnCreate()
    {
        base.OnCreate();
        GoesHome = false;
    }

    protected override void OnDragContents(PointerEvent pointer)
    {
        var place = Node.Position;
        base.OnDragContents(pointer);
        Node.Position = place with { Y = Math.Clamp(Node.Position.Y, middle - reach, middle + reach) };
        var turn = Node.Position.Y / Girth * MathF.Tau;
        grain.Node.LocalPosition = new(0, 48 * MathF.Sin(turn), 0);
        grain.Enabled = MathF.Cos(turn) > 0;
    }
}
