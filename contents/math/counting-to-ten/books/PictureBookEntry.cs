namespace Tovana.Contents.Math.Books;

/// <summary>A picture book: the child touches everyone on a page, a stamp prints their number, and the page turns.</summary>
public abstract class PictureBookEntry : ClickableEntry, IShowsOnCard
{
    private const float PreparationSeconds = 2, SecondsOfTask = 2, PauseBeforeLastWords = 1;
    private const int NewPages = 2;

    /// <summary>Who is still to be counted swells as long as the words take that point there.</summary>
    private const float SwollenSize = 1.15f, SwellSeconds = 0.7f;
    private const int Swellings = 7;

    /// <summary>For each page the number that the stamp leaves.</summary>
    public List<Node> numberAnis = [];

    public SkeletonRenderer stampAni = null!;

    /// <summary>For each page who is on it.</summary>
    public List<List<SkeletonRenderer>> stgCharAnis = [];

    protected override LectureStateCompleteTemp Farewell => LectureStateCompleteTempType.Temp2;

    protected List<SkeletonRenderer> Characters => GetCurrentStageItem(stgCharAnis);

    Node IShowsOnCard.OnCard => GetCurrentStageItem(numberAnis);

    IEnumerable<Node> IShowsOnCard.WithIt => Characters.Select(static character => character.Node);

    /// <summary>With its number a page is complete.</summary>
    bool IShowsOnCard.IsWorthShowing => GetCurrentStageItem(numberAnis).IsSwitchedOn;

    protected override void OnCreate()
    {
        GorlundListUtil.SetListItemActive(numberAnis, false);
        ActiveStage(1);
        clickableObjectInfosList = [.. stgCharAnis.Select(static characters =>
            characters.Select(static (character, i) => ClickableObjectInfo.Create(i + 1, 0, 1, character)).ToList())];
    }

    protected override void PrepareStage()
    {
        DisableClick();
        GorlundSkeletonAnimationUtil.SetAnimations(Characters, "default", loop: true);
        StartCoroutineWithDelay(PreparationSeconds, StartStage);
    }

    /// <summary>Says what there is to do on the page.</summary>
    protected abstract void PlayStageStartSound();

    /// <summary>Whoever has counted some needs another hint than the task.</summary>
    protected override void SayHint()
    {
        if (GetCurrentStageItem(clickableObjectInfosList).Exists(static info => info.IsGoalAchived()))
            SoundLoader.PlayFromKey(PictureBook_SoundKey.NotAll);
        else
            PlayStageStartSound();
    }

    /// <summary>Whoever touches a tree or the sky sees who is meant.</summary>
    protected override void OnUpdate()
    {
        base.OnUpdate();
        if (!UseClick || IsStageComplete() || !Game.Input.WentDown() || Game.Input.Events?.NodeAt(Game.Input.Position) is not null)
            return;
        StartIdleTimer();
        MakeNotClickedCharactersYoyo();
        SoundLoader.PlayFromKeyIfNonePlaying(PictureBook_SoundKey.Around);
    }

    /// <summary>Those who are left swell as long as the words take that point there.</summary>
    public override void MakeNotClickedCharactersYoyo()
    {
        foreach (var info in GetCurrentStageItem(clickableObjectInfosList).Where(static info => !info.IsGoalAchived()))
            info.Ani.Node.Pulse(SwollenSize, SwellSeconds, Swellings);
    }

    /// <summary>Turns the page, unless it was the last.</summary>
    protected override void CompleteStage()
    {
        base.CompleteStage();
        if (stageNum == stages.Count)
        {
            CompleteLecture();
            return;
        }
        GetNextStage().IsSwitchedOn = true;
        SlideStageOut(GetCurrentStage());
        SlideStageIn(GetNextStage());
        NextStage();
    }

    protected override void CompleteLecture() => End().Forget();

    /// <summary>Answers a touch on somebody who was counted already: one sees who wasn't.</summary>
    protected void PointToOthers()
    {
        MakeNotClickedCharactersYoyo();
        SoundLoader.PlayFromKeyIfNonePlaying(PictureBook_SoundKey.Counted);
    }

    protected void ShowNumber() => GetCurrentStageItem(numberAnis).IsSwitchedOn = true;

    protected void PlayStamp() => GorlundSkeletonAnimationUtil.SetAnimation(stampAni, "stamp");

    protected void ShakeCharacters() => Characters.ForEach(static character => React(character, "stamping"));

    protected static void React(SkeletonRenderer character, string animation)
    {
        GorlundSkeletonAnimationUtil.SetAnimation(character, animation);
        GorlundSkeletonAnimationUtil.AddAnimation(character, "default", loop: true);
    }

    private async Task End()
    {
        await SayLastWords(PauseBeforeLastWords);
        CompleteEntry(true);
    }

    private void StartStage()
    {
        StartStageSaveProgress(StageIndex);
        InitClickableObjects();
        EnableClick();
        PlayStageStartSound();
        if (stageNum > NewPages)
            return;
        // Whoever doesn't know the book yet has more time to look.
        StopIdleTimer();
        StartCoroutineWithDelay(SecondsOfTask, StartIdleTimer);
    }
}
