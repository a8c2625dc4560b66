namespace Tovana.Contents.Exp.E1262;

/// <summary>A paddle over a film, in a paw that reaches in from the side: each touch is a stroke through the water. It is a toy, and nothing waits for it.</summary>
public sealed class E1262Paddle : Component
{
    private const float Height = 330, StrokeSeconds = 0.7f, Swing = 48;

    private static readonly Picture s_arm = Picture.Draw("arm that holds a paddle", 580, 420, static p =>
    {
        var fur = Color.Rgb(0x6EC1F2);
        var arm = Shape.Draw(static o => o.Move(-270, -60).Curve(-60, -90, 60, -30, 200, -4));
        p.Stroke(arm, fur.Darker(0.18f), 82);
        p.Stroke(arm, fur, 66);
        p.Solid(Shape.Circle(new(212, 0), 50), fur, 8);
        // Four fingers close around the shaft.
        for (var i = 0; i < 4; i++)
            p.Solid(Craft.Box(246, 36 - (i * 24), 72, 25, 12), fur.Lighter(0.12f), 5);
    });

    private Node _paddle = null!, _paddleStroke = null!;
    private ParticleSystem _splash = null!;
    private bool _isRowing;

    public static E1262Paddle Add(Node parent, Vector2 at)
    {
        var node = new Node("paddle", parent, false) { LocalPosition = new(at, 0) };
        node.Area(new(220, Height));
        return node.Add<E1262Paddle>(own =>
        {
            own._paddle = node.Picture(BandBoat.Paddle, Vector2.Zero, Height, order: 2).Node;
            var edge = BandBoat.Paddle.Outline(Color.White, BrightEdge.Width);
            own._paddleStroke = own._paddle.Picture(edge, Vector2.Zero, edge.Size.Y * Height / BandBoat.PaddleHeight, order: 1).Node;
            own._paddle.Picture(s_arm, new(-s_arm.Size.X / 2 + 40, 90), order: 3);
            own._splash = node.Effect(Particles.Splash, at: new(0, -Height / 4), order: 3);
        });
    }

    /// <summary>Whether the child knows already that one can row.</summary>
    public bool HasRowed => !_paddleStroke.IsSwitchedOn;

    public Tween OpenUI() => Exp_TweenAni.ObjectShowTween(Node);

    public void CloseUI() => Node.IsSwitchedOn = false;

    /// <summary>Whoever pulls it through the water rows, too.</summary>
    protected override void OnCreate() => Node.Add<PointerUpTrigger>().Events.Where(_ => !_isRowing).Subscribe(_ => PlayRow()).AddTo(this);

    private void PlayRow()
    {
        _isRowing = true;
        // Whoever has tapped once knows that one can.
        _paddleStroke.IsSwitchedOn = false;
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.Splashing);
        _splash.PlayOnce();
        _paddle.TurnLocalTo(-Swing, StrokeSeconds / 2).Ease(Ease.InOutSine).OnComplete(() =>
            _paddle.TurnLocalTo(0, StrokeSeconds / 2).Ease(Ease.InOutSine).OnComplete(() => _isRowing = false));
    }
}
