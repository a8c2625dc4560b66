using Tovana.Stock;

namespace Tovana.Common.Script.BaseFramework.Lecture.Stage;

/// <summary>
/// One step of a lecture: a question, a story, a game. It lives on a node of its own, which its group wakes when its turn comes and
/// destroys when it is over.
/// </summary>
public partial class StageBase : Component, ISharedStageData, IResourceLoader, IDisposable
{
    /// <summary>Whether a child who does nothing gets a hint.</summary>
    public bool useNoReactionGuide = true;

    /// <summary>Seconds before each hint.</summary>
    public float noReactionGuideInterval = Hesitation.Usual;

    /// <summary>Whether the task is said again with each hint; else the lecture has words of its own for whoever waits.</summary>
    public bool noReactionGuideAttachMindSet = true;

    /// <summary>How many parts of the child's record, and marks, the stage has. One that does what were several steps before has as many.</summary>
    public int records = 1;

    /// <summary>After how many mistakes the hand comes for the first time. It may come sooner than elsewhere where it gives nothing away.</summary>
    public int firstHelp = MindSet.FirstHelp;

    /// <summary>So long the child sees at least what it has done.</summary>
    private const float SecondsToSee = 0.8f;

    protected readonly CompositeDisposable disposer = [];
    protected ShareData? shareData;
    private Action<StageBase>? _onCompleted;
    private CancellationTokenSource? _visit;
    private bool _wasPlayed;

    public virtual int Index { get; protected set; } = -1;
    public virtual bool IsFirstStage { get; protected set; }
    public virtual bool IsLastStage { get; protected set; }
    public virtual int StartIndex { get; set; } = -1;
    public virtual bool IsCompleted { get; protected set; }
    public virtual string ResourceCode { get; protected set; } = "";
    public virtual StageResult? StageResult { get; protected set; }
    public virtual Interact? Interact { get; protected set; }
    public virtual NoReactionGuide? NoReactionGuide { get; protected set; }
    public virtual ResourceLoadState LoadState { get; protected set; }
    public bool IsInitialized { get; protected set; }

    /// <summary>From its start until the lecture goes on to another stage. It is seen before that, while a cover goes.</summary>
    internal bool IsOn { get; private set; }

    /// <summary>Whether the lecture has gone on to another stage.</summary>
    private bool IsOver => _visit is { IsCancellationRequested: true };

    /// <summary>
    /// Ends when the lecture goes on to another stage, and begins anew when this one starts again: what it did before must not go on then.
    /// </summary>
    protected CancellationToken Visit => (_visit ??= CancellationTokenSource.CreateLinkedTokenSource(Lifetime.Token)).Token;

    /// <summary>The group tells the stage where it stands.</summary>
    public void SetUpIndex(int index, bool isFirstStage, bool isLastStage) =>
        (Index, IsFirstStage, IsLastStage) = (index, isFirstStage, isLastStage);

    /// <summary>Makes the stage ready, once.</summary>
    public virtual void Initialize(string resourceCode, ShareData? share)
    {
        if (IsInitialized)
            return;
        (IsInitialized, ResourceCode) = (true, resourceCode);
        (StageResult, Interact) = (new StageResult { KeepsMistakes = KeepsMistakes }, new Interact { SlipRule = () => CountsSlips });
        Interact.OnCanInteractChange += RememberTask;
        // Whoever answers it finds silence, also after having said the same just before.
        Interact.Refused += () => Hush(isWrong: true);
        Interact.Slipped += HelpAfterSlip;
        Interact.OnClickInteraction += RememberLine;
        Interact.OnInteractionCountChange += inHand =>
        {
            if (inHand > 0)
                RememberLine();
        };
        Interact.Strayed += HelpAfterStray;
        // By the way: whoever keeps tapping hears the task again as soon as anybody who waits.
        Interact.Stirred += thing => Lift(thing, Visit).Forget();
        Interact.Pulled += HelpAfterPull;
        NoReactionGuide = CreateNoReactionGuide();
        LinkShareData(share);
    }

    public virtual void LinkShareData(ShareData? share)
    {
        if (share is null)
            return;
        shareData = share;
        foreach (var part in Node.FindAll<INeedShareData>())
            part.LinkShareData(share);
    }

    public virtual Task Load(string resourceCode, Action<float>? onProgressChange = null)
    {
        onProgressChange?.Invoke(1);
        LoadState = ResourceLoadState.Loaded;
        return Task.CompletedTask;
    }

    public virtual void Unload() => LoadState = ResourceLoadState.Unloaded;

    public virtual void ActivateStage() => Node.IsSwitchedOn = true;

    /// <summary>The stage's turn has come: answers and mistakes are counted from 0, and <see cref="Run"/> begins.</summary>
    public virtual void StartStage(Action<StageBase>? completeCallback)
    {
        (_onCompleted, IsCompleted, IsOn, _task, _isTelling) = (completeCallback, false, true, "", false);
        if (IsOver)
            _visit = null;
        shareData?.MindSet?.Reset();
        shareData?.Node.GetOrAdd<Glances>();
        SoundLoader.Miss(null);
        if (_wasPlayed)
            StageResult?.Reset();
        _wasPlayed = true;
        EndWhenItFails(Run, Visit).Forget();
    }

    /// <summary>The stage is out of sight and not needed any more.</summary>
    public virtual void DeactivateStage() => Node.Destroy();

    /// <summary>Called with the last right answer, where others may still be glad for long: whoever leaves the last stage meanwhile has finished the lecture.</summary>
    public Action AllDone { get; internal set; } = static () => { };

    /// <summary>The child has done it. Only the first call counts.</summary>
    public void CompleteStage()
    {
        if (IsCompleted)
        {
            FWDebug.LogWarning("This stage is complete already.");
            return;
        }
        IsCompleted = true;
        if (NoReactionGuide.Alive())
            NoReactionGuide.StopDelayGuide();
        _onCompleted?.Invoke(this);
    }

    /// <summary>The child has done it, and hears a tune.</summary>
    /// <inheritdoc cref="RingOut"/>
    protected async Task CompleteStage(string tune, float seconds = 0)
    {
        await RingOut(tune, seconds);
        CompleteStage();
    }

    /// <summary>Whether the last stage ends with its tune, too, before the lecture ends with its own.</summary>
    protected virtual bool RingsAtEnd => false;

    /// <summary>
    /// The tune with which a stage ends. It rings on while a cover comes, or while the view moves on, so that nobody has to wait for its end. The end of the
    /// lecture has a tune of its own: before that only a stage rings that <see cref="RingsAtEnd"/>.
    /// </summary>
    /// <param name="seconds">So long the child looks at what it has done, however short the tune is.</param>
    protected Task RingOut(string tune, float seconds = 0)
    {
        var rings = !RingsAtEnd && StartIndex + 1 == shareData?.TotalStageCount ? 0 : SoundLoader.PlaySfxFromKey(tune) - (Node.FindAbove<IStageGroup>()?.ChangeSeconds ?? 0);
        return Pause(MathF.Max(MathF.Max(SecondsToSee, seconds), rings));
    }

    /// <summary>Also called on a stage that never had its turn.</summary>
    public virtual void Dispose()
    {
        Leave();
        disposer.Dispose();
        StageResult?.Dispose();
        GC.SuppressFinalize(this);
    }

    /// <summary>A stage that fails in its course would leave the child with nothing to do: it is over then.</summary>
    private async Task EndWhenItFails(Func<Task> course, CancellationToken visit)
    {
        try
        {
            await course();
        }
        catch (Exception error) when (error is not OperationCanceledException)
        {
            Game.Current.Log.Exception(error, $"[StageBase] {this} can't be played on");
            // Whoever records its start hears of that first.
            await Wait.EndOfFrame(visit);
            if (!IsCompleted)
                CompleteStage();
        }
    }

    /// <summary>What happens in the stage, from its first frame to <see cref="CompleteStage()"/>: the one thing that each lecture writes itself.</summary>
    protected virtual Task Run() => Task.CompletedTask;

    protected virtual NoReactionGuide? CreateNoReactionGuide()
    {
        if (!useNoReactionGuide)
            return null;
        var guide = NoReactionGuide.Create(Node, noReactionGuideInterval, Interact);
        guide.GuideEvent += Help;
        guide.isHalfDone = () => _halfDone != _task && TellsRest;
        return guide;
    }

    /// <summary>The lecture goes on to another stage.</summary>
    internal void Leave()
    {
        IsOn = false;
        // Whoever still asks for it then learns that it is over.
        _ = Visit;
        _visit!.Cancel();
    }

    /// <summary>Speaks a line, or plays another sound, to its end. Like every <see cref="Pause"/> it ends the caller when the stage is left.</summary>
    protected Task Say(string soundKey) => Ending.IsCancellationRequested ? Task.FromCanceled(Ending) : Pause(SoundLoader.PlayFromKey(soundKey));

    /// <summary>
    /// Waits; when the stage is left meanwhile, or the child goes on before a <see cref="PlayUntil"/> has ended, what comes after it does not happen.
    /// </summary>
    protected Task Pause(float seconds) => Wait.Seconds(seconds, Ending);
}
