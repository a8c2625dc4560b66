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

    /// <summary>Told of each touch, also before it counts.</summary>
    public event Action? Touched;

    /// <param name="child">Who swims in it; else an octopus does.</param>
    public static LM415_ChoiceItem Add(Node parent, Vector2 foot, Color color, SkeletonData? child, int order)
    {
        var node = new Node("pool", parent) { LocalPosition = new(foot, 0) };
        foreach (var (depth, step) in new[] { (Depth.Back, 0), (Depth.Front, 20) })
        {
            var half = Things.PaddlingPool(color, Width, depth);
            node.Picture(half, new(0, half.Size.Y / 2), order: order + step);
        }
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
                pool.chaSpine = pool._who.Figure(child, default, height: ChildHeight, order: order + 10);
                pool.chaSpine.Put(Fit.Eyes, Pictures.Get("goggles"));
            }
            pool._who.IsSwitchedOn = false;
            pool._splash = node.Effect(Particles.Splash, at: new(0, Rim), order: order + 30);
        });
    }

    public override void OnPointerClick(PointerEvent pointer)
    {
        Touched?.Invoke();
        base.OnPointerClick(pointer);
    }

    /// <summary>Comes up out of the water, or dives.</summary>
    public async Task Move(bool up, CancellationToken token)
    {
        _splash.PlayOnce();
        _who.IsSwitchedOn = true;
        await _who.ScaleTo(up ? 1 : Under, MoveSeconds).Ease(up ? Ease.OutBack : Ease.InQuad).Finished(token);
        _who.IsSwitchedOn = up;
    }
}
