namespace Tovana.Contents.Logic.LM415;

/// <summary>A soap bubble. It can be popped at any time.</summary>
public sealed class LM415_Bubble : Component, IPointerClick
{
    private const float Size = 150, FadeSeconds = 0.4f, Rise = 60;

    private ParticleSystem _burst = null!;
    private Vector3 _home;

    public static LM415_Bubble Add(Node parent, Vector2 at, int order)
    {
        var node = parent.Picture(s_bubble, at, Size, order).Node;
        node.Area(new(Size));
        node.IsSwitchedOn = false;
        return node.Add<LM415_Bubble>(bubble => (bubble._burst, bubble._home) = (parent.Effect(Particles.Pop, order: order), node.LocalPosition));
    }

    public void Appear()
    {
        Node.ExFadeActive(true, FadeSeconds);
        Node.MoveLocalTo(_home + new Vector3(0, Rise, 0), FadeSeconds * 4).From(_home);
    }

    public void Hide() => Node.ExFadeActive(false, FadeSeconds);

    public void OnPointerClick(PointerEvent pointer)
    {
        SoundLoader.PlaySfxFromKey(LM415_SoundKey.bubblepop);
        _burst.PlayOnce(Node.Position);
        Node.ExFadeActive(false, 0);
    }

    private static readonly Picture s_bubble = Picture.Draw("soap bubble", Size, Size, static p =>
    {
        p.Fill(Shape.Circle(70), Color.Rgb(0xBDEBFF).WithAlpha(0.4f));
        p.Stroke(Shape.Circle(68), Color.White.WithAlpha(0.9f), 5);
        p.Fill(Shape.Ellipse(Rect.Around(new(-26, 30), new(36, 22))), Color.White.WithAlpha(0.9f));
    });
}
