namespace Tovana.Contents.Exp;

/// <summary>
/// Things fly past from the right, and the child pulls a space station up and down: out of their way, or towards them. It can be steered all the time.
/// </summary>
public abstract class FlyByStage : FennikExpStage, IKnowsNextMoves, IShowsOnCard
{
    private const float Patience = 0.4f;
    private const float StationAt = -470, Margin = 20, Near = 480;
    private const int StationOrder = 10, ThingOrder = 30;

    /// <summary>The heights at which things come.</summary>
    protected static readonly float[] Lanes = [-340, -180, -20, 140, 300];

    private readonly List<FlyingThing> _coming = [], _passed = [];

    public SpaceStation station = null!;

    /// <summary>How far before the station something is reached.</summary>
    protected virtual float Reach => 0;

    /// <summary>What has neither reached the station nor passed it, the nearest first.</summary>
    protected IEnumerable<FlyingThing> Coming => _coming.OrderBy(static thing => thing.Node.LocalPosition.X);

    Node IShowsOnCard.OnCard => station.Node;

    /// <summary>As soon as something is near.</summary>
    bool IShowsOnCard.IsWorthShowing => Coming.Any(thing => thing.Node.LocalPosition.X - station.Node.LocalPosition.X < Near);

    protected float Height => station.Node.LocalPosition.Y;

    /// <summary>Where the station should be now; null as long as it is good where it is.</summary>
    protected abstract float? BestHeight { get; }

    /// <summary>Puts the station into the stage.</summary>
    /// <param name="crew">Who looks out of it.</param>
    internal void AddStation(params IEnumerable<SkeletonData> crew) => station = SpaceStation.Add(Node, new(StationAt, Lanes[2]), Lanes[0] - Margin, Lanes[^1] + Margin, StationOrder, crew);

    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (Interact is not { CanInteractAndNotInteracting: true })
            return [];
        return BestHeight is { } height ? [new Move.Drag(station.Node, () => station.Node.Position with { Y = height })] : [new Move.Wait(Patience)];
    }

    protected override void OnCreate()
    {
        station.Grip.AddBeginDragPredicate((_, _) => Interact is { CanInteractAndNotInteracting: true });
        station.Grip.OnBeginDragEvent += (_, _) => Interact!.AddInteractionCount();
        station.Grip.OnEndDragEvent += (_, _) => Interact!.RemoveInteractionCount();
    }

    protected override void OnUpdate()
    {
        foreach (var thing in _coming.ToArray())
            Watch(thing);
        foreach (var thing in _passed.Where(static thing => thing.IsGone).ToArray())
        {
            _passed.Remove(thing);
            thing.Node.Destroy();
        }
    }

    /// <summary>It has reached the station. From now on the lecture cares for it.</summary>
    protected abstract void Touch(FlyingThing thing);

    /// <summary>It has flown past the station.</summary>
    protected abstract void Pass(FlyingThing thing);

    /// <summary>The hand pulls the station all the way up, and down again.</summary>
    protected void ShowSteering() => ShowStep(token =>
    {
        var at = station.Node.Position;
        return HandGuideUtils.Show(shareData?.HandGuide, new Move.Trace([at, at with { Y = Lanes[^1] }, at with { Y = Lanes[0] }]))?.SequenceToUniTask(token) ?? Task.CompletedTask;
    });

    protected FlyingThing Send(Picture look, float lane, float speed)
    {
        var thing = FlyingThing.Add(Node, look, lane, speed, ThingOrder);
        _coming.Add(thing);
        return thing;
    }

    /// <summary>Whether the station would be touched by what flies at this height.</summary>
    protected static bool IsInWay(float station, float lane) => MathF.Abs(station - lane) < SpaceStation.Half.Y + FlyingThing.Half;

    /// <summary>Whether the station would bump into it on its way up or down.</summary>
    protected bool IsBeside(FlyingThing thing) => thing.Node.LocalPosition.X - station.Node.LocalPosition.X < SpaceStation.Half.X + FlyingThing.Half + Margin;

    private void Watch(FlyingThing thing)
    {
        var (place, own) = (thing.Node.LocalPosition, station.Node.LocalPosition);
        var ahead = place.X - own.X;
        if (ahead < -SpaceStation.Half.X - FlyingThing.Half)
        {
            _coming.Remove(thing);
            _passed.Add(thing);
            Pass(thing);
        }
        else if (ahead < SpaceStation.Half.X + FlyingThing.Half + Reach && IsInWay(own.Y, place.Y))
        {
            _coming.Remove(thing);
            Touch(thing);
        }
    }
}
