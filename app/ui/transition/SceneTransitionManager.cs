using Tovana.Common.Script.Manager.Look;

namespace Tovana.Common.Script.Manager.SceneTransition;

/// <summary>What the child sees between two scenes.</summary>
public sealed class SceneTransitionManager : MonoManager<SceneTransitionManager, DontDestroyable>
{
    /// <summary>The longest that covering the old scene may take, in seconds.</summary>
    private const float LongestFadeOut = 3;

    /// <summary>The music is gone as soon as the old scene: a child waits for the next one.</summary>
    private const float MusicSeconds = TransitionCover.FadeSeconds;

    public SceneTransitionOption? _sceneTransitionOption;

    private TransitionCover _view = null!;
    private StillPicture _still = null!;
    private Node _cover = null!;
    private bool _hasShown;

    /// <summary>Whether no touch reaches the scene.</summary>
    public bool IsCovered => _cover.IsSwitchedOn;

    /// <summary>From 0 to 100.</summary>
    public float Progress { get; private set; }

    private bool IsCapture => _sceneTransitionOption?.type == SceneTransitionType.Capture;

    public override void Reset() => CoverActive(false);

    public override void Terminate() => CoverActive(false);

    /// <summary>Keeps all touches away from whatever shows, or lets them through again.</summary>
    public void CoverActive(bool active) => _cover.IsSwitchedOn = active;

    public void ProgressMessage(float progress)
    {
        Progress = progress;
        _view.SetProgress(progress);
    }

    /// <summary>Hides the old scene and fades its music out, unless a still picture of it is to stay.</summary>
    public async Task FadeOut(SceneDataInfo sceneDataInfo, float duration)
    {
        CoverActive(true);
        ProgressMessage(0);
        if (IsCapture)
            return;
        if (!_hasShown)
            await _view.Show(sceneDataInfo, atOnce: true);
        else
            await Task.WhenAll(_view.Show(sceneDataInfo), SoundManager.Instance.SceneTransitionBgSoundOn(MusicSeconds)).Within(LongestFadeOut);
    }

    public async Task FadeIn(SceneDataInfo? sceneDataInfo, float duration)
    {
        var hidden = Task.WhenAll(_view.Hide(), _still.Hide());
        // Whoever has just opened the app needn't wait until the last bit of colour is gone.
        var isStart = !_hasShown;
        CoverActive(!isStart);
        if (!isStart)
            await hidden;
        _hasShown = true;
        CoverActive(false);
    }

    /// <summary>Lets a still picture of the old scene stay until the new one is there.</summary>
    public Task CaptureScreen() => _still.Show();

    /// <summary>The friend on the cover is happy: the next scene has come. Nobody waits for the end of its dance.</summary>
    public Task ResourceLoadComplete()
    {
        if (!IsCapture)
            _view.React("correct").Forget();
        return Wait.EndOfNextFrame();
    }

    public Task ResourceLoadFail() => _view.React("wrong");

    protected override void OnCreate()
    {
        _view = new Node("View", Node).Add<TransitionCover>();
        _still = new Node("Still", Node).Add<StillPicture>();
        var canvas = UiNodes.Canvas("Cover", CanvasMode.Overlay, UiOrder.Cover, Node);
        canvas.Panel(Color.Clear).Fill();
        _cover = canvas.Node;
        _cover.IsSwitchedOn = false;
    }
}
