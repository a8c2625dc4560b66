namespace Tovana.Contents.Exp.E0963;

/// <summary>A cloud of gas with a cheeky face. It shrinks in the wind of the fan, and bursts.</summary>
public sealed class E0963_Gas : Component
{
    /// <summary>The first two make it shrink, and the third one bursts it.</summary>
    private const int Strokes = 3;

    /// <summary>What one of them has to do at least: nobody goes from edge to edge each time.</summary>
    private const float Gust = 0.3f;

    private const float Smallest = 0.6f, ShrinkSeconds = 0.25f, GoSeconds = 0.4f, ShortestHover = 1.4f, LongestHover = 2;

    /// <summary>The fan is large: its wind reaches the cloud from above and from below, too.</summary>
    private const float Reach = 135;

    private Node _cloud = null!;
    private SkeletonRenderer _figure = null!;
    private Rubbing _rubbing = null!;

    /// <summary>How often the wind has got hold of it.</summary>
    public int Gusts { get; private set; }

    public bool IsGone => Gusts >= Strokes;

    /// <param name="size">Where 1 is 300 units wide.</param>
    public static E0963_Gas Add(Node parent, Vector2 at, float size, E0963_Fan fan, int order)
    {
        var node = new Node("gas", parent) { LocalPosition = new(at, 0) };
        node.Add<CircleCollider>(area => (area.Radius, area.IsTrigger) = (Reach * size, true));
        return node.Add<E0963_Gas>(gas =>
        {
            var cloud = GasPictures.Cloud;
            // It shrinks, and the wind reaches it as well as before.
            gas._cloud = new Node("cloud", node);
            gas._figure = gas._cloud.Figure(cloud.Make(), -cloud.Middle * size, size, order);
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
        Node.MoveTo(place, 0.9f).Ease(Ease.OutQuad).OnComplete(() => Node.MoveBy(new(0, 22), Game.Random.Range(ShortestHover, LongestHover)).Ease(Ease.InOutQuad).BackAndForth());
        Node.PopUp(0.9f);
        _figure.State.Set(0, "idle", loop: true);
    }

    protected override void OnCreate()
    {
        Node.IsSwitchedOn = false;
        _rubbing.Rubbed += Shrink;
    }

    private void Shrink()
    {
        var gusts = (int)(_rubbing.Progress / Gust);
        if (gusts == Gusts || IsGone)
            return;
        Gusts = gusts;
        if (IsGone)
        {
            Burst();
            return;
        }
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gasmove);
        _figure.State.PlayOnce("surprise");
        _cloud.ScaleTo(float.Lerp(1, Smallest, _rubbing.Progress), ShrinkSeconds);
    }

    private void Burst()
    {
        _rubbing.Enabled = false;
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0162_08_pop);
        Node.Parent!.Effect(Particles.Puff, order: 40).PlayOnce(Node.Position);
        Node.ExFadeActive(false, GoSeconds);
    }
}
