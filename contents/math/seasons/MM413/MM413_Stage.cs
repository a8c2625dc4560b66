namespace Tovana.Contents.Math.MM413.Scripts;

/// <summary>First the house is tidied up. Then its door opens, and the child gardens for as long as it likes.</summary>
public sealed partial class MM413_Stage : StageBase, IKnowsNextMoves
{
    private const float WalkSeconds = 2, MusicSeconds = 1, SecondsBetweenStirs = 5, StirSeconds = 0.5f, SecondsToSeeMess = 2, SecondsToSeeSeeds = 1;

    public TickEntry main = null!;

    /// <summary>What holds house and garden, side by side; it moves when the child goes from one to the other.</summary>
    public Node world = null!, insideMap = null!, outsideMap = null!;

    /// <summary>The door, closed and open.</summary>
    public SpriteRenderer insideDoor = null!;
    public Sprite openDoor = null!;
    public Node outsideDoor = null!;
    public MM413_Quiz[] quizzes = [];
    public ParticleSystem cleanParticle = null!, insideClearParticle = null!;

    private bool _canGoOutside, _atOutside, _visitGarden, _wasMessedUp;

    private bool IsMyTurn => Interact is { CanInteractAndNotInteracting: true };

    private MM413_Quiz? Messy => Array.Find(quizzes, static quiz => !quiz.IsCleaned);

    IEnumerable<Move> IKnowsNextMoves.NextMoves() => !IsMyTurn ? [] : _atOutside ? GardenMoves() : _canGoOutside && Messy is null ? [new Move.Tap(insideDoor.Node)] : [];

    protected override async Task Run()
    {
        foreach (var quiz in quizzes)
        {
            quiz.OnClean += () => OnQuizClean(quiz).Forget();
            WhenTapped(quiz.character.Node, () => Greet(quiz).Forget());
            if (quiz is MM413_RubQuiz spot)
                Guide(spot);
        }
        WhenTapped(insideDoor.Node, () => OnInsideDoorClick().Forget());
        WhenTapped(outsideDoor, () => Walk(outside: false).Forget());
        foreach (var piece in insideMap.FindAll<MM413_DragItem>())
            piece.Dropped += OnDropped;
        SetUpGarden();
        Stir().Forget();
        await Pause(1);
        GiveTask(MM413_SoundKey.kr_m_na_27_02);
    }

    /// <summary>What waits for the child stirs now and then: things that lie about in the house, or what gives water to a thirsty plant.</summary>
    private async Task Stir()
    {
        while (true)
        {
            await Pause(SecondsBetweenStirs);
            if (!IsMyTurn)
                continue;
            var times = _atOutside ? 2 : 3;
            Stir(_atOutside ? Waters : quizzes.Where(static quiz => !quiz.IsCleaned).SelectMany(static quiz => quiz.Waiting), times);
            await Pause(times * StirSeconds);
        }
    }

    private static void Stir(IEnumerable<Node> things, int times = 2)
    {
        foreach (var thing in things)
            thing.Pulse(1.12f, StirSeconds, times);
    }

    protected override void OnCreate() => outsideMap.IsSwitchedOn = false;

    /// <summary>In the house the child has heard where each thing belongs.</summary>
    protected override bool CountsSlips => !_atOutside;

    protected override bool KeepsMistakes => false;

    protected override async Task OnNoReactionGuideStart(CancellationToken token)
    {
        if (_atOutside)
        {
            await RemindInGarden(token);
            return;
        }
        // Whoever lives here would make a mess again.
        if (Messy is null)
            Stir(quizzes.Select(static quiz => quiz.character.Node));
        await Remind(Messy?.hint ?? MM413_SoundKey.GoOutside, token);
        await Show(Messy is { } quiz ? quiz.Next : new Move.Tap(insideDoor.Node), token);
    }

    private async Task Show(Move? move, CancellationToken token)
    {
        if (HandGuideUtils.Show(shareData?.HandGuide, move) is { } hand)
            await hand.SequenceToUniTask(token);
    }

    /// <summary>Whoever only taps the tool, or puts it down too early again and again, sees how it is used.</summary>
    private void Guide(MM413_RubQuiz spot)
    {
        spot.tool.Tapped += _ =>
        {
            spot.tool.Node.Pulse();
            ShowUse();
        };
        // A finger alone doesn't clean anything.
        WhenTapped(spot.Node, ShowUse);
        spot.Tried += tries =>
        {
            // Whoever only lays it there, or stops halfway, learns what is missing.
            if (IsUnderTool(spot) || (spot.rubbing.Progress > 0 && FindOther() is null))
                SoundLoader.PlayFromKey(spot.goOn);
            shareData?.MindSet?.PlayFailSound(tries);
            if (MindSet.NeedsHelp(tries) && FindOther() is null)
                ShowPlace(spot, () => spot.Next).Forget();
        };
        spot.tool.Dropped += _ =>
        {
            if (FindOther() is { } other)
                ShowPlace(other, () => other.Next).Forget();
            // Whoever wants to put it away with the toys or the books learns what it is for.
            else if (quizzes.OfType<MM413_DragItemContainer>().Any(IsUnderTool))
                ShowUse();
        };

        void ShowUse()
        {
            if (!spot.IsCleaned)
                ShowPlace(spot, () => spot.Next).Forget();
        }

        // Dirt on which the child has tried this tool, and that needs another one.
        MM413_RubQuiz? FindOther() => quizzes.OfType<MM413_RubQuiz>().FirstOrDefault(other => other != spot && !other.IsCleaned && IsUnderTool(other));

        bool IsUnderTool(MM413_Quiz quiz) => quiz.Node.Get<Collider>()!.Touches(spot.tool.Node.Get<Collider>()!);
    }

    /// <summary>What was let go anywhere else goes home: after some mistakes the hand takes just that to where it belongs.</summary>
    private void OnDropped(Drop drop)
    {
        if (drop.IsRight)
        {
            Hit();
            return;
        }
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_02_back);
        if (quizzes.OfType<MM413_DragItemContainer>().FirstOrDefault(box => Array.IndexOf(box.items, drop.Piece) >= 0) is not { } box)
            return;
        var needsHelp = Miss();
        SoundLoader.PlayFromKey(box.hint);
        if (needsHelp)
            ShowPlace(box, () => box.Bring(drop.Piece)).Forget();
    }

    private async Task ShowPlace(MM413_Quiz quiz, Func<Move?> next)
    {
        await Wait.While(() => insideMap.FindAll<LoosePiece>().Any(static piece => piece.IsGoingHome), Visit);
        SoundLoader.PlayFromKeyIfNonePlaying(quiz.hint);
        await Show(next(), Visit);
    }

    private async Task Greet(MM413_Quiz quiz)
    {
        if (quiz.IsMessingUp)
            return;
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.Happy);
        if (!quiz.IsCleaned)
        {
            quiz.character.State.PlayOnce("greeting");
            return;
        }
        quiz.MessUp();
        if (_wasMessedUp)
            return;
        await Pause(SecondsToSeeMess);
        // Whoever has gone out meanwhile hears it on coming back.
        await Wait.Until(() => !_atOutside && Interact is { CanInteract: true }, Visit);
        if (_wasMessedUp || Messy is null)
            return;
        _wasMessedUp = true;
        SoundLoader.PlayFromKeyIfNonePlaying(MM413_SoundKey.kr_m_na_28_01);
    }

    private async Task OnQuizClean(MM413_Quiz quiz)
    {
        if (quiz is MM413_RubQuiz)
            Hit();
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_cleaned_up_1);
        cleanParticle.PlayOnce(quiz.Node.Position);
        if (_canGoOutside || Messy is not null)
            return;
        CloseTurn();
        _canGoOutside = true;
        insideClearParticle.PlayOnce();
        await Pause(0.4f);
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.mn608_03_clear);
        foreach (var one in quizzes)
            one.character.State.PlayOnce("dance");
        BeginTask(MM413_SoundKey.kr_m_na_29_01);
        await Pause(0.6f);
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.MM413_door_open_5);
        insideDoor.Sprite = openDoor;
        OpenTurn(MM413_SoundKey.kr_m_na_29_01);
        await SoundLoader.Quiet(Visit);
        // The tool may still be in the child's hand.
        await Wait.Until(() => IsMyTurn, Visit);
        if (!_atOutside && Messy is null)
            ShowStep(token => Show(new Move.Tap(insideDoor.Node), token));
    }

    /// <summary>Whoever wants to go out too early sees what is still to be done.</summary>
    private async Task OnInsideDoorClick()
    {
        if (_canGoOutside)
        {
            // Whoever has just touched a friend sees first what comes of it.
            if (IsMyTurn && !Array.Exists(quizzes, static quiz => quiz.IsMessingUp))
                await Walk(outside: true);
            return;
        }
        SoundLoader.PlaySfxFromKey(MM413_SoundKey.mo523_02_back);
        insideDoor.Node.ShakePlace(new(12, 0));
        foreach (var quiz in quizzes.Where(static quiz => !quiz.IsCleaned))
            quiz.Node.Pulse(1.15f);
        await Say(MM413_SoundKey.FirstTidy);
    }

    private async Task Walk(bool outside)
    {
        CloseTurn();
        SoundLoader.StopNarration();
        SoundLoader.PlayBgm(outside ? MM413_SoundKey.BGM006 : MM413_SoundKey.BGM004, MusicSeconds);
        // They come up anew at each visit.
        foreach (var seed in seeds)
            seed.Node.IsSwitchedOn = false;
        var (from, to) = outside ? (insideMap, outsideMap) : (outsideMap, insideMap);
        to.IsSwitchedOn = true;
        if (outside && !_visitGarden)
            SoundLoader.PlayFromKey(MM413_SoundKey.kr_m_na_30_03);
        await world.MoveLocalXTo(-to.LocalPosition.X, WalkSeconds).Finished(Visit);
        from.IsSwitchedOn = false;
        _atOutside = outside;
        if (outside)
            foreach (var seed in seeds)
                seed.Node.PopUp(1, from: 0.7f).Ease(Ease.OutElastic);
        if (outside && !_visitGarden)
        {
            _visitGarden = true;
            // Whoever has a garden already may leave it as it is.
            if (_hasGarden)
                OfferEnd();
            await Pause(SecondsToSeeSeeds);
            GiveTask(GardenTask);
            ShowStep(ShowSowing);
            return;
        }
        OpenTurn(outside ? GardenTask : MM413_SoundKey.GoOutside);
    }
}
