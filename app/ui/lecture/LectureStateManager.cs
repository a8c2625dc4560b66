using Tovana.Common.Script.Manager.LectureState.LectureStateComplete;
using Tovana.Common.Script.Manager.Look;
using Tovana.Stock;

namespace Tovana.Common.Script.Manager.LectureState;

/// <summary>The celebrations at the end of a lecture and of a level.</summary>
public sealed class LectureStateManager : MonoManager<LectureStateManager, DontDestroyable>
{
    private Canvas _canvas = null!;
    private int _show;

    /// <summary>What shows now, or null.</summary>
    public LectureStateViewType? Shown { get; private set; }

    /// <summary>A friend who praises the child by name.</summary>
    public LectureStateCompleteContainer Praise { get; private set; } = null!;

    public override void Reset() => End();

    public override void Terminate() => End();

    /// <summary>Ends when the celebration has lasted long enough, or a new level was greeted; it goes on until it is hidden.</summary>
    public async Task Show(LectureStateViewType lectureStateViewType, LectureStateOption? option)
    {
        End();
        if (lectureStateViewType == LectureStateViewType.LevelChange && option is { to: not null, from: not null })
        {
            Begin(lectureStateViewType);
            await LevelChangeView.Show(_canvas, option);
            return;
        }
        if (option?.completeTempOption is not { temp: { } temp } completion)
            return;
        Begin(lectureStateViewType);
        Celebration.Begin(_canvas, temp.particleType);
        PlaySound(temp).Forget();
        await Wait.Seconds(completion.lifeTime, Lifetime.Token);
    }

    public void Hide(LectureStateViewType lectureStateViewType, LectureStateOption? option) => End();

    protected override void OnCreate()
    {
        _canvas = Node.Overlay("LectureComplete", UiOrder.Celebration);
        _canvas.Node.IsSwitchedOn = false;
        Praise = new Node("Praise", Node).Add<LectureStateCompleteContainer>();
    }

    /// <summary>What was hidden while its sound was still being made stays silent.</summary>
    private async Task PlaySound(LectureStateCompleteTemp temp)
    {
        var show = _show;
        var sound = await Game.Services.Get<SoundStock>().Effect(temp.soundType);
        if (show == _show)
            SoundManager.Instance.PlaySfx(sound, temp.soundVolume);
    }

    private void Begin(LectureStateViewType view)
    {
        Shown = view;
        _canvas.Node.IsSwitchedOn = true;
    }

    private void End()
    {
        _show++;
        Shown = null;
        _canvas.Node.IsSwitchedOn = false;
        foreach (var shower in _canvas.Node.Children.ToArray())
            shower.Destroy();
    }
}
