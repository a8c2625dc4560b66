namespace Tovana.Contents.Logic.LR403;

/// <summary>Those who live in the sea line up by a rule. The child finds who swims last, and off they go.</summary>
public sealed class LR403_Stage : VaskStageBase<ShareData>, IShowsOnCard
{
    private const float Away = 1500, EnterSeconds = 5, Apart = 0.3f, AnswerSeconds = 3, ToldAfter = 3, SwimmingAfter = 4, ToGapSeconds = 1, SmilesAfter = 0.6f, FadeSeconds = 0.3f, ExitSeconds = 3, UntilNextStage = 1.5f, SeenAfter = 1.5f, SadSeconds = 0.5f;

    /// <summary>The ways of those who still come.</summary>
    private readonly List<Tween> _coming = [];

    /// <summary>Who is there, from the first to the last.</summary>
    public Node[] quiz = [];

    public QuestionMark question = null!;

    /// <summary>Where the last one belongs, and how large an answer is there.</summary>
    public Vector2 gap;
    public float shrinks = 1;

    public ParticleSystem fx_particle = null!;
    public string told = "", fail = "", done = "";

    Node IShowsOnCard.OnCard => quiz[^2];

    protected override void OnCreate()
    {
        base.OnCreate();
        foreach (var swimmer in quiz)
        {
            swimmer.IsSwitchedOn = false;
            OnlyShown.Add(swimmer, OnlyShown_SoundKey.Row);
        }
        OnlyShown.Add(question.Node, OnlyShown_SoundKey.Gap);
    }

    protected override async Task Appear()
    {
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.lr605_03_bubbles);
        await Task.WhenAll(Greet(), HearSwimming(), Enter(quiz, EnterSeconds, isWild: true));
        var boing = SoundLoader.PlaySfxFromKey(LR403_SoundKey.c0162_04_boing);
        question.Ask();
        BeginTask(told, [.. quiz, question.Node]);
        await Pause(boing);
        EnterBelow().Forget();
        await Pause(SeenAfter);
    }

    protected override async Task Wrong(Node choice)
    {
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxFail1);
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxFail2);
        choice.SayNo();
        question.Shake();
        foreach (var swimmer in quiz.Append(choice))
            FigureOf(swimmer).State.PlayOnce("wrong");
        CalmDown([.. quiz, choice]).Forget();
        await Explain(fail, quiz);
    }

    protected override async Task StageClear(Node choice)
    {
        _coming.ForEach(static way => way.Kill());
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxSuccessMove);
        // Where there are more, the others swim along.
        choices.Last(other => other != choice).ExFadeActive(false, FadeSeconds);
        question.Go().Forget();
        FigureOf(choice).State.Set(0, "swim", loop: true);
        choice.ScaleTo(shrinks, ToGapSeconds);
        choice.MoveTo(gap, ToGapSeconds).Ease(Ease.OutExpo);
        await Pause(SmilesAfter);
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxSuccessSmile);
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxSuccessParticle);
        FigureOf(choice).State.PlayOnce("greeting");
        fx_particle.PlayOnce(choice.Position);
        await Explain(done, [.. quiz, choice]);
        await Leave([.. quiz, .. choices.Where(static one => one.IsActive)]);
    }

    private static SkeletonRenderer FigureOf(Node swimmer) => swimmer.Find<SkeletonRenderer>()!;

    private static void Rest(Node swimmer) => FigureOf(swimmer).State.Set(0, "idle", loop: true);

    private async Task CalmDown(Node[] shoal)
    {
        await Pause(SadSeconds);
        Array.ForEach(shoal, Rest);
    }

    /// <summary>The child sees them come first.</summary>
    private async Task Greet()
    {
        if (!IsFirstStage)
            return;
        await Pause(ToldAfter);
        await Say(LR403_SoundKey.narr1);
    }

    private async Task HearSwimming()
    {
        await Pause(SwimmingAfter);
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.ls402_03_swimming);
    }

    /// <summary>Those to choose from come while the row is told. Each can be touched as soon as it is seen, and greets when all are there.</summary>
    private async Task EnterBelow()
    {
        choices.ChangePlaces();
        await Enter([.. choices.OrderBy(static choice => choice.Position.X)], AnswerSeconds, isWild: false);
        if (!Missing.Any())
            return;
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.fxInAnswer);
        foreach (var choice in choices)
            FigureOf(choice).State.PlayOnce("greeting");
    }

    /// <summary>One after the other they come from the right, and line up at their places.</summary>
    /// <param name="shoal">Who comes.</param>
    /// <param name="all">The seconds until everybody is there.</param>
    /// <param name="isWild">Whether each comes as high as it likes.</param>
    private async Task Enter(Node[] shoal, float all, bool isWild)
    {
        var seconds = all - (shoal.Length * Apart);
        foreach (var (i, swimmer) in shoal.Index())
        {
            var place = swimmer.Position;
            swimmer.IsSwitchedOn = true;
            FigureOf(swimmer).State.Set(0, "swim", loop: true);
            swimmer.Position = place + new Vector3(Away, !isWild ? 0 : i % 2 == 0 ? Game.Random.Range(70f, 150f) : -30, 0);
            _coming.Add(swimmer.MoveXTo(place.X, seconds).Ease(Ease.OutSine).After(i * Apart).OnComplete(() => Rest(swimmer)));
            _coming.Add(swimmer.MoveYTo(place.Y, seconds).Ease(Ease.InOutCubic).After(i * Apart));
        }
        await Pause(all);
    }

    private async Task Leave(Node[] shoal)
    {
        SoundLoader.PlaySfxFromKey(LR403_SoundKey.lr605_03_bubbles);
        foreach (var swimmer in shoal)
        {
            FigureOf(swimmer).State.Set(0, "swim", loop: true);
            swimmer.MoveBy(new(-2 * Away, 0), ExitSeconds).Ease(Ease.InSine);
        }
        // The last ones still swim away when everything is over.
        if (!IsLastStage)
            await Pause(UntilNextStage);
    }
}
