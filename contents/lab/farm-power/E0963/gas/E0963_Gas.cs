namespace Tovana.Contents.Exp.E0963;

/// <summary>A cloud of gas with a cheeky face. It shrinks each time the wind of the fan has swept across it, and bursts at the third time.</summary>
public sealed class E0963_Gas : Component, IKnowsNextMoves, IMakesWay
{
    /// <summary>The first two make it shrink, and the third one bursts it.</summary>
    private const int Strokes = 3;

    /// <summary>How far the hand waves beyond its edge, and how finely a quick way is looked at.</summary>
    private const float Beyond = 30, Grain = 12;

    private const float Smallest = 0.6f, ShrinkSeconds = 0.25f, GoSeconds = 0.4f, ShortestHover = 1.4f, LongestHover = 2;

    /// <summary>The fan is large: its wind reaches the cloud from above and from below, too.</summary>
    private const float Reach = 135;

    private Node _cloud = null!;
    private SkeletonRenderer _figure = null!;
    private E0963_Fan _fan = null!;
    private Vector3 _last;
    private bool _isInWind;

    /// <summary>How often the wind has got hold of it.</summary>
    public int Gusts { get; private set; }

    public bool IsGone => Gusts >= Strokes;

    private Collider Area => Node.Get<Collider>()!;

    private Vector3 Wind => _fan.Node.ToWorld(new Vector3(E0963_Fan.Wind, 0));

    /// <summary>To and fro, until it is gone.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves() => IsGone || !Node.IsActive || Interact.Above(Node) is { CanInteractAndNotInteracting: false } ? []
        : [new Move.Trace([_fan.Node.ExGetSeenMiddle(), .. Enumerable.Range(0, Strokes - Gusts + 2).Select(End)])];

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
            gas._fan = fan;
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
        _fan.OnBeginDragEvent += (_, _) => (_last, _isInWind) = (Wind, IsAt(Wind));
        _fan.OnDragEvent += (_, _) => Feel();
    }

    private bool IsAt(Vector3 wind) => Area.Contains(new(wind.X, wind.Y));

    /// <summary>Where a stroke ends: beside the cloud.</summary>
    private Vector3 End(int stroke)
    {
        var (area, held) = (Area.Bounds, _fan.Node.ExGetSeenMiddle() - Wind);
        return new Vector3(stroke % 2 == 0 ? area.Left - Beyond : area.Right + Beyond, area.Center.Y, 0) + held;
    }

    /// <summary>A quick fan may have crossed it between two moments.</summary>
    private void Feel()
    {
        var (from, to) = (_last, Wind);
        _last = to;
        var grains = (int)(Vector3.Distance(from, to) / Grain) + 1;
        for (var i = 1; i <= grains && !IsGone && Node.IsActive; i++)
        {
            var was = _isInWind;
            _isInWind = IsAt(Vector3.Lerp(from, to, i / (float)grains));
            if (was && !_isInWind)
                Shrink();
        }
    }

    private void Shrink()
    {
        Gusts++;
        if (IsGone)
        {
            Burst();
            return;
        }
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0963_gasmove);
        _figure.State.PlayOnce("surprise");
        _cloud.ScaleTo(float.Lerp(1, Smallest, Gusts / (float)Strokes), ShrinkSeconds);
    }

    private void Burst()
    {
        SoundLoader.PlaySfxFromKey(E0963_SoundKey.e0162_08_pop);
        Node.Parent!.Effect(Particles.Puff, order: 40).PlayOnce(Node.Position);
        Node.ExFadeActive(false, GoSeconds);
    }
}
