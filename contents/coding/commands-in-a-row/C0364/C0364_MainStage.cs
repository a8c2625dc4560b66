namespace Tovana.Contents.Coding.C0364;

/// <summary>
/// One hidden animal after the other. With each right answer the rover drives on to the next question, until only one animal is left. After the
/// third the child may end it.
/// </summary>
public sealed class C0364_MainStage : CustomShareDataStage<C0364_ShareData>, IKnowsNextMoves, IShowsOnCard
{
    private const int Enough = 3, MissesUntilHint = 3;
    private const float FadeSeconds = 0.5f, Swelling = 1.2f, LookAtIt = 1.06f;

    public TickEntry main = null!;
    public QuizStep quizStep = null!;
    public CompleteStep completeStep = null!;
    public IReadOnlyList<C0364_AnimalData> animals = C0364_AnimalData.All;

    private Node? _right;

    private List<C0364_AnimalData> Found => customShareData.found;

    private bool MayEnd => Found.Count > Enough && completeStep.Node.IsActive;

    Node IShowsOnCard.OnCard => quizStep.card.Node;

    IEnumerable<Node> IShowsOnCard.WithIt => [quizStep.rover.Node];

    bool IShowsOnCard.IsWorthShowing => quizStep.card.Node.IsSwitchedOn;

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        _right is null || Interact is not { CanInteractAndNotInteracting: true } ? [] : MayEnd ? [new Move.Confirm()] : [new Move.Tap(_right)];

    protected override float SecondsAfterMistake => float.PositiveInfinity;

    protected override void OnCreate()
    {
        completeStep.Node.IsSwitchedOn = false;
        WhenTapped(quizStep.yes, () => Answer(quizStep.yes).Forget());
        WhenTapped(quizStep.no, () => Answer(quizStep.no).Forget());
        WhenTapped(completeStep.rover.Node, () => _right = null);
    }

    protected override async Task Run()
    {
        var hidden = Game.Random.Shuffle(animals);
        foreach (var animal in hidden)
        {
            await Search(animal);
            await Show(animal, isLast: animal == hidden[^1]);
        }
        main.TakeBack();
        CompleteStage();
    }

    private async Task Search(C0364_AnimalData animal)
    {
        quizStep.map.SetDefaultAni();
        foreach (var node in QuestionTree.WayTo(animal.GoalIndex))
        {
            var question = node / 2;
            await StayIfOver();
            if (question == QuestionTree.Root && Found.Count == 0)
            {
                await Pause(1);
                await Say(C0364_SoundKey.kr_c0264_na3_01);
            }
            await quizStep.Enter(animal, question, Visit);
            await StayIfOver();
            quizStep.rover.State.PlayOnce("talk");
            _right = QuestionTree.IsYes(node) ? quizStep.yes : quizStep.no;
            GiveTask(QuestionTree.Questions[question].Question);
            ShowHow();
            await Wait.While(() => _right is not null, Visit);
            await quizStep.Leave(node, Visit);
        }
    }

    private async Task Answer(Node button)
    {
        CloseTurn();
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.c0262_01_waterpop);
        if (button == _right)
        {
            Hit();
            SoundLoader.PlaySfxFromKey(C0364_SoundKey.d0262_04_smalldown);
            quizStep.Praise(button);
            _right = null;
            return;
        }
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.c0361_12_blockfail);
        quizStep.card.Node.SayNo();
        // The reason is about what one sees on it.
        quizStep.card.Node.Pulse(LookAtIt, 1, times: 4);
        quizStep.rover.State.PlayOnce("wrong");
        var (_, yes, no) = QuestionTree.Questions[quizStep.Question];
        var told = MissAndReply(_right == quizStep.yes ? yes : no);
        if (StageResult is { consecutiveWrongCount.Value: >= MissesUntilHint })
        {
            SoundLoader.PlaySfxFromKey(C0364_SoundKey.mm413_growth_1);
            _right?.Pulse(Swelling, 2);
        }
        await told;
    }

    /// <summary>Whoever may end it is shown how to go on: there are more animals to find.</summary>
    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (!MayEnd)
        {
            await base.OnNoReactionGuideStart(token);
            return;
        }
        await RepeatTask(token);
        await ShowRover(token);
    }

    private Task ShowRover(CancellationToken token) =>
        HandGuideUtils.Show(shareData!.HandGuide, new Move.Tap(completeStep.rover.Node))?.SequenceToUniTask(token) ?? Task.CompletedTask;

    /// <summary>The way to the animal once more, and then the animal itself. The rover waits for a tap.</summary>
    private async Task Show(C0364_AnimalData animal, bool isLast)
    {
        await Turn(isFound: true);
        await completeStep.Reveal(animal, Visit);
        await StayIfOver();
        Found.Add(animal);
        quizStep.map.ActiveCircle(animal);
        _right = completeStep.rover.Node;
        GiveTask(isLast ? C0364_SoundKey.Last : Found.Count <= Enough ? C0364_SoundKey.Next : C0364_SoundKey.NextOrTick);
        ShowStep(ShowRover);
        await Wait.While(() => _right is not null, Visit);
        CloseTurn();
        SoundLoader.PlaySfxFromKey(C0364_SoundKey.mn502_02_buttonin02);
        if (isLast)
            return;
        await completeStep.Leave(Visit);
        if (Found.Count == Enough)
            main.OfferEnd(End);
        await Turn(isFound: false);
    }

    /// <summary>From the questions to the animal, or back.</summary>
    private Task Turn(bool isFound)
    {
        VaskScreenshotFadeout.From(Node).StartFade(() =>
        {
            (quizStep.Node.IsSwitchedOn, completeStep.Node.IsSwitchedOn) = (!isFound, isFound);
            completeStep.Clear();
            quizStep.map.Node.IsSwitchedOn = false;
            if (!isFound)
                quizStep.GoTo(QuestionTree.Root);
        }, fadeDuration: FadeSeconds);
        return Pause(FadeSeconds);
    }

    /// <summary>Whoever has pushed the tick hears no more of it, while the view still goes on to the farewell.</summary>
    private Task StayIfOver() => Wait.While(() => IsCompleted, Visit);

    private void End()
    {
        main.TakeBack();
        CloseTurn();
        SoundLoader.StopNarration();
        CompleteStage();
    }
}
