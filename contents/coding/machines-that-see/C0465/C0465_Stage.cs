namespace Tovana.Contents.Coding.C0465.Scripts;

/// <summary>
/// Dozo runs from place to place on the farm, and asks for the number that stands there. Once the child has tried the first one it may end that with
/// the tick. At last it can touch everything.
/// </summary>
public sealed class C0465_Stage : StageBase, IKnowsNextMoves, IShowsOnCard
{
    /// <summary>From one place to the next.</summary>
    public const float Step = 600;

    /// <summary>A question is seen in the left half of the screen, and the reader in the right one.</summary>
    public const float Aside = 330;

    private const float LookSeconds = 2, GoSeconds = 1.2f, SecondsToSee = 1, PointAfter = 0.5f, WakeSeconds = 2, RestSeconds = 0.5f, GoOnSeconds = 2, DozoY = -440, DozoAside = 285;

    public TickEntry main = null!;

    /// <summary>In the order in which they are asked, from left to right.</summary>
    public C0465_Quiz[] quizzes = [];

    public SkeletonRenderer dozo = null!;
    public BackgroundDrag scroller = null!;
    public PaperReader reader = null!;
    public ParticleSystem correctParticle = null!;

    private readonly HashSet<C0465_Quiz> _heard = [];
    private bool _isOutro, _isDone;

    /// <summary>How far the camera can go.</summary>
    public float Width => (quizzes.Length - 1) * Step;

    Node? IShowsOnCard.OnCard => quizzes[0].Node;

    bool IShowsOnCard.IsWorthShowing => quizzes[0].models[0].Node.IsSwitchedOn;

    protected override bool KeepsMistakes => false;

    private static Node View => Game.Current.Screen.MainCamera!.Node;

    /// <summary>Where Dozo stands at a place.</summary>
    public static Vector2 Beside(int place) => new((place * Step) - DozoAside, DozoY);

    protected override async Task Run()
    {
        View.ExSetPositionX(Width);
        dozo.State.Set(0, "sad", loop: true);
        await Pause(SecondsToSee);
        await LookAt(Aside, LookSeconds);
        await Tell(C0465_SoundKey.kr_c0465_ppi_01);
        SoundLoader.PlaySfxFromKey(C0465_SoundKey.c0162_03_whoosh_02);
        foreach (var quiz in quizzes)
            quiz.AppearModels();
        await Pause(SecondsToSee);
        await Tell(C0465_SoundKey.kr_c0465_ppi_02);
        dozo.State.Set(0, "idle", loop: true);
        SoundLoader.PlaySfxFromKey(C0465_SoundKey.NumberSeen);
        foreach (var quiz in quizzes)
            quiz.AppearWhiteNumberSprite();
        await Pause(SecondsToSee);
        await Tell(C0465_SoundKey.kr_c0465_ppi_03);
        await reader.Introduce();
        await Say(C0465_SoundKey.kr_c0465_ppi_04);
        for (var place = 0; place < quizzes.Length && !_isDone; place++)
        {
            if (place > 0)
                await Task.WhenAll(LookAt((place * Step) + Aside, GoSeconds), dozo.Go(new(Beside(place), 0), Gait.Run, Visit));
            if (await Ask(quizzes[place]))
                await Cheer(quizzes[place]);
        }
        await Outro();
    }

    protected override void OnCreate() => scroller.Node.IsSwitchedOn = false;

    protected override Task OnNoReactionGuideStart(CancellationToken token) => _isOutro ? base.OnNoReactionGuideStart(token) : reader.Remind(token);

    /// <summary>At the end everything is worth a touch. The next one is never farther away than the edge of the screen.</summary>
    IEnumerable<Move> IKnowsNextMoves.NextMoves()
    {
        if (!_isOutro || Interact is not { CanInteractAndNotInteracting: true })
            return [];
        var view = View.Position.X;
        if (quizzes.Except(_heard).MinBy(quiz => MathF.Abs(quiz.Node.Position.X - view)) is not { } next)
            return [new Move.Confirm()];
        // One that is far away comes into view by way of those between.
        return [new Move.Tap(quizzes.Where(quiz => MathF.Abs(quiz.Node.Position.X - view) <= Step).MinBy(quiz => MathF.Abs(quiz.Node.Position.X - next.Node.Position.X))!.Node)];
    }

    /// <summary>Whoever finds the first question hard needn't answer it.</summary>
    private async Task OfferEndOnceTried()
    {
        await Wait.Until(() => quizzes[0].IsColored || StageResult?.wrongCount.Value > 0 || reader.paperCamera.HasPhoto, Visit);
        if (!quizzes[0].IsColored)
            OfferEnd();
    }

    private void OfferEnd() => main.OfferEnd(() =>
    {
        _isDone = true;
        reader.Excuse();
    });

    /// <summary>Says a line, and lets the child think of it.</summary>
    private async Task Tell(string line)
    {
        await Say(line);
        await Pause(SecondsToSee);
    }

    /// <summary>Asks for a number, and lets the child have enough of it meanwhile: false then.</summary>
    private async Task<bool> Ask(C0465_Quiz quiz)
    {
        SoundLoader.PlayFromKey(quiz.question);
        await Pause(PointAfter);
        quiz.marker.IsSwitchedOn = true;
        quiz.marker.PopUp();
        quiz.whiteNumberSprite.Node.Pulse(1.3f, 0.6f, 2);
        await Wait.While(() => SoundLoader.IsSaying(quiz.question), Visit);
        if (quiz == quizzes[0])
            OfferEndOnceTried().Forget();
        else
            OfferEnd();
        await reader.Ask(quiz.number, quiz.question, quiz.whiteNumberSprite.Node.Parent);
        main.TakeBack();
        return !_isDone;
    }

    private async Task Cheer(C0465_Quiz quiz)
    {
        quiz.marker.IsSwitchedOn = false;
        await Pause(SecondsToSee);
        SoundLoader.PlaySfxFromKey(C0465_SoundKey.ColoursBack);
        correctParticle.PlayOnce(quiz.whiteNumberSprite.Node.Position);
        quiz.ApplyOriginColorToModels();
        quiz.PlayQuizSound(Visit).Forget();
        await Pause(WakeSeconds);
        SoundLoader.PlaySfxFromKey(C0465_SoundKey.lm601_04_clap_01);
        var clap = dozo.State.Set(0, "clap").Duration;
        dozo.State.Add(0, "clap");
        dozo.State.Add(0, "idle", loop: true);
        await Pause((2 * clap) + RestSeconds);
        if (quiz != quizzes[^1])
            await Pause(GoOnSeconds);
    }

    /// <summary>Whatever is still grey gets its colours, too, and the child can go everywhere and touch everything.</summary>
    private async Task Outro()
    {
        foreach (var quiz in quizzes.Where(static quiz => !quiz.IsColored))
            quiz.ApplyOriginColorToModels();
        dozo.State.Set(0, "cheer", loop: true);
        BeginTask(C0465_SoundKey.kr_c0465_ppi_05);
        await LookAt(View.Position.X - Aside, GoSeconds);
        dozo.State.Set(0, "idle", loop: true);
        (_isOutro, scroller.Node.IsSwitchedOn) = (true, true);
        foreach (var quiz in quizzes)
        {
            // The farm can be pulled there, too: between the places is hardly any ground.
            var pull = quiz.Node.Add<BackgroundDrag>(drag => (drag.minPositionX, drag.maxPositionX) = (0, Width));
            WhenTapped(quiz.Node, () =>
            {
                if (!pull.IsDrag)
                    OnQuizClick(quiz).Forget();
            });
        }
        OpenTurn(C0465_SoundKey.kr_c0465_ppi_05);
        await this.UntilDone(C0465_SoundKey.kr_mn452_na_01_b, Visit);
        dozo.State.Set(0, "cheer", loop: true);
        CompleteStage();
    }

    /// <summary>Says what it is, and lets one hear it. Dozo comes along.</summary>
    private async Task OnQuizClick(C0465_Quiz quiz)
    {
        CloseTurn();
        _heard.Add(quiz);
        quiz.Play();
        await Task.WhenAll(Say(quiz.name), quiz.PlayQuizSound(Visit), LookAt(quiz.Node.Position.X, GoSeconds), Follow(Beside(Array.IndexOf(quizzes, quiz))));
        ReopenTurn();
    }

    /// <summary>Dozo runs there as fast as one looks there.</summary>
    private Task Follow(Vector2 to) =>
        Vector2.Distance(dozo.Node.Position.AsVector2(), to) < 1 ? Task.CompletedTask : dozo.Go(new(to, 0), Gait.Run, Visit, GoSeconds);

    private Task LookAt(float x, float seconds) => View.MoveXTo(x, seconds).Ease(Ease.InOutQuad).Finished(Visit);
}
