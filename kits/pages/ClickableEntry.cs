namespace Tovana.Modules.Common.Gorlund.Clickable;

/// <summary>
/// A lecture in which everything on a page is tapped and counted. The kit counts, waits and turns the pages; the lecture says what
/// is seen and heard.
/// </summary>
public abstract class ClickableEntry : GorlundEntry, IKnowsNextMoves, IShowsStage
{
    private const float IdleSeconds = 10, PauseAfterIdle = 2, PauseAfterClick = 0.5f;

    /// <summary>What the child can tap lies below it.</summary>
    public Node container = null!;

    /// <summary>For each page what can be tapped. The lecture fills it before the first page opens.</summary>
    protected List<List<ClickableObjectInfo>> clickableObjectInfosList = [];

    private readonly List<(ClickableObjectInfo Info, Node Target)> _targets = [];
    private MindSet.MindSet _mindSet = null!;
    private IDisposable? _idleTimer;

    /// <summary>Whether taps count now.</summary>
    protected bool UseClick { get; set; }

    /// <summary>Whether taps go on counting while the answer to one is seen and heard.</summary>
    protected virtual bool CanNextClickObjectNoDelay => false;

    private List<ClickableObjectInfo> Infos => GetCurrentStageItem(clickableObjectInfosList);

    public void EnableClick()
    {
        UseClick = true;
        StartIdleTimer();
    }

    public void DisableClick()
    {
        UseClick = false;
        StopIdleTimer();
    }

    public void StartIdleTimer()
    {
        StopIdleTimer();
        if (!IsStageComplete())
            _idleTimer = DelayCallUtils.DelayCall(IdleSeconds, ShowIdleState);
    }

    public void StopIdleTimer() => _idleTimer?.Dispose();

    /// <summary>Lays a target over everything on the page that can be tapped.</summary>
    public void InitClickableObjects()
    {
        _targets.Clear();
        foreach (var info in Infos)
        {
            var target = CreateClickableObject(info);
            _targets.Add((info, target));
            target.Get<ClickableObject>()!.OnClick += _ =>
            {
                if (UseClick)
                    Click(info);
            };
        }
    }

    public Node GetCurrentStage() => stages[StageIndex];

    public Node GetNextStage() => stages[stageNum];

    public virtual void MakeNotClickedCharactersYoyo() => MakeYoyo(static info => !info.IsGoalAchived());

    public void MakeAllCharactersYoyo() => MakeYoyo(static _ => true);

    /// <summary>Lets a page come in from the right.</summary>
    public static void SlideStageIn(Node stage)
    {
        var place = stage.LocalPosition;
        stage.LocalPosition = place with { X = place.X + StageWidth };
        stage.MoveXTo(place.X, SlideDuration).Ease(Ease.Linear);
    }

    /// <summary>Lets a page go out to the left.</summary>
    public static void SlideStageOut(Node stage) =>
        stage.MoveXTo(stage.LocalPosition.X - StageWidth, SlideDuration).Ease(Ease.Linear).OnComplete(() => stage.IsSwitchedOn = false);

    /// <summary>Lets everything on a page appear softly.</summary>
    public static void FadeStageIn(Node stage) => Fade(stage, 0, 1);

    public static void FadeStageOut(Node stage) => Fade(stage, 1, 0);

    int IShowsStage.StageNow => StageIndex;

    bool IShowsStage.IsOpen => UseClick;

    int IShowsStage.Tries => clickableObjectInfosList.Sum(static infos => infos.Sum(static info => info.Value));

    IEnumerable<Move> IKnowsNextMoves.NextMoves() =>
        UseClick ? _targets.Where(static pair => !pair.Info.IsGoalAchived()).Select(static pair => new Move.Tap(pair.Target)) : [];

    protected override void Begin()
    {
        Game.Input.IsMultiTouch = false;
        _mindSet = new MindSet.MindSet();
        Node.Add<CountingFinger>(finger => finger.left = () => _targets.Where(static pair => !pair.Info.IsGoalAchived()).Select(static pair => pair.Target));
        UseClick = false;
        stageNum = 1;
        StopIdleTimer();
        PrepareStage();
    }

    protected bool IsStageComplete() => Infos.TrueForAll(static info => info.IsGoalAchived());

    protected virtual void CompleteStage()
    {
        StopIdleTimer();
        EndStageSaveProgress(StageIndex, retry: 0);
        RemoveAllChildrenIn(container);
    }

    /// <summary>Reminds a child who has done nothing for a while of what is left to tap.</summary>
    protected virtual void ShowIdleState()
    {
        SayHint();
        StopIdleTimer();
        MakeNotClickedCharactersYoyo();
        StartCoroutineWithDelay(PauseAfterIdle, StartIdleTimer);
    }

    /// <summary>What a child hears who has done nothing for a while.</summary>
    protected virtual void SayHint() => _mindSet.WhatAreYouDoingNow();

    protected virtual void NextStage()
    {
        stageNum++;
        PrepareStage();
    }

    /// <summary>Shows a page and opens it for taps.</summary>
    protected abstract void PrepareStage();

    /// <summary>Everything on the page was tapped.</summary>
    protected abstract void ShowStageComplete();

    /// <summary>Answers a tap that counts.</summary>
    protected abstract void ShowClickFirst(ClickableObjectInfo info);

    /// <summary>Answers a tap on what was counted already.</summary>
    protected abstract void ShowClickAgain(ClickableObjectInfo info);

    /// <summary>Answers a tap on the background.</summary>
    protected virtual void ShowClickBg(ClickableObjectInfo info) { }

    protected override void OnDestroy()
    {
        StopIdleTimer();
        _mindSet?.Dispose();
        Game.Input.IsMultiTouch = true;
        base.OnDestroy();
    }

    private static void Fade(Node stage, float from, float to)
    {
        foreach (var thing in stage.FindAll<Renderer>(Among.Active))
        {
            thing.Color = thing.Color.WithAlpha(from);
            thing.FadeTo(to, SlideDuration);
        }
    }

    private Node CreateClickableObject(ClickableObjectInfo info)
    {
        var target = new Node($"target{info.Id}", container);
        var area = info.Ani.Bounds;
        target.Position = new Vector3(area.Center, info.Ani.Node.Position.Z);
        target.Add<BoxCollider>(box => (box.Size, box.IsTrigger) = (area.Size, true));
        target.Add<ClickableObject>();
        return target;
    }

    private void Click(ClickableObjectInfo info)
    {
        if (!CanNextClickObjectNoDelay)
            UseClick = false;
        StopIdleTimer();
        if (info.Id == ClickableObjectInfo.Background)
        {
            ShowClickBg(info);
            EnableClick();
            return;
        }
        if (info.IsGoalAchived())
        {
            ShowClickAgain(info);
        }
        else
        {
            info.Clicked();
            // Whoever has begun needs the task no more.
            SoundLoader.StopNarration();
            ShowClickFirst(info);
        }
        if (IsStageComplete())
            ShowStageComplete();
        else
            StartCoroutineWithDelay(PauseAfterClick, EnableClick);
    }

    private void MakeYoyo(Func<ClickableObjectInfo, bool> which)
    {
        foreach (var info in Infos.Where(info => info.Id != ClickableObjectInfo.Background && which(info)))
            GorlundTweenUtil.MakeYoyo(info.Ani.Node);
    }
}
