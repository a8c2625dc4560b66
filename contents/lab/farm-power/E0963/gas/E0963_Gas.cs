namespace Tovana.Contents.Exp.E0963;

/// <summary>A cloud of gas with a cheeky face. It shrinks in the wind of the fan, and bursts.</summary>
public sealed class E0963_Gas : Component
{
    /// <summary>As wide as it is at first. It shrinks, so it bursts when the wind goes over it for the third time.</summary>
    private const int Strokes = 2;

    /// <summary>After so much of that it shrinks a bit: each time before it bursts.</summary>
    private const float Gust = 0.4f;

    private const float Smallest = 0.6f, ShrinkSeconds = 0.25f, GoSeconds = 0.4f, HoverSeconds = 1.6f;

    private static readonly Vector2 s_area = new(270, 190);

    private SkeletonRenderer _figure = null!;
    private Rubbing _rubbing = null!;
    private int _gusts;

    public bool IsGone => _rubbing.IsFinished;

    /// <param name="size">Where 1 is 300 units wide.</param>
    public static E0963_Gas Add(Node parent, Vector2 at, float size, E0963_Fan fan, int order)
    {
        var node = new Node("gas", parent) { LocalPosition = new(at, 0) };
        node.Area(s_area * size);
        return node.Add<E0963_Gas>(gas =>
        {
            var cloud = GasPictures.Cloud;
            gas._figure = node.Figure(cloud.Make(), -cloud.Middle * size, size, order);
            ShapeFriend.ShowLimbs(gas._figure, false, 0);
            gas._rubbing = Rubbing.Add(node, Strokes, fan, E0963_Fan.Wind);
        });
    }

    /// <summary>It comes out of the dung.</summary>
    public void Appear(Vector3 from)
    {
        var place = Node.Position;
        Node.IsSwitchedOn = true;
        Node.Position = from;
        Node.MoveTo(place, 0.9f).Ease(Ease.OutQuad).OnComplete(() => Node.MoveBy(new(0, 22), HoverSeconds).Ease(Ease.InOutQuad).BackAndForth());
        Node.PopUp(0.9f);
        _figure.State.Set(0, "idle", loop: true);
    }

    protected override void OnCreate()
    {
        Node.IsSwitchedOn = false;
        _rubbing.Rubbed += Shrink;
        _rubbing.Finished += Burst;
    }

    private void Shrink()
    {
        var gusts = (int)(_rubbing.Progress / Gust);
        if (gusts == _gusts || _rubbing.IsFinished)
            return;
        _gusts = gusts;
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gasmove);
        _figure.State.PlayOnce("surprise");
        Node.ScaleTo(float.Lerp(1, Smallest, _rubbing.Progress), ShrinkSeconds);
    }

    private void Burst()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0162_08_pop);
        Node.Parent!.Effect(Particles.Puff, order: 40).PlayOnce(Node.Position);
        Node.ExFadeActive(false, GoSeconds);
    }
}
