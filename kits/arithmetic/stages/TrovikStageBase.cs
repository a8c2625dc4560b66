namespace Tovana.Modules.Common.Trovik._7th.MathOperation;

/// <summary>A stage about a sum. Its course is one method, in which it asks the child for one thing after the other.</summary>
public abstract class TrovikStageBase : StageBase
{
    /// <summary>Looks on, and is happy about each right touch.</summary>
    public SkeletonRenderer? friend;

    private TrovikMathOperationShareData ShareData => (TrovikMathOperationShareData)shareData!;

    public override void StartStage(Action<StageBase>? completeCallback)
    {
        base.StartStage(completeCallback);
        Run().Forget();
    }

    /// <summary>The whole course, up to the last word.</summary>
    protected abstract Task StartStageAsync();

    /// <summary>Says a task, and waits until the child has touched one of the things that are meant.</summary>
    /// <param name="isShown">Whether the hand shows it at once, and not only to a child who hesitates.</param>
    internal async Task<T> Ask<T>(string task, bool isShown, params IReadOnlyList<T> things) where T : Askable
    {
        T? touched = null;
        await Say(task);
        foreach (var thing in things)
        {
            thing.IsAsked = true;
            thing.OnClick += Take;
        }
        OpenGate();
        if (isShown)
            ShowNextMove(Visit).Forget();
        await Wait.Until(() => touched is not null, Visit).OrThrow();
        return touched!;

        void Take(PointerEvent pointer, ClickableObject thing)
        {
            foreach (var other in things)
            {
                other.IsAsked = false;
                other.OnClick -= Take;
            }
            CloseGate();
            Hit();
            Celebrate(thing.Node);
            touched = (T)thing;
        }
    }

    /// <summary>The child may act now, and is helped when it hesitates.</summary>
    internal void OpenGate()
    {
        Interact!.CanInteract = true;
        NoReactionGuide?.StartDelayGuide();
    }

    internal void CloseGate()
    {
        Interact!.CanInteract = false;
        NoReactionGuide?.StopDelayGuide();
    }

    internal void Celebrate(Node thing)
    {
        ShareData.PlayRandomParticle(thing.ExGetSeenMiddle());
        friend?.State.Set(0, "correct");
        friend?.State.Add(0, "idle", loop: true);
    }

    internal void ShowTheWay() => ShowNextMove(Visit).Forget();

    internal Task Speak(string soundKey) => Say(soundKey);

    internal Task Rest(float seconds) => Pause(seconds);

    /// <summary>Says a line while things swell one after the other.</summary>
    internal Task Tell(string soundKey, IReadOnlyList<Node> things) => Explain(soundKey, things);

    private async Task Run()
    {
        await StartStageAsync();
        if (!IsLastStage)
        {
            SoundLoader.PlayFromKey(TrovikMathOperationCommonSound.mn415_clear_5);
            await Pause(1);
        }
        CompleteStage();
    }
}
