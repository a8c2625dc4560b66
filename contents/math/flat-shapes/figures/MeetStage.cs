namespace Tovana.Contents.Math.FlatShapes;

/// <summary>A shape comes for a walk, or wakes up, and tells of itself: the child touches one of its corners, and then one of its sides.</summary>
public abstract class MeetStage : StageBase, IKnowsNextMoves
{
    private const float FarAway = 1300, WalkSeconds = 2.6f;

    public LivingShape shape = null!;
    public ShapeLights lights = null!;

    /// <summary>Whether it sleeps here until it is woken; else it comes for a walk.</summary>
    public bool isAsleep;

    private IReadOnlyList<Node> _wanted = [];
    private string _task = "";
    private bool _isTouched;

    protected abstract MeetLines Lines { get; }

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? _wanted.Select(static light => new Move.Tap(light)) : [];

    protected override void OnCreate()
    {
        foreach (var light in lights.All)
            WhenTapped(light, () => Judge(light).Forget());
        if (isAsleep)
        {
            shape.Figure.State.Set(0, "sleep", loop: true);
            return;
        }
        shape.StandUp(0);
        shape.Node.LocalPosition -= new Vector3(FarAway, 0, 0);
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await Task.WhenAll(lights.Blink(_wanted, token), ShowNextMove(token));
    }

    private async Task Run()
    {
        var figure = shape.Figure.State;
        await (isAsleep ? WakeUp() : WalkIn());
        figure.PlayOnce("greeting");
        await Say(Lines.Hello);
        shape.SitDown();
        await Pause(0.8f);

        await Ask(lights.Corners, Lines.TouchCorner);
        lights.Light(lights.Corners, Lines.Pop);
        figure.PlayOnce("correct");
        await Say(Lines.Corners);
        lights.Darken();

        await Ask(lights.Sides, Lines.TouchSide);
        lights.Light(lights.Sides, Lines.Pop);
        figure.PlayOnce("correct");
        await Say(Lines.Sides);
        lights.Darken();
        await Pause(0.5f);
        await Task.WhenAll(lights.LightOneByOne(lights.Sides, Lines.Pop, Visit), Say(Lines.CountSides));
        lights.Light(lights.Corners, "");
        await Say(Lines.Ending);
        lights.Darken();
        shape.StandUp();
        figure.Set(0, "clear", loop: true);
        await Say(Lines.Goodbye);
        await Pause(SoundLoader.PlaySfxFromKey(Lines.Clear));
        CompleteStage();
    }

    private async Task WalkIn()
    {
        shape.Figure.State.Set(0, "walk", loop: true);
        SoundLoader.PlaySfxFromKey(Lines.Steps);
        shape.Node.MoveBy(new(FarAway, 0), WalkSeconds).Ease(Ease.OutSine);
        await Task.WhenAll(Pause(WalkSeconds), Say(Lines.Arrives));
    }

    private async Task WakeUp()
    {
        await Say(Lines.Arrives);
        SoundLoader.PlaySfxFromKey(Lines.Steps);
        shape.StandUp();
        shape.Figure.State.PlayOnce("surprise");
        await Pause(0.8f);
    }

    private async Task Judge(Node light)
    {
        CloseTurn();
        if (_wanted.Contains(light))
        {
            Hit();
            _isTouched = true;
            return;
        }
        var needsHelp = Miss();
        SoundLoader.PlaySfxFromKey(Lines.Fails);
        shape.Figure.State.PlayOnce("curious");
        await Pause(SoundLoader.PlayFromKeyIfNonePlaying(_wanted == lights.Corners ? Lines.NoCorner : Lines.NoSide));
        OpenTurn(_task);
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task Ask(IReadOnlyList<Node> wanted, string task)
    {
        (_wanted, _task, _isTouched) = (wanted, task, false);
        await Say(task);
        OpenTurn();
        await Wait.Until(() => _isTouched, Visit).OrThrow();
    }
}
