using Tovana.Common.Script.BaseFramework.Touch;

namespace Tovana.Common.Script.BaseFramework.Lecture;

/// <summary>What all stages of a lecture share. It stands beside the entry; lectures derive their own from it.</summary>
public class ShareData : Component, IShowsStage
{
    public const int DefaultHandGuideSortingOrder = 100;

    /// <summary>Whether a voice encourages the child.</summary>
    public bool useMindSet = true;

    /// <summary>Whether a hand shows what to do.</summary>
    public bool useHandGuide = true;

    /// <summary>Where the hand lives; here unless it is set.</summary>
    public Node? handGuideParent;

    public int handGuideSortingOrder = DefaultHandGuideSortingOrder;

    /// <summary>The stage that plays.</summary>
    public ISharedStageData? currentStageData { get; set; }

    public MindSet? MindSet { get; protected set; }
    public LectureHandGuide? HandGuide { get; protected set; }

    /// <summary>The kinds of tasks, by stage and move, of which the child was shown how they are done.</summary>
    internal HashSet<(Type Stage, Type Move)> Shown { get; } = [];

    /// <summary>The number of stages, without the groups.</summary>
    public int TotalStageCount { get; set; }

    int IShowsStage.StageNow => currentStageData is { IsCompleted: false } stage ? stage.StartIndex : -1;

    bool IShowsStage.IsOpen => currentStageData is { IsCompleted: false } stage && (stage.Interact?.CanInteractAndNotInteracting ?? true);

    int IShowsStage.Tries => currentStageData?.StageResult is { } result ? result.correctCount.Value + result.wrongCount.Value : 0;

    int IShowsStage.Mistakes => currentStageData?.StageResult?.wrongCount.Value ?? 0;

    public virtual void Initialize()
    {
        if (useMindSet)
            MindSet = new MindSet();
        if (useHandGuide)
            HandGuide = CreateHandGuide();
        if (HandGuide is { } hand)
            hand.MayAct = () => currentStageData?.Interact is { CanInteract: true };
        Node.Add<UnheardTouches>();
        Node.Add<PulledThings>();
    }

    protected virtual LectureHandGuide? CreateHandGuide() =>
        useHandGuide ? LectureHandGuide.Create(handGuideParent ?? Node).SetSortingOrder(handGuideSortingOrder) : null;

    protected override void OnDestroy() => MindSet?.Dispose();
}
