namespace Tovana.Contents.Math.MN481;

/// <summary>
/// The child joins dots in their order, and so draws something. Every so many dots there is a goal, whose number is said: that is how one
/// counts in steps.
/// </summary>
public abstract partial class MN481_BaseStage : StageBase
{
    private const float LongestTap = 30;

    public DotPath dotController = null!;

    /// <summary>Who looks on from amidst the dots.</summary>
    public SkeletonRenderer character = null!;

    public MN481_Lines lines = null!;

    private Vector2 _pressed;

    /// <summary>The dot on which the child has put its finger, if that comes later.</summary>
    private PathDot? _ahead;

    /// <summary>How many dots the child's lines have touched.</summary>
    private int _touched;

    /// <summary>Whether the next goal shines. In the end the child finds it alone.</summary>
    protected virtual bool ShowsGoals => !IsLastStage;

    protected virtual bool ShowsFirstGoal => ShowsGoals;

    /// <summary>What is heard when the next goal begins to shine.</summary>
    protected virtual string GoalSound => DotSounds.Goal;

    /// <summary>Whether the hand shows at once how one draws on.</summary>
    protected virtual bool ShowsHow => IsFirstStage;

    /// <summary>The key of what a child hears that errs before it has reached a dot.</summary>
    protected virtual string TaskKey => lines.Start;

    /// <summary>Whether all dots are seen: then a tap leaves none out.</summary>
    protected virtual bool ShowsAll => true;

    protected override bool CountsSlips => true;

    /// <summary>At a goal one may rest.</summary>
    protected override bool IsBegun => dotController.CurrentDot is { index: > 0, IsGoal: false };

    protected override bool TellsRest => IsBegun;

    /// <summary>Whether the way to the next goal begins at one: so many more, the child has heard.</summary>
    private bool CountsInSteps => dotController.Dots[dotController.targetNumberIndex - dotController.step].IsGoal;

    private bool IsTap => Vector2.Distance(_pressed, Game.Input.Position) < LongestTap;

    /// <summary>Whether the child draws already.</summary>
    private bool HasBegun => dotController.CurrentDot is { index: > 0 } || Interact is { IsInteracting: true };

    protected override async Task Run()
    {
        dotController.OnActiveDot += Reach;
        dotController.OnWrong += Fail;
        dotController.Touched += () =>
        {
            // Who draws the wrong way round hears how it goes on, and not only sees it.
            if (IsTap)
                ShowNext();
            else
                AskForNext().Forget();
        };
        foreach (var dot in dotController.Dots)
            dot.Node.Get<ClickableObject>()!.ClickPredicate += (_, _) => !LeavesOut(dot);
        await Open();
        await Intro();
        if (HasBegun)
            return;
        if (ShowsHow)
            ShowNextMove(Visit).Forget();
        OpenTurn(TaskKey);
    }

    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (Game.Input.WentDown())
        {
            _pressed = Game.Input.Position;
            _ahead = Game.Input.Events?.NodeAt(_pressed)?.FindAbove<PathDot>() is { } dot && IsAhead(dot) ? dot : null;
        }
        if (Game.Input.WentUp() && _ahead is { IsReached: false } && Interact is { CanInteractAndNotInteracting: true })
            AskForNext().Forget();
    }

    protected override Task RepeatTask(CancellationToken token) => Remind(lines.Hint, token);

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await Wait.Seconds(character.Call(Cry.Wonder), token);
        await RepeatTask(token);
        await Hint(token);
    }

    protected virtual async Task Open()
    {
        foreach (var line in lines.Opening)
            await Say(line);
    }

    /// <summary>What the child sees before its turn.</summary>
    protected virtual async Task Intro()
    {
        CameraMove();
        dotController.Begin();
        var first = dotController.Dots[0].Node;
        if (TaskKey != lines.Start)
            await Explain(lines.Start, first, first, first);
        else
            GiveTask(lines.Start, first, first, first);
        if (lines.Count is { } count)
        {
            await SoundLoader.Quiet(Visit);
            await CountTo(count, () => HasBegun);
        }
        if (ShowsFirstGoal && !dotController.Dots[dotController.targetNumberIndex].IsReached)
            MarkGoal();
    }

    /// <summary>What happens when a goal is reached, beside its number being said.</summary>
    protected virtual void Celebrate(PathDot goal) => character.State.PlayOnce("happy02");

    /// <summary>What comes of the drawing when all is joined.</summary>
    protected abstract Task Finish();

    /// <summary>What else happens at each dot that is reached.</summary>
    protected virtual void Follow(PathDot dot) { }

    protected virtual void Disappoint() => character.State.PlayOnce("wrong02");

    /// <summary>The goals, in their order.</summary>
    protected IEnumerable<PathDot> Goals => dotController.Dots.Where(static dot => dot.IsGoal);

    protected static Vector2 PlaceOf(PathDot dot) => new(dot.Node.Position.X, dot.Node.Position.Y);

    private void MarkGoal() => dotController.Dots[dotController.targetNumberIndex].Mark(true);

    /// <summary>Counts the dots up to the first goal, until the child draws on.</summary>
    private async Task CountTo(string line, Func<bool> drawsOn)
    {
        if (drawsOn())
            return;
        var seconds = SoundLoader.PlayFromKey(line) / dotController.step;
        foreach (var dot in dotController.Dots.Skip(1).Take(dotController.step))
        {
            dot.Flash(seconds);
            SoundLoader.PlaySfxFromKey(DotSounds.Count);
            await Pause(seconds);
            if (drawsOn())
                return;
        }
    }

    private void Reach(PathDot dot)
    {
        Interact!.ClickInteraction();
        // Whoever errs now hears how it goes on, and not where it began.
        OpenTurn(lines.Hint);
        SoundLoader.PlaySfxFromKey(DotSounds.Dot);
        Follow(dot);
        _touched++;
        _leftOut.AddRange(LeftOutBefore(dot));
        _before = dot;
        if (dot.index == dotController.LastNumberIndex)
            Clear(dot).Forget();
        else if (dot.index == dotController.targetNumberIndex)
        {
            // A line that takes the short way to the first goal leaves out what was to be counted.
            var missed = ShowsAll && !CountsInSteps && _touched * 2 <= dotController.step ? lines.Count : null;
            Correct(dot, missed).Forget();
            if (missed is not null)
                return;
        }
        if (!IsCompleted && Interact.CanInteract)
            CameraMove();
    }

    /// <param name="missed">The key of the numbers that the line has left out: they are counted before the view moves on.</param>
    private async Task Correct(PathDot goal, string? missed)
    {
        PathDot[] leftOut = [.. _leftOut];
        _leftOut.Clear();
        var isFirst = dotController.targetNumberIndex == dotController.step;
        dotController.GoOn();
        Celebrate(goal);
        if (ShowsGoals)
        {
            MarkGoal();
            SoundLoader.PlaySfxFromKey(GoalSound);
        }
        await Pause(SpokenNumber.Say(goal.number));
        if (missed is not null)
        {
            await CountTo(missed, () => dotController.CurrentDot != goal);
            CameraMove();
        }
        else if (leftOut.Length > 0)
            await Name(leftOut, goal);
        if (isFirst && dotController.CurrentDot == goal)
            await Say(lines.FirstGoal);
    }

    /// <param name="chosen">Where the line has ended; nothing beside all dots.</param>
    private void Fail(PathDot? chosen)
    {
        SoundLoader.PlaySfxFromKey(DotSounds.Wrong);
        Disappoint();
        if (Miss())
            Help().Forget();
        else if (chosen is null)
            AskForNext().Forget();
    }

    /// <summary>After many mistakes the hand comes at once.</summary>
    private async Task Help()
    {
        SoundLoader.PlayFromKey(lines.Hint);
        await ShowNextMove(Visit);
    }

    private async Task Clear(PathDot last)
    {
        Interact!.CanInteract = false;
        Hit();
        Celebrate(last);
        await Pause(MathF.Max(0.8f, SpokenNumber.Say(last.number)));
        await CountGoals();
        await Finish();
        CompleteStage();
    }

    /// <summary>All goals are seen, and counted once more.</summary>
    protected virtual async Task CountGoals()
    {
        dotController.Close();
        Travel(default, Screen.Height / 2, 0.8f);
        await Pause(1);
        await Explain(lines.Clear, [.. Goals.Select(static dot => dot.Node)]);
    }
}
