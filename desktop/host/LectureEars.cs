using Tovana.Stock;

namespace Tovana.Desktop.Host;

/// <summary>What a lecture understands with. It takes 200 MB: it is there from the first recording on, and gone with the lecture's scene.</summary>
internal sealed class LectureEars : Component
{
    private PhraseListener _listener = null!;

    /// <summary>Those of the scene that plays.</summary>
    public static LectureEars Here => Game.Current.Scenes.Find<LectureEars>() ?? new Node("ears").Add<LectureEars>();

    /// <summary>Gets ready while the child still speaks.</summary>
    public void Prepare(SpokenPhrases phrases) => Game.Work.Run(() => _listener.Prepare(phrases)).Forget();

    /// <summary>The phrase that was said; null when it was none of them.</summary>
    public Task<string?> Choose(float[] sound, SpokenPhrases phrases) => Game.Work.Run(() => _listener.Choose(sound, phrases));

    protected override void OnCreate() => _listener = new PhraseListener().AddTo(this);
}
