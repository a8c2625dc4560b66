namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>What the child sees between two scenes.</summary>
public sealed class SceneTransitionManager : MonoManager<SceneTransitionManager, DontDestroyable>
{
    private const float FadeSeconds = 0.5f;

    public SceneTransitionOption? _sceneTransitionOption;

    /// <summary>Whether no touch reaches the scene.</summary>
    public bool IsCovered { get; private set; }

    /// <summary>From 0 to 100.</summary>
    public float Progress { get; private set; }

    private TransitionCover Cover => Node.GetOrAdd<TransitionCover>();

    public override void Reset() => CoverActive(false);

    public override void Terminate() => CoverActive(false);

    public void CoverActive(bool active) => IsCovered = active;

    public void ProgressMessage(float progress)
    {
        Progress = progress;
        Cover.SetProgress(progress);
    }

    public async Task FadeOut(SceneDataInfo sceneDataInfo, float duration)
    {
        CoverActive(true);
        Progress = 0;
        if (_sceneTransitionOption is null)
            await Cover.Show(sceneDataInfo, FadeSeconds);
    }

    public async Task FadeIn(SceneDataInfo? sceneDataInfo, float duration)
    {
        CoverActive(true);
        await Cover.Hide(FadeSeconds);
        CoverActive(false);
    }

    public Task CaptureScreen() => Wait.EndOfFrame();
    public Task ResourceLoadComplete() => Wait.EndOfNextFrame();
    public Task ResourceLoadFail() => Wait.EndOfNextFrame();
}
