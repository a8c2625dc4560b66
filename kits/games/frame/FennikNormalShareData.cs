namespace Tovana.Modules.Common.Fennik;

/// <summary>
/// The game of a lecture: it lives through all stages and always knows the one that plays. Each stage tells it that its turn has come,
/// and the game ends the stage when it is won.
/// </summary>
public class FennikNormalShareData : VideoShareData
{
    private const float MusicFade = 2;

    private FennikNormalStage? _watched;
    private Node? _world;
    private Panorama? _day;

    /// <summary>What stands here lives through all stages.</summary>
    public Node World => _world ??= new Node("world", Node);

    public FennikNormalEntry normalEntry { get; internal set; } = null!;

    /// <summary>The lecture that was opened; several may share a scene.</summary>
    public string courseCode { get; internal set; } = "";

    /// <summary>The stage that started last.</summary>
    public FennikNormalStage? currentStage { get; private set; }

    /// <summary>Whether the child may act. From the first time on, a child who hesitates is helped.</summary>
    public bool IsOpen
    {
        get => currentStage?.Interact is { CanInteract: true };
        set
        {
            if (currentStage is not { Interact: { } gate } stage)
                return;
            gate.CanInteract = value;
            if (value && _watched != stage)
                stage.NoReactionGuide?.StartDelayGuide();
            _watched = value ? stage : _watched;
        }
    }

    /// <summary>The game sets itself up: entry and code are known.</summary>
    public virtual void AfterInitialize() { }

    /// <summary>A stage's turn has come.</summary>
    public virtual void StageStart(FennikNormalStage stage)
    {
        currentStage = stage;
        _day?.ShowAs(_day.Backdrop.Late(stage.StartIndex / MathF.Max(1, TotalStageCount - 1)));
    }

    /// <summary>In a place where all rounds play, the day passes with them: the last one is in the evening.</summary>
    public void LetDayPass(Panorama place) => _day = place;

    public virtual void StageClear() => CurStageClear();

    /// <summary>The child has done what this stage asks.</summary>
    public void CurStageClear() => currentStage?.CompleteStage();

    /// <summary>Counts a wrong answer for the record, without a word.</summary>
    public void AddFailCount() => currentStage?.StageResult?.AddWrongCount();

    /// <summary>Ends the whole lecture as finished.</summary>
    public void AllClearStage() => normalEntry.AllClear();

    public virtual void PlayBGM() => SoundLoader.PlayBgm(MusicFade);

    /// <summary>What a child who hesitates is shown; null for the next right move.</summary>
    public virtual Task? Hint(CancellationToken token) => null;
}
