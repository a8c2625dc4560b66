using R3;
using Tovana.Stock;

namespace Tovana.Desktop.Host;

/// <summary>What a lecture understands with. It takes 200 MB: it is there from the first recording on, and gone with the lecture's scene.</summary>
internal sealed class LectureEars : Component
{
    private PhraseListener _listener = null!;
    private IDisposable _end = null!;

    /// <summary>Those of the scene that plays.</summary>
    public static LectureEars Here => Game.Current.Scenes.Find<LectureEars>() ?? new Node("ears").Add<LectureEars>();

    /// <summary>Gets ready while the child still speaks.</summary>
    public void Prepare(SpokenPhrases phrases) => Game.Work.Run(() => _listener.Prepare(phrases)).Forget();

    /// <summary>The phrase that was said; null when it was none of them.</summary>
    public Task<string?> Choose(float[] sound, SpokenPhrases phrases) => Game.Work.Run(() => _listener.Choose(sound, phrases));

    protected override void OnCreate()
    {
        var listener = new PhraseListener();
        (_listener, _end) = (listener, Game.Notices.Quitting.Subscribe(_ => listener.Dispose()));
    }

    protected override void OnDestroy() => Close().Forget();

    /// <summary>It may still be reading or hearing. The app's end waits for that, a child who leaves the lecture doesn't.</summary>
    private async Task Close()
    {
        await Game.Work.Run(_listener.Dispose);
        _end.Dispose();
    }
}
