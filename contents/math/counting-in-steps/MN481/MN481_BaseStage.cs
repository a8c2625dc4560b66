using Tovana.Common.Script.BaseFramework.Cameras;
using Tovana.Modules.Dots;

namespace Tovana.Contents.Math.MN481;

/// <summary>
/// The child joins dots in their order, and so draws something. Every so many dots there is a goal, whose number is said: that is how one
/// counts in steps.
/// </summary>
public abstract class MN481_BaseStage : StageBase
{
    private const float FollowSeconds = 1, Margin = 110;

    private static readonly Vector2 s_aside = new(-740, -470);

    public DotPath dotController = null!;

    /// <summary>Who looks on from amidst the dots.</summary>
    public SkeletonRenderer character = null!;

    public MN481_Lines lines = null!;

    private Sequence? _travel;

    /// <summary>Half the height of what the camera shows while the child draws.</summary>
    protected abstract float OrthoSizeTarget { get; }

    protected Camera Camera => Game.Screen.MainCamera!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        dotController.OnActiveDot += Reach;
        dotController.OnWrong += Fail;
        Begin().Forget();
    }

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        SoundLoader.PlayFromKey(lines.Hint);
        await ShowNextMove(token);
    }

    /// <summary>What the child sees before its turn.</summary>
    protected virtual async Task Intro()
    {
        CameraMove();
        dotController.Begin();
        var first = dotController.Dots[0].Node;
        await Explain(lines.Start, first, first, first);
        if (lines.Count is { } count)
            await CountTo(count);
        if (!IsLastStage)
            MarkGoal();
    }

    /// <summary>What happens when a goal is reached, beside its number being said.</summary>
    protected virtual void Celebrate(PathDot goal) => character.State.PlayOnce("happy02");

    /// <summary>What comes of the drawing when all is joined.</summary>
    protected abstract Task Finish();

    protected virtual void Disappoint() => character.State.PlayOnce("wrong02");

    /// <summary>Looks at the present dot, and shows as much as possible of the way to the next goal.</summary>
    protected virtual void CameraMove()
    {
        var (height, width) = (OrthoSizeTarget, OrthoSizeTarget * Camera.Aspect);
        var current = dotController.CurrentDot ?? dotController.Dots[0];
        var place = PlaceOf(current) * new Vector2(0.66f, 0.5f);
        foreach (var dot in new[] { dotController.Dots[dotController.targetNumberIndex], dotController.NextDot ?? current, current })
            place = Vector2.Clamp(place, PlaceOf(dot) - new Vector2(width - Margin, height - Margin), PlaceOf(dot) + new Vector2(width - Margin, height - Margin));
        var most = new Vector2((Backdrop.Width / 2) - width, (Backdrop.Height / 2) - height);
        Travel(Vector2.Clamp(place, -most, most), OrthoSizeTarget, FollowSeconds);
    }

    protected void Travel(Vector2 place, float size, float seconds)
    {
        _travel?.Kill();
        _travel = Camera.GoTo(new(place, size, Seconds: seconds));
    }

    protected static Vector2 PlaceOf(PathDot dot) => new(dot.Node.Position.X, dot.Node.Position.Y);

    protected void MarkGoal() => dotController.Dots[dotController.targetNumberIndex].Mark(true);

    private async Task Begin()
    {
        foreach (var line in lines.Opening)
            await Say(line);
        await Intro();
        if (IsFirstStage)
            ShowNextMove(Visit).Forget();
        OpenTurn();
    }

    private async Task CountTo(string line)
    {
        var seconds = SoundLoader.PlayFromKey(line) / dotController.targetNumberIndex;
        foreach (var dot in dotController.Dots.Skip(1).Take(dotController.targetNumberIndex))
        {
            dot.Flash(seconds);
            SoundLoader.PlaySfxFromKey(DotSounds.Count);
            await Pause(seconds);
        }
    }

    private void Reach(PathDot dot)
    {
        Interact!.ClickInteraction();
        SoundLoader.PlaySfxFromKey(DotSounds.Dot);
        if (dot.index == dotController.LastNumberIndex)
            Clear(dot).Forget();
        else if (dot.index == dotController.targetNumberIndex)
            Correct(dot).Forget();
        if (!IsCompleted && Interact.CanInteract)
            CameraMove();
    }

    private async Task Correct(PathDot goal)
    {
        var isFirst = dotController.targetNumberIndex == dotController.step;
        dotController.GoOn();
        Celebrate(goal);
        if (!IsLastStage)
            MarkGoal();
        await Pause(SpokenNumber.Say(goal.number));
        // A quick child is farther already.
        if (isFirst && dotController.CurrentDot == goal)
            await Say(lines.FirstGoal);
    }

    private void Fail()
    {
        SoundLoader.PlaySfxFromKey(DotSounds.Wrong);
        Disappoint();
        if (Miss())
            OnNoReactionGuideStart(Visit).Forget();
    }

    private async Task Clear(PathDot last)
    {
        Interact!.CanInteract = false;
        Hit();
        Celebrate(last);
        await Pause(MathF.Max(0.8f, SpokenNumber.Say(last.number)));
        await ShowAll();
        await Explain(lines.Clear, [.. dotController.Dots.Where(static dot => dot.IsGoal).Select(static dot => dot.Node)]);
        await Finish();
        CompleteStage();
    }

    protected virtual async Task ShowAll()
    {
        dotController.Close();
        Travel(default, Screen.Height / 2, 0.8f);
        await Pause(1);
    }

    /// <summary>The onlooker makes room for what has been drawn.</summary>
    protected void StepAside()
    {
        character.State.PlayOnce("jump");
        character.Node.JumpTo(s_aside, 160, 0.7f);
        character.Node.ScaleTo(1.5f, 0.7f);
    }
}
