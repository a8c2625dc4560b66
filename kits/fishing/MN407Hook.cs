namespace Tovana.Modules.Fishing;

/// <summary>A hook on its rope.</summary>
public sealed class MN407Hook : MN407Catch
{
    private const float RopeLength = 900, BelowSign = 110, BareHook = 50, Ring = 14, Pull = 50, Mouth = -60, HaloSize = 210, Sway = 2.5f, Bob = 12, BobSeconds = 3;

    /// <summary>Hooks side by side reach a little into each other: what lies on both hangs on the right one.</summary>
    private const float Reach = 300;

    private Node? _halo;
    private PabboCycle _bobbing = null!;

    /// <summary>Who hangs on it.</summary>
    public MN407Fish? Fish { get; private set; }

    /// <param name="stage">The stage.</param>
    /// <param name="number">Its number.</param>
    /// <param name="at">Its place.</param>
    /// <param name="total">What it makes with its fish; without it, both have the same number.</param>
    /// <param name="hasSign">Whether one sees the number.</param>
    public static MN407Hook Add(Node stage, int number, Vector2 at, int? total = null, bool hasSign = true)
    {
        var hook = Add<MN407Hook>(stage, number, total, at, new(Reach, 260), hasSign ? new(0, BelowSign) : null, Color.Rgb(0xFFD24A));
        if (hasSign)
        {
            hook._halo = hook.Node.Picture(s_halo, new(0, BelowSign), HaloSize, order: 31).Node;
            hook._halo.IsSwitchedOn = false;
        }
        hook.Node.Picture(s_rope, new(hasSign ? 0 : Ring, (hasSign ? BelowSign : BareHook) + (RopeLength / 2)), RopeLength, order: 19).Node.Add<Support>();
        hook.Node.Picture(s_hook, new(0, -20), 150, order: 20);
        hook.Node.Add<PabboSwing>(swing => (swing.fAngle, swing.fLerp) = (Sway, at.X));
        hook._bobbing = hook.Node.Add<PabboCycle>(static bobbing => (bobbing.vScale, bobbing.fSpeed) = (new(0, Bob), 2 / BobSeconds));
        return hook;
    }

    /// <summary>Lets its number glow, as long as the child holds what belongs to it.</summary>
    public void Glow(bool isGlowing)
    {
        _halo?.IsSwitchedOn = isGlowing;
        if (isGlowing)
            Node.Pulse();
    }

    /// <summary>Pulls up a fish, which hangs on it from now on.</summary>
    public void Take(MN407Fish fish)
    {
        foreach (var one in new MN407Catch[] { fish, this })
        {
            // It may have been on its way home.
            Game.Tweens.Kill(one.Node);
            // Whichever was carried, the fish hangs before the hook, and one sees its number.
            one.piece.PutDown();
            one.Clear();
        }
        Node.MoveLocalTo(piece.Home + new Vector3(0, Pull, 0), 0.8f).Ease(Ease.OutBack);
        Fish = fish;
        fish.Node.Parent = Node;
        if (fish.length > 0)
        {
            // By the mouth, all hang equally high, and one sees which is longer.
            fish.speed = MathF.Abs(fish.speed);
            fish.Node.LocalAngles = new(0, 0, 90);
        }
        fish.Node.MoveLocalTo(new Vector3(0, fish.length > 0 ? Mouth - (fish.length / 2) : -150, 0), 0.4f);
        fish.Wriggle();
    }

    /// <summary>Lets its fish go, and is free for the next one.</summary>
    public void Empty()
    {
        Fish?.piece.Leave();
        Fish?.Node.Destroy();
        Fish = null;
        piece.Leave();
        Free();
    }

    /// <summary>It bobs up and down, until somebody takes it or a fish hangs on it.</summary>
    protected override void OnUpdate() => _bobbing.Enabled = IsFree;

    /// <summary>A toy without a point: the finger comes near it.</summary>
    private static readonly Picture s_hook = Picture.Draw("blunt hook", 110, 150, static p =>
    {
        var bow = Shape.Draw(static o => o.Move(Ring, 44).Line(Ring, -22).Curve(Ring, -76, -42, -72, -40, -18));
        p.Stroke(bow, Color.Rgb(0x6F7B8F), 20);
        p.Stroke(bow, Color.Rgb(0xA9B6C8), 11);
        p.Stroke(Shape.Circle(new(Ring, 56), 12), Color.Rgb(0x6F7B8F), 9);
        p.Solid(Shape.Circle(new(-40, -10), 17), Colors.Red, 6);
    });

    private static readonly Picture s_rope = Picture.Draw("rope", 14, RopeLength, static p => p.Fill(Shape.Box(Rect.Around(default, new(9, RopeLength))), Color.Rgb(0xE9D3A8)));

    private static readonly Picture s_halo = Picture.Draw("halo of a hook", HaloSize, HaloSize, static p =>
    {
        p.Shadow(Shape.Circle(62), Color.Rgb(0xFFF3A0), 34);
        p.Fill(Shape.Circle(66), Color.Rgb(0xFFFBE0));
    });
}
