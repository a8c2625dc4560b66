namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A shape comes for a walk, or wakes up, and tells of itself: the child touches one of its corners, and then one of its sides.</summary>
public abstract class MeetStage : PartsStage
{
    private const float FarAway = 1300, WalkSeconds = 2.6f;
    private const string Pop = "C0562_pop_up_object_2", Touched = "mn417_touchon_3", Clear = "mo617_xylophone_2";

    /// <summary>Whether it sleeps here until it is woken; else it comes for a walk.</summary>
    public bool isAsleep;

    private bool _asksForSides;

    protected abstract MeetLines Lines { get; }

    /// <summary>How slowly its lights go out.</summary>
    protected virtual float DarkenSeconds => 0;

    /// <summary>How long it rests when its sides are counted.</summary>
    protected virtual float RestSeconds => 1.2f;

    /// <summary>So long one still sees it when it says goodbye.</summary>
    protected virtual float EndSeconds => 0.5f;

    protected override async Task Run()
    {
        var figure = shape.Figure.State;
        await (isAsleep ? WakeUp() : WalkIn());
        await Tell(isAsleep ? "greeting" : "smile", Lines.Hello);
        if (isAsleep)
            await SitDown();

        await Ask(lights.Corners, Lines.TouchCorner);
        SoundLoader.PlaySfxFromKey(Touched);
        Praise(lights.Corners);
        await Tell("correct", Lines.Corners);
        lights.Darken(DarkenSeconds);

        SoundLoader.PlaySfxFromKey(Touched);
        _asksForSides = true;
        await Ask(lights.Sides, Lines.TouchSide);
        Praise(lights.Sides);
        await Tell("correct", Lines.Sides);
        lights.Darken(DarkenSeconds);
        await Pause(1.6f);
        await Task.WhenAll(CountSides(), Tell("correct", Lines.CountSides));
        lights.Darken(DarkenSeconds);
        await Pause(RestSeconds);
        lights.Light([.. lights.All], "");
        await Say(Lines.Ending);
        lights.Darken(DarkenSeconds);
        shape.StandUp();
        figure.Set(0, "clear", loop: true);
        SoundLoader.PlayFromKey(Lines.Goodbye);
        SoundLoader.PlaySfxFromKey(Clear);
        await Pause(EndSeconds);
        CompleteStage();
    }

    protected override void OnCreate()
    {
        base.OnCreate();
        shape.TouchableFace();
        Offer(shape.Node);
        if (isAsleep)
        {
            shape.Figure.State.Set(0, "sleep", loop: true);
            return;
        }
        shape.StandUp(0);
        shape.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    /// <summary>While all that is meant glows, the hand touches one of it.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await Task.WhenAll(ShowWay(token), ShowNextMove(token));
    }

    protected override string ReplyTo(Node touched) => touched == shape.Node ? _asksForSides ? Lines.FaceNoSide : Lines.FaceNoCorner
        : lights.Sides.Contains(touched) ? Lines.NoCorner : Lines.NoSide;

    /// <summary>Whoever has found one of them sees them all.</summary>
    private void Praise(IReadOnlyList<Node> found)
    {
        lights.Light(found, Pop);
        Sparkle(found);
    }

    /// <summary>It moves so for as long as it speaks.</summary>
    private async Task Tell(string movement, string line)
    {
        shape.Figure.State.Set(0, movement, loop: true);
        await Say(line);
        shape.Figure.State.Set(0, "idle", loop: true);
    }

    private async Task CountSides()
    {
        await lights.LightOneByOne(lights.Sides, Pop, Visit);
        Sparkle(lights.Sides);
    }

    private void Sparkle(IReadOnlyList<Node> found)
    {
        foreach (var light in found)
            Node.BurstSmall(light);
    }

    private async Task WalkIn()
    {
        shape.Figure.State.Set(0, "walk", loop: true);
        await shape.Node.MoveBy(new(FarAway, 0), WalkSeconds).Finished(Visit).Heard(Lines.Steps);
        shape.Figure.State.Set(0, "idle", loop: true);
        await SitDown();
        await Say(Lines.Arrives);
    }

    private async Task SitDown()
    {
        shape.SitDown();
        await Pause(0.8f);
    }

    private async Task WakeUp()
    {
        await Say(Lines.Arrives);
        SoundLoader.PlaySfxFromKey(Lines.Steps);
        shape.StandUp();
        shape.Figure.State.PlayOnce("surprise");
        await Pause(0.8f);
    }
}
