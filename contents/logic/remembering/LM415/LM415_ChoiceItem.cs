using Tovana.Modules.Common.Krunet;

namespace Tovana.Contents.Logic.LM415;

/// <summary>A paddling pool with somebody in it: a child, or an octopus. Under water nobody is seen.</summary>
public sealed class LM415_ChoiceItem : BaseClickItem
{
    public const float Width = 330;

    private const float Height = 250, Rim = 150, ChildHeight = 400, OctopusHeight = 170, Under = 0.32f, MoveSeconds = 0.35f;

    /// <summary>Who is in it, held by the feet.</summary>
    private Node _who = null!;
    private ParticleSystem _splash = null!;

    /// <summary>The child who swims here; none beside an octopus.</summary>
    public SkeletonRenderer? chaSpine;

    /// <param name="child">Who swims in it; else an octopus does.</param>
    public static LM415_ChoiceItem Add(Node parent, Vector2 foot, Color color, SkeletonData? child, int order)
    {
        var node = new Node("pool", parent) { LocalPosition = new(foot, 0) };
        node.Picture(Water(color), new(0, Rim), 90, order);
        node.Picture(Wall(color), new(0, Rim / 2), Rim + 50, order + 20);
        node.Area(new(Width, Height), new(0, Height / 2));
        return node.Add<LM415_ChoiceItem>(pool =>
        {
            pool._who = new Node("swimmer", node) { LocalPosition = new(0, 14, 0), LocalScale = new(Under) };
            if (child is null)
            {
                pool._who.Picture(Pictures.Get("octopus"), new(0, Rim + (OctopusHeight / 2)), OctopusHeight, order + 10);
            }
            else
            {
                pool.chaSpine = pool._who.Figure(child, default, ChildHeight / child.Bounds.Height, order + 10);
                pool.chaSpine.Put(Fit.Eyes, Pictures.Get("goggles"));
            }
            pool._who.IsSwitchedOn = false;
            pool._splash = node.Effect(Particles.Splash, at: new(0, Rim), order: order + 30);
        });
    }

    /// <summary>Comes up out of the water, or dives.</summary>
    public async Task Move(bool up, CancellationToken token)
    {
        _splash.PlayOnce();
        _who.IsSwitchedOn = true;
        await _who.ScaleTo(up ? 1 : Under, MoveSeconds).Ease(up ? Ease.OutBack : Ease.InQuad).Finished(token).OrThrow();
        _who.IsSwitchedOn = up;
    }

    private static Picture Water(Color color) => Picture.Draw($"water of a paddling pool {color}", Width, 90, p =>
    {
        p.Fill(Shape.Ellipse(Rect.Around(default, new(Width, 88))), color.Darker(0.12f));
        p.Fill(Shape.Ellipse(Rect.Around(new(0, -3), new(Width - 44, 62))), Color.Rgb(0x7FD3F7));
        p.Fill(Shape.Ellipse(Rect.Around(new(-50, 6), new(90, 12))), Color.White.WithAlpha(0.6f));
    });

    private static Picture Wall(Color color) => Picture.Draw($"wall of a paddling pool {color}", Width, Rim + 50, p =>
    {
        const float Top = Rim / 2, Foot = -Rim / 2;
        p.Fill(Shape.Draw(static o => o.Move(-165, Top).Curve(-150, Top - 58, 150, Top - 58, 165, Top).Line(158, Foot + 24).Curve(130, Foot - 24, -130, Foot - 24, -158, Foot + 24).Close()), color);
        p.Stroke(Shape.Draw(static o => o.Move(-160, 18).Curve(-140, -36, 140, -36, 160, 18)), Color.White.WithAlpha(0.85f), 16);
        p.Stroke(Shape.Draw(static o => o.Move(-157, -26).Curve(-136, -76, 136, -76, 157, -26)), color.Darker(0.14f), 8);
    });
}
