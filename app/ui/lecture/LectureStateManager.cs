namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>The celebrations at the end of a lecture and of a level.</summary>
public sealed class LectureStateManager : MonoManager<LectureStateManager, DontDestroyable>
{
    private Node? _celebration;

    /// <summary>What shows now, or null.</summary>
    public LectureStateViewType? Shown { get; private set; }

    public override void Reset() => End();

    public override void Terminate() => End();

    /// <summary>Ends when the celebration has lasted long enough; it goes on until it is hidden.</summary>
    public async Task Show(LectureStateViewType lectureStateViewType, LectureStateOption? option)
    {
        End();
        Shown = lectureStateViewType;
        if (option?.completeTempOption is not { temp: { } temp } completion)
            return;
        _celebration = Celebration.Begin(Node, temp);
        await Wait.Seconds(completion.lifeTime, Lifetime.Token);
    }

    public void Hide(LectureStateViewType lectureStateViewType, LectureStateOption? option) => End();

    private void End()
    {
        Shown = null;
        _celebration?.Destroy();
        _celebration = null;
    }
}
