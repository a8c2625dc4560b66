namespace Tovana.Contents.Coding.C0264;

/// <summary>The rolling pin. It stays on the table, rolls to the sides only, and lies where the child lets go of it.</summary>
public sealed class C0264_IntroStick : LoosePiece
{
    private const float Girth = 180;

    /// <summary>How far to the sides it goes.</summary>
    public float reach = 560;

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
        Node.Position = place with { X = Math.Clamp(Node.Position.X, -reach, reach) };
        var turn = Node.Position.X / Girth * MathF.Tau;
        grain.Node.LocalPosition = new(48 * MathF.Sin(turn), 0, 0);
        grain.Enabled = MathF.Cos(turn) > 0;
    }
}
