namespace Tovana.Contents.Exp.E1262;

/// <summary>A paddle over a film, in a paw that reaches in from the side: each tap is a stroke through the water. It is a toy, and nothing waits for it.</summary>
public sealed class E1262Paddle : Component
{
    private const float Height = 330, StrokeSeconds = 0.7f, Swing = 48;

    private static readonly Picture s_arm = Picture.Draw("arm that holds a paddle", 560, 110, static p =>
    {
        var fur = Color.Rgb(0x6EC1F2);
        p.Solid(Craft.Box(-40, 0, 480, 66, 33), fur, 8);
        p.Solid(Shape.Circle(new(222, 0), 48), fur, 8);
    });

    private Node _paddle = null!;
    private ParticleSystem _splash = null!;
    private bool _isRowing;

    public static E1262Paddle Add(Node parent, Vector2 at)
    {
        var node = new Node("paddle", parent, false) { LocalPosition = new(at, 0) };
        node.Area(new(220, Height));
        return node.Add<E1262Paddle>(own =>
        {
            own._paddle = node.Picture(BandBoat.Paddle, Vector2.Zero, Height, order: 2).Node;
            own._paddle.Picture(s_arm, new(-s_arm.Size.X / 2 + 40, 90), order: 3);
            own._splash = node.Effect(Particles.Splash, at: new(0, -Height / 2), order: 3);
        });
    }

    public void OpenUI()
    {
        Node.IsSwitchedOn = true;
        Node.PopUp();
    }

    public void CloseUI() => Node.IsSwitchedOn = false;

    protected override void OnCreate()
    {
        var touch = Node.Add<ClickableObject>();
        touch.ClickPredicate += (_, _) => !_isRowing;
        touch.OnClick += (_, _) => PlayRow();
    }

    private void PlayRow()
    {
        _isRowing = true;
        SoundLoader.PlaySfxFromKey(E1262_SoundKey.Splashing);
        _splash.PlayOnce();
        _paddle.TurnLocalTo(-Swing, StrokeSeconds / 2).Ease(Ease.InOutSine).OnComplete(() =>
            _paddle.TurnLocalTo(0, StrokeSeconds / 2).Ease(Ease.InOutSine).OnComplete(() => _isRowing = false));
    }
}
