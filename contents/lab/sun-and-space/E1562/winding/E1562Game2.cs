namespace Tovana.Contents.Exp.E1562;

/// <summary>Wind tears at the sunshade. The child folds it with the crank, step by step, and opens it again when the sun is back.</summary>
public sealed class E1562Game2 : FennikExpStage
{
    public const int Turns = 10;

    /// <summary>Points on the way of the hand that lead round once.</summary>
    private const int Round = 25;

    private const float DegreesAStep = Turns * 360f / Sunshade.Steps, Slack = 20, PopSeconds = 0.5f, LookSeconds = 1, JoySeconds = 1.2f, NightSeconds = 2.2f, SleepSeconds = 2, WindSeconds = 2;

    /// <summary>The sunshade.</summary>
    public SkeletonRenderer shelterAnimation = null!;

    /// <summary>A large crank for each turn, and the small one on the mast, which goes with them.</summary>
    public IReadOnlyList<TurnInput> handles = [];
    public Node smallHandle = null!;
    public IReadOnlyList<SkeletonRenderer> frogs = [];
    public SkeletonRenderer bimo = null!;
    public Panorama land = null!;

    /// <summary>They come and go with the wind.</summary>
    public Node clouds = null!;
    public ParticleSystem leaves = null!, clearEffect = null!;

    private int _index = -1;
    private bool _isHeard;

    protected override Func<Storyboard> FirstFilm => ShadeStory.WindComes;

    protected override bool IsBegun => handles.Any(static handle => handle is { Angle: not 0, IsFinished: false });

    protected override async Task Run()
    {
        expShare.SetNextStageProgress();
        await PlayVideo_1(ShadeStory.WindComes);
        await ChangeScene(() => expShare.EndVideo(0));
        SoundLoader.PlayBgm(E1562_SoundKey.BGM003);
        await FoldInTheWind();
        await WakeUp();
        await OpenInTheSun();
        CompleteStage();
    }

    /// <summary>Whoever waits sees it again, and soon hears the task again, too.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        await RepeatTask(token);
        await ShowRound(token);
    }

    private async Task FoldInTheWind()
    {
        var wind = SoundLoader.PlaySfxLoopFromKey(E1562_SoundKey.Wind);
        try
        {
            leaves.Play();
            Show(0, isWindy: true);
            foreach (var frog in frogs)
                frog.Feel(Mood.Afraid);
            await Pause(WindSeconds);
            await Say(E1562_SoundKey.GranMa1);
            await Turn(handles[0], E1562_SoundKey.WindIn, static step => step, isWindy: true);
            expShare.SetNextStageProgress();
            await Say(E1562_SoundKey.Folded);
            await FallAsleep();
        }
        finally
        {
            if (wind.Alive())
                wind.Destroy();
        }
    }

    /// <summary>The wind blows on until late at night.</summary>
    private async Task FallAsleep()
    {
        foreach (var frog in frogs)
        {
            frog.Feel(Mood.Calm);
            frog.State.Set(0, "sleep", loop: true);
        }
        await FadeInto(1);
        await Pause(SleepSeconds);
    }

    private async Task WakeUp()
    {
        leaves.Stop();
        clouds.ExFadeActive(false, NightSeconds / 2);
        Show(Sunshade.Steps, isWindy: false);
        await FadeInto(0);
        foreach (var frog in frogs)
            frog.State.PlayOnce("surprise");
        await Say(E1562_SoundKey.WindIsGone);
    }

    private async Task OpenInTheSun()
    {
        await Turn(handles[1], E1562_SoundKey.WindOut, static step => Sunshade.Steps - step, isWindy: false);
        clearEffect.PlayOnce();
        SoundLoader.PlaySfxFromKey(E1562_SoundKey.GameClear);
        foreach (var frog in frogs.Append(bimo))
            frog.State.Set(0, "dance", loop: true);
        await Say(E1562_SoundKey.Opened);
        await Pause(JoySeconds);
    }

    /// <summary>A turn of the child: twice round for each of the five steps.</summary>
    /// <param name="task">The key of what is asked.</param>
    /// <param name="folded">How far the sunshade is folded after so many steps.</param>
    private async Task Turn(TurnInput handle, string task, Func<int, int> folded, bool isWindy)
    {
        handle.Node.IsSwitchedOn = true;
        handle.Node.PopUp(PopSeconds);
        SoundLoader.PlaySfxFromKey(E1562_SoundKey.SelectTouch);
        await Pause(LookSeconds);
        handle.OnTurn += angle =>
        {
            smallHandle.LocalAngles = new(0, 0, angle);
            Show(folded((int)((MathF.Abs(angle) + Slack) / DegreesAStep)), isWindy);
            if (!handle.IsFinished)
                Creak();
        };
        var (turned, isToldToGoOn) = (0f, false);
        handle.OnLetGo += () =>
        {
            // Who has turned it the wrong way hears that, and sees the right one.
            if (handle.IsAgainstWay)
                SoundLoader.PlayFromKeyIfNotSaying(E1562_SoundKey.WrongWay);
            if (handle.Angle == turned)
                ShowStep(ShowRound);
            // After one round nothing is to be seen yet.
            else if (!isToldToGoOn && !handle.IsFinished)
            {
                isToldToGoOn = true;
                AskAgain();
            }
            turned = handle.Angle;
        };
        bimo.State.PlayOnce("talk");
        GiveTask(task);
        ShowStep(ShowRound);
        await Wait.Until(() => handle.IsFinished, Visit);
        CloseTurn();
        await Pause(Sunshade.FoldSeconds);
        Hit();
        SoundLoader.PlaySfxFromKey(E1562_SoundKey.GameTouch);
        Node.Effect(Particles.Stars).PlayOnce(shelterAnimation.Node.Position + new Vector3(0, Sunshade.Height, 0));
        handle.Node.ExFadeActive(false, PopSeconds);
        await Pause(JoySeconds);
    }

    /// <summary>The hand turns the crank round once, and not as often as the child has to.</summary>
    private Task ShowRound(CancellationToken token) => handles.SelectMany(static handle => ((IKnowsNextMoves)handle).NextMoves()).FirstOrDefault() is Move.Trace { Way: var way }
        ? HandGuideUtils.Show(shareData?.HandGuide, new Move.Trace([.. way.Take(Round)]))?.SequenceToUniTask(token) ?? Task.CompletedTask
        : Task.CompletedTask;

    /// <summary>However fast the crank turns, one hears it once at a time.</summary>
    private void Creak()
    {
        if (_isHeard)
            return;
        _isHeard = true;
        SoundLoader.PlaySfxFromKey(E1562_SoundKey.Handle, () => _isHeard = false);
    }

    private void Show(int index, bool isWindy)
    {
        if (_index >= 0 && _index != index)
            SoundLoader.PlaySfxFromKey(index > _index ? E1562_SoundKey.Close : E1562_SoundKey.Open);
        _index = index;
        shelterAnimation.Fold(index, isWindy);
    }

    private Task FadeInto(float dusk) => Tween.Value(() => land.Dusk, value => land.Dusk = value, dusk, NightSeconds).On(Node).Finished(Visit);
}
