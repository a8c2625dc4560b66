namespace Tovana.Contents.Math.MM525.Scripts;

/// <summary>Two vehicles race along a road, and the child finds the faster one, or the slower one.</summary>
public sealed class MM525_Stage : AskingStage, IKnowsNextMoves
{
    private const float Away = -1458, Start = -440, Finish = 2036, SlowSeconds = 4, FastSeconds = 2.2f, BeforeFirstRace = 2, BeforeRerun = 1.5f, BeforeNextTry = 2.3f, Calling = 1.2f;

    /// <summary>So long after the start the faster one is out of sight, and the child is asked.</summary>
    private const float SeenSeconds = 2;

    /// <summary>After so many wrong answers they race once more.</summary>
    private const int MissesToRace = 3;

    /// <summary>The pictures of both vehicles, and the vehicles.</summary>
    public Node[] answers = [];
    public SkeletonRenderer[] cars = [];

    /// <summary>Who looks on.</summary>
    public SkeletonRenderer character = null!;

    /// <summary>Above whoever looks on, as long as the child is asked.</summary>
    public Node question = null!;

    public ParticleSystem smallParticle = null!, clearParticle = null!;

    /// <summary>The number of the faster one, and whether it is asked for.</summary>
    public int fast;
    public bool asksForFast;

    public string announcement = "", explanation = "";

    private int _wrongCount;

    private Node Right => answers[asksForFast ? fast : 1 - fast];

    protected override IEnumerable<Node> Choices => answers;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => Interact is { CanInteractAndNotInteracting: true } ? [new Move.Tap(Right)] : [];

    protected override Task ShowWay(CancellationToken token) => new ScaleGuide(answers, Calling).Start(token);

    /// <summary>Whoever waits may have looked away: they come by once more while the child is asked again.</summary>
    protected override Task RepeatTask(CancellationToken token)
    {
        PutBack();
        Race().Forget();
        return base.RepeatTask(token);
    }

    /// <summary>One sees the stage before it starts.</summary>
    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var answer in answers)
            answer.IsSwitchedOn = false;
        question.IsSwitchedOn = false;
        PutBack();
    }

    protected override Task Run()
    {
        Interact!.CanInteract = false;
        task = asksForFast ? MM525_SoundKey.kr_mm525_na3_03 : MM525_SoundKey.kr_mm525_na3_04;
        foreach (var answer in answers)
            WhenTapped(answer, () => Judge(answer));
        return Begin();
    }

    /// <summary>First one looks at the road.</summary>
    private async Task Begin()
    {
        await Pause(BeforeFirstRace);
        await Ask();
    }

    private async Task Ask()
    {
        HideAnswers();
        await LineUp(announcement);
        await Race();
        PopUp(answers.Where(static answer => !answer.IsSwitchedOn));
        GiveTask(task);
        await Pause(0.5f);
        // Who answers at once needn't be asked any more.
        if (!Interact!.CanInteract)
            return;
        PopUp(question);
        character.State.Set(0, "curious", loop: true);
    }

    /// <summary>While they race, one looks at the road.</summary>
    private void HideAnswers()
    {
        foreach (var answer in answers.Where(static answer => answer.IsSwitchedOn))
            answer.ExFadeActive(false, 1);
    }

    /// <summary>They roll to the start, and wait for the signal.</summary>
    private async Task LineUp(string line)
    {
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_08_carstartup01_03);
        PutBack();
        foreach (var car in cars)
        {
            car.State.Set(0, "move", loop: true);
            car.Node.MoveTo(car.Node.Position.ExNewX(Start), 2);
        }
        await Task.WhenAll(Say(line), Pause(2));
        foreach (var car in cars)
            car.State.PlayOnce("stop");
        character.State.PlayOnce("greeting");
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_04_startcount02_03);
        await Pause(2);
    }

    /// <summary>Before the road, wherever they drive.</summary>
    private void PutBack()
    {
        foreach (var car in cars)
        {
            Game.Tweens.Kill(car.Node);
            car.Node.Position = car.Node.Position.ExNewX(Away);
        }
    }

    private async Task Race()
    {
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_08_carpass);
        foreach (var (i, car) in cars.Index())
        {
            car.State.Set(0, "run", loop: true);
            car.Node.MoveTo(car.Node.Position.ExNewX(Finish), i == fast ? FastSeconds : SlowSeconds).Ease(Ease.Linear);
        }
        await Pause(SeenSeconds);
    }

    private void Judge(Node answer)
    {
        CloseTurn();
        question.IsSwitchedOn = false;
        if (answer == Right)
            Celebrate(answer).Forget();
        else
            Miss(answer).Forget();
    }

    private async Task Miss(Node answer)
    {
        _wrongCount++;
        var needsHelp = Miss();
        answer.ShakePlace(new(40, 40), 0.5f);
        character.State.PlayOnce("wrong");
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.ld401_03_fail);
        await Task.WhenAll(Say(asksForFast ? MM525_SoundKey.kr_mn653_pk2_04 : MM525_SoundKey.WasFaster), Pause(BeforeNextTry));
        if (_wrongCount % MissesToRace == 0)
            await Ask();
        else
        {
            PopUp(question);
            OpenTurn();
        }
        if (needsHelp)
            await ShowNextMove(Visit);
    }

    private async Task Celebrate(Node answer)
    {
        Hit();
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.ld409_03_success_02);
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_09_jump);
        smallParticle.PlayOnce(answer.Position);
        character.State.PlayOnce("correct");
        await Say(MM525_SoundKey.kr_mm525_pk2_02);
        HideAnswers();
        await Task.WhenAll(Say(explanation), RaceAgain());
        // After the last race the whole lecture is cheered.
        if (!IsLastStage)
        {
            SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_05_popsuccess_02);
            clearParticle.PlayOnce(default);
        }
        await Pause(2);
        CompleteStage();
    }

    /// <summary>They come by without a stop, while it is said who is fast.</summary>
    private async Task RaceAgain()
    {
        PutBack();
        await Pause(BeforeRerun);
        SoundLoader.PlaySfxFromKey(MM525_SoundKey.lm405_08_carstartup01_03);
        await Race();
        await Pause(0.6f);
    }
}
