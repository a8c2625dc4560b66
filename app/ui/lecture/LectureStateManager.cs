namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>The celebrations at the end of a lecture and of a level.</summary>
public sealed class LectureStateManager : MonoManager<LectureStateManager, DontDestroyable>
{
    /// <summary>What shows now, or null.</summary>
    public LectureStateViewType? Shown { get; private set; }

    public override void Reset() => Shown = null;

    public override void Terminate() => Shown = null;

    /// <summary>Ends when the celebration is over.</summary>
    public async Task Show(LectureStateViewType lectureStateViewType, LectureStateOption? option)
    {
        Shown = lectureStateViewType;
        await Wait.Seconds(option?.completeTempOption?.lifeTime ?? 0);
        Shown = null;
    }

    public void Hide(LectureStateViewType lectureStateViewType, LectureStateOption? option) => Shown = null;
}
