namespace Tovana.Contents.Exp.E0262;

/// <summary>The puppy's phone, and then his watch: the child opens it, and pops the bubbles in which it keeps what it knows.</summary>
public sealed class E0262_Device : E0262_PressStage
{
    private const float GrowSeconds = 0.8f, ClueSeconds = 1.5f, StillSeconds = 1, PopSeconds = 1, LookSeconds = 0.5f, LastLookSeconds = 1, ClearSeconds = 1.6f;

    /// <summary>The film before it, or after it.</summary>
    public Func<Storyboard>? opening, ending;

    /// <summary>Whose it is, and who looks on.</summary>
    public SkeletonRenderer puppy = null!, bimo = null!;

    /// <summary>As it lies there, small, and as one looks into it.</summary>
    public Node clue = null!, device = null!;

    /// <summary>Points at it.</summary>
    public FilmButton arrow = null!;
    public IReadOnlyList<E0262_Bubble> bubbles = [];

    /// <summary>What the puppy says of the clue, and what is said when all bubbles are gone.</summary>
    public string find = "", done = "";

    /// <summary>The key of the music for what follows.</summary>
    public string nextMusic = "";

    private ParticleSystem _pop = null!, _clear = null!;

    protected override void OnCreate()
    {
        device.IsSwitchedOn = false;
        (_pop, _clear) = (Node.Effect(Particles.Pop, order: 60), Node.Effect(Particles.Confetti, order: 60));
    }

    protected override async Task Run()
    {
        if (opening is not null)
        {
            await PlayVideo_1(opening);
            await ChangeScene(() => expShare.EndVideo(0));
            SoundLoader.PlayBgm(E0262_SoundKey.BGM004);
        }
        expShare.SetNextStageProgress();
        await Open();
        foreach (var bubble in bubbles)
            await Look(bubble);
        bimo.State.PlayOnce("correct");
        await Say(done);
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.QuizClear);
        _clear.PlayOnce();
        await Pause(ClearSeconds);
        if (ending is not null)
        {
            expShare.SetNextStageProgress();
            await PlayVideo_1(ending);
        }
        if (nextMusic.Length > 0)
            SoundLoader.PlayBgm(nextMusic);
        CompleteStage();
    }

    protected override Task ShowWay(CancellationToken token) => ShowPresses(token);

    /// <summary>There is only one thing to press at a time.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowPresses(token);
    }

    /// <summary>It lies there, and comes near when the child touches the arrow.</summary>
    private async Task Open()
    {
        arrow.Come();
        SoundLoader.PlayFromKey(find);
        var pressed = arrow.Press(Visit);
        ShowHow();
        await pressed;
        _pop.PlayOnce(clue.Position);
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.Opens);
        var to = device.Position;
        device.Position = clue.Position;
        Exp_TweenAni.ObjectShowTween(device);
        device.MoveTo(to, GrowSeconds).Ease(Ease.OutBack);
        clue.IsSwitchedOn = false;
        await Pause(ClueSeconds);
    }

    /// <summary>It shows something, and only then the child finds out what that is.</summary>
    private async Task Look(E0262_Bubble bubble)
    {
        SoundLoader.PlaySfxFromKey(E0262_SoundKey.Opens);
        foreach (var other in bubbles)
            other.Screen.IsSwitchedOn = other == bubble;
        await Pause(StillSeconds);
        bubble.Screen.Pulse(1.04f);
        await Pause(StillSeconds);
        Exp_TweenAni.ObjectShowTween(bubble.Button.Node);
        var pressed = bubble.Button.Press(bubble.Task, Visit);
        if (IsFirstStage && bubble == bubbles[0])
            ShowStep(ShowPresses);
        await pressed;
        _pop.PlayOnce(bubble.Button.Node.Position);
        bubble.Screen.Pulse(1.04f);
        await Pause(PopSeconds);
        foreach (var tale in bubble.Tales)
            await Say(tale);
        await Pause(bubble == bubbles[^1] ? LastLookSeconds : LookSeconds);
    }
}
