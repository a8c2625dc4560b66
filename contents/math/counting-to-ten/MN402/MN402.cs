using Tovana.Modules.Common.Gorlund.Clickable;

namespace Tovana.Contents.Math.MN402;

/// <summary>Counting to two in a picture book: the child touches everyone on a page once, and a stamp shows how many there are.</summary>
public sealed class MN402 : ClickableEntry
{
    private const float PreparationSeconds = 2;

    /// <summary>For each page the number that the stamp leaves.</summary>
    public List<Node> numberAnis = [];

    public SkeletonRenderer stampAni = null!;

    /// <summary>For each page who is on it.</summary>
    public List<List<SkeletonRenderer>> stgCharAnis = [];

    private MN402SoundControl _soundControl = null!;
    private MN402AnimationControl _animationControl = null!;

    protected override LectureStateCompleteTemp Farewell => LectureStateCompleteTempType.Temp2;

    protected override void OnCreate()
    {
        _soundControl = new MN402SoundControl(this);
        _animationControl = new MN402AnimationControl(this);
        ActiveStage(1);
        clickableObjectInfosList = [.. stgCharAnis.Select(static characters =>
            characters.Select(static (character, i) => ClickableObjectInfo.Create(i + 1, 0, 1, character)).ToList())];
    }

    protected override void PrepareStage()
    {
        DisableClick();
        _animationControl.SetStageNumberActive(false);
        _animationControl.MakeAllCharacterPlayDefault();
        StartCoroutineWithDelay(PreparationSeconds, StartStage);
    }

    protected override void ShowClickFirst(ClickableObjectInfo info)
    {
        _soundControl.PlayStageCharClickSound();
        MN402SoundControl.PlayCounterSound(GetCurrentStageItem(clickableObjectInfosList).Count(static other => other.IsGoalAchived()));
        MN402AnimationControl.PlayClickFirst(info.Ani);
    }

    protected override void ShowClickAgain(ClickableObjectInfo info)
    {
        _soundControl.PlayStageCharClickAgainSound();
        MN402AnimationControl.PlayClickAgain(info.Ani);
    }

    protected override void ShowStageComplete()
    {
        RemoveAllChildrenIn(container);
        StartCoroutineWithDelay(1.5f, _animationControl.PlayStampBang);
        StartCoroutineWithDelay(1.55f, MN402SoundControl.PlayBangSound);
        StartCoroutineWithDelay(1.85f, _animationControl.PlayCharactersBang);
        StartCoroutineWithDelay(2, () => _animationControl.SetStageNumberActive(true));
        StartCoroutineWithDelay(3, () => MN402SoundControl.PlayNumberSound(GetCurrentStageItem(stgCharAnis).Count, () =>
        {
            if (stageNum == stages.Count)
                CompleteStage();
            else
                PlayStageClearSound(CompleteStage);
        }));
    }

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
        MN402SoundControl.PlayBookMoveSound();
        NextStage();
    }

    protected override void CompleteLecture() => StartCoroutineWithDelay(1, () => CompleteEntry(true));

    private void StartStage()
    {
        StartStageSaveProgress(StageIndex);
        InitClickableObjects();
        EnableClick();
        StopIdleTimer();
        _soundControl.PlayStageStartSound();
        StartCoroutineWithDelay(2, StartIdleTimer);
    }
}
