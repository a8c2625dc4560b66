namespace Tovana.Contents.Math.JoiningAndSplitting;

/// <summary>
/// Somebody who hops is pulled back to one side, like a catapult: the farther, the more of both groups comes together. Who can't pull far pulls again, and
/// goes on from there.
/// </summary>
public sealed class PullStage : GroupsStage, IKnowsNextMoves
{
    private const float Enough = 0.9f, Tremble = 50, Half = 0.5f, MoveSeconds = 0.5f, BackSeconds = 0.6f, Wave = 0.2f, PartSeconds = 1, Away = 0.8f, MostAskew = 25;

    /// <summary>How many have come together with each wave.</summary>
    private static readonly int[] s_waves = [0, 8, 12, int.MaxValue];

    private static readonly Vector3 s_crouching = new(1.2f, 0.7f, 1);

    /// <summary>All the way back: to the side, and down.</summary>
    public static readonly Vector2 WayBack = new(-230, -170);

    public LoosePiece hero = null!;
    public Node[] things = [];

    /// <summary>Shows to which side back is.</summary>
    public Node arrow = null!;

    /// <summary>What the things lie on.</summary>
    public Node field = null!;

    /// <summary>Where the things come together.</summary>
    public Vector2[] middle = [];

    /// <summary>How many belong to the first group.</summary>
    public int first;

    private Vector3 _rest, _last, _size, _heroSize;
    private int _wave;
    private bool _isPull;

    /// <summary>Each thing with its place in the middle. The nearest come first, so that none passes over another.</summary>
    private (Node Thing, Vector2 Place)[] _ways = [];

    /// <summary>How far all pulls together have led to the side, and down: 1 is all the way. What has come together stays so.</summary>
    private Vector2 _pulled;

    private float Pull => (_pulled.X + _pulled.Y) / 2;

    public override void OpenTurn(string task)
    {
        if (!arrow.IsSwitchedOn)
            arrow.PopUp();
        base.OpenTurn(task);
    }

    /// <summary>It is gone when the numbers are told: nothing moves beside them.</summary>
    protected override async Task Cheer()
    {
        await Pause(BackSeconds);
        var away = hero.Node.HopAway(Visit);
        await Pause(PartSeconds / 2);
        SoundLoader.PlayFromKey(Joining_SoundKey.mn607_08_pop);
        int[] parts = [first, whole - first];
        ShowParts(parts);
        await Pause(PartSeconds / 2);
        await Task.WhenAll(away, Pause(PartSeconds), Say(Hops_SoundKey.TwoGroups));
        foreach (var (part, tag) in parts.Zip(tags))
        {
            SpokenNumber.Say(part);
            tag.Node.PopUp(PartSeconds, from: 0.7f);
            await Pause(PartSeconds);
        }
        await Pause(PartSeconds);
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        arrow.IsSwitchedOn = false;
        foreach (var tag in tags)
            tag.Node.IsSwitchedOn = false;
        // They lie about until they come together.
        _size = things[0].LocalScale;
        foreach (var thing in things)
            (thing.LocalScale, thing.LocalAngles) = (_size * Away, new(0, 0, Game.Random.Range(-MostAskew, MostAskew)));
        (_rest, _heroSize) = (hero.Node.LocalPosition, hero.Node.LocalScale);
        _ways = [.. things.OrderBy(Across).Zip(middle.OrderBy(static place => place.X)).OrderBy(static way => MathF.Abs(Across(way.First)))];
        // Many children push the things together themselves.
        StaysHere(field);
        // It hops only when it is let go.
        WhenTapped(hero.Node, () =>
        {
            SoundLoader.PlayFromKey(Joining_SoundKey.mo503_03_touch);
            AskAgainIfQuiet();
        });
        hero.Node.Hops(hero, "tug");
        hero.OnBeginDragEvent += (_, _) => (_isPull, _last) = (false, _rest);
        hero.OnDragEvent += (_, _) =>
        {
            Hold();
            Gather(System.Math.Min(s_waves.Length - 1, (int)(Pull / Wave)));
        };
        hero.OnEndDragEvent += (_, _) => hero.Node.ScaleTo(_heroSize, MoveSeconds).Ease(Ease.OutBack);
        // It has no place: wherever it is let go, it has pulled.
        hero.GoesHome = false;
        hero.Dropped += _ => Release();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        hero.IsLoose && Interact is { CanInteract: true } && hero.Node.ExGetSeenMiddle() is var middle ? [new Move.Trace([middle, middle + new Vector3(WayBack, 0)])] : [];

    /// <summary>Neither up nor to the other side anything moves. The farther back, the more it crouches.</summary>
    private void Hold()
    {
        var place = hero.Node.LocalPosition;
        // Who only touches it hasn't pulled.
        _isPull |= Vector3.Distance(place, _rest) > Tremble;
        _pulled = Vector2.Clamp(_pulled + Vector2.Max((place - _last).AsVector2() / WayBack, Vector2.Zero), Vector2.Zero, Vector2.One);
        _last = place;
        hero.Node.LocalPosition = _rest + Vector3.Clamp(place - _rest, new(WayBack, 0), Vector3.Zero);
        hero.Node.LocalScale = _heroSize * Vector3.Lerp(Vector3.One, s_crouching, Pull);
    }

    private static float Across(Node thing) => thing.LocalPosition.X;

    private void Gather(int wave)
    {
        if (wave <= _wave)
            return;
        SoundLoader.PlayFromKey(Hops_SoundKey.moveObj);
        foreach (var (thing, place) in _ways.Take(s_waves[wave]).Skip(s_waves[_wave]))
        {
            thing.MoveLocalTo(place, MoveSeconds);
            thing.TurnLocalTo(0, MoveSeconds);
            thing.ScaleTo(_size, MoveSeconds);
        }
        _wave = wave;
    }

    private void Release()
    {
        hero.GoHome().Forget();
        if (Pull < Enough)
        {
            if (!_isPull)
                return;
            // Many children take it up to what is to come together, or straight down.
            var isAstray = MathF.Min(_pulled.X, _pulled.Y) < Half;
            if (isAstray)
                ShowStep();
            Say(isAstray ? Hops_SoundKey.WrongWay : Hops_SoundKey.FurtherBack).Forget();
            return;
        }
        hero.Node.Act("clear");
        Burst(hero.Node);
        arrow.ExFadeActive(false, MoveSeconds);
        Hit();
        Finish(first, whole - first).Forget();
    }
}
