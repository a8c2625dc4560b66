using Tovana.Modules.Common.Guide;

namespace Tovana.Modules.Common.Ruskel;

/// <summary>Shows a drag when its step has appeared, and again whenever the child hesitates. It goes with the step.</summary>
public abstract class RuskelHandGuide : Component
{
    private const float Hold = 0.5f, Rest = 1;

    public IRuskelStep? sequence;

    private readonly List<IDisposable> _hooks = [];

    /// <summary>How long one showing takes.</summary>
    public virtual float DragAnimationDuration => 4.4f;

    protected virtual HandGuide HandGuide => field ??= new HandGuide().InitForWorld(Node);

    /// <summary>Whether it goes when its step is hidden.</summary>
    protected virtual bool CanAddHideCompletedEventToSequence => true;

    public void Guide() => ShowDrag();

    public void OnWhatAreYouDoingNow() => ShowDrag();

    public new void Destroy()
    {
        HandGuide.Dispose();
        Node.Destroy();
    }

    public virtual void ShowDrag()
    {
        HandGuide.Stop();
        HandGuide.ShowAt(GetStartPosition());
        PlayDragTouchSound();
        HandGuide.PressDown().Delay(Hold).Move(GetEndPosition()).PressUp().Delay(Rest).Hide();
    }

    /// <summary>The piece to drag.</summary>
    protected abstract Vector3 GetStartPosition();

    /// <summary>Where it belongs.</summary>
    protected abstract Vector3 GetEndPosition();

    protected abstract void PlayDragTouchSound();

    protected override void OnStart()
    {
        if (sequence is null)
            return;
        _hooks.Add(sequence.onShowCompleted.Subscribe(Guide));
        if (CanAddHideCompletedEventToSequence)
            _hooks.Add(sequence.onHideCompleted.Subscribe(Destroy));
        sequence.onWhatAreYouDoingNow += OnWhatAreYouDoingNow;
    }

    protected override void OnDestroy()
    {
        _hooks.ForEach(static hook => hook.Dispose());
        if (sequence is not null)
            sequence.onWhatAreYouDoingNow -= OnWhatAreYouDoingNow;
    }
}
