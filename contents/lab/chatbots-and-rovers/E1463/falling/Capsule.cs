namespace Tovana.Contents.Exp.E1463;

/// <summary>The big rover in his cover, as it was packed on the earth. It falls, hangs on its parachute, and lets him out.</summary>
public sealed class Capsule : Component
{
    private const float CoverAt = 240 * LandingGear.Scale, ChuteAt = 690 * LandingGear.Scale, ChuteSize = 620, OpenSeconds = 0.8f, GoneSeconds = 2, Gone = 1500, Flicker = 0.15f;
    private const int Order = 20;

    private Node _cover = null!, _chute = null!, _glow = null!;
    private SkyCrane _crane = null!;

    internal static Capsule Add(Node parent, Vector2 at, float size)
    {
        var node = new Node("capsule", parent) { LocalPosition = new(at, 0), LocalScale = new(size, size, 1) };
        return node.Add<Capsule>(own =>
        {
            own._crane = SkyCrane.Add(node, default, 1, Order);
            own._glow = node.Picture(s_glow, new(70, 60), order: Order - 2).Node;
            own._cover = node.Picture(LandingGear.Cover, new(50 * LandingGear.Scale, CoverAt), LandingGear.CoverHeight * LandingGear.Scale, Order + 1).Node;
            own._chute = node.Picture(Things.Parachute(Colors.Orange), new(50 * LandingGear.Scale, ChuteAt), ChuteSize, Order - 1).Node;
        });
    }

    /// <summary>The air glows below it as long as it is fast.</summary>
    public void Glow(bool isHot) => _glow.ExFadeActive(isHot, OpenSeconds);

    public void OpenParachute()
    {
        _chute.IsSwitchedOn = true;
        _chute.PopUp(OpenSeconds);
    }

    /// <summary>The cover falls, the parachute is blown away, and there is the crane with the rover.</summary>
    public void Open()
    {
        _cover.MoveBy(new(-500, -Gone), GoneSeconds).Ease(Ease.InQuad);
        _cover.SpinBy(70, GoneSeconds);
        _chute.MoveBy(new(900, Gone), GoneSeconds).Ease(Ease.InQuad);
        _crane.Fold(false);
    }

    protected override void OnCreate()
    {
        _crane.Fold(true);
        _chute.IsSwitchedOn = false;
        _glow.IsSwitchedOn = false;
        _glow.ScaleTo(new Vector3(1.06f, 1.14f, 1), Flicker).BackAndForth();
        Node.MoveBy(new(0, 16), 0.9f).Ease(Ease.InOutSine).BackAndForth();
    }

    private static readonly Picture s_glow = Picture.Draw("glowing air", 1100, 760, static p =>
    {
        foreach (var (width, height, color) in new[] { (500f, 330f, Color.Rgb(0xFF8A3D, 0.45f)), (420, 260, Color.Rgb(0xFFC04A, 0.6f)), (350, 200, Color.Rgb(0xFFF0A8, 0.8f)) })
            p.Fill(Shape.Draw(o => o.Move(-width, 340).Curve(-width, -height * 0.6f, -width * 0.5f, -height, 0, -height).Curve(width * 0.5f, -height, width, -height * 0.6f, width, 340).Curve(width * 0.7f, 60, -width * 0.7f, 60, -width, 340).Close()), color);
    });
}
