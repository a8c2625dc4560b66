namespace Tovana.Modules.Common.Trovik;

/// <content>How actors come, go and change.</content>
public partial class Trovik_StageSequence
{
    private const float ScreenFadeSeconds = 0.7f, BlackoutSeconds = 0.1f;

    private Trovik_ScreenEffector? Cover => Game.Scenes.Find<Trovik_ScreenEffector>(Among.All);

    /// <summary>All of these come together; ends with the last of them.</summary>
    public Task AppearAsync(Director director, SequenceLayer layers) => Task.WhenAll([.. Of(layers).Select(actor => director.DirectAsync(actor.Node))]);

    public void Appear(Director director, SequenceLayer layers) => AppearAsync(director, layers).Forget();

    public Task AppearWithTag(Director director, params string[] tags) => Task.WhenAll([.. Called(tags).Select(actor => director.DirectAsync(actor.Node))]);

    public Task DisappearAsync(Director director, SequenceLayer layers) => AppearAsync(director, layers);

    public void Disappear(Director director, SequenceLayer layers) => Appear(director, layers);

    public Task DisappearAll(Director director, SequenceLayer exceptLayers = 0) => AppearAsync(director, SequenceLayer.All & ~exceptLayers);

    /// <summary>Lets the items come one after the other, each with its sound and whatever else shall be shown of it.</summary>
    public async Task IntroduceItem(Director director, string appearSound = "")
    {
        foreach (var item in Items.ToArray())
        {
            PlaySound(appearSound);
            await DirectorPresets.Common.AppearItem_A(0.5f).DirectAsync(item.Node);
            await director.DirectAsync(item.Node);
        }
    }

    /// <summary>Shows or hides actors at once.</summary>
    /// <param name="involveScale">Whether they are as small as nothing at first, for a director that lets them grow.</param>
    public Trovik_StageSequence Active(bool enabled, SequenceLayer layers = SequenceLayer.All, bool involveScale = false)
    {
        foreach (var actor in Of(layers))
            actor.OnActive(enabled, involveScale);
        return this;
    }

    /// <summary>They are as before the stage began.</summary>
    public Trovik_StageSequence ResetActor(SequenceLayer layers)
    {
        foreach (var actor in Of(layers))
            actor.OnReset();
        return this;
    }

    /// <summary>The same for all; the child's turn is over.</summary>
    public Trovik_StageSequence ResetAll() => StopInteraction().ResetActor(SequenceLayer.All);

    public Trovik_StageSequence ShowItemStrokes(bool show)
    {
        foreach (var item in Items)
            item.ShowStroke(show);
        return this;
    }

    /// <summary>Shows what the speech bubble looks for.</summary>
    public Task HighlightSpeechIconAsync(Director director) => Speech?.BackIcon is { } icon ? director.DirectAsync(icon) : Task.CompletedTask;

    /// <summary>Covers the screen and uncovers it again, if the scene has a cover.</summary>
    /// <param name="onBlackout">Called when nothing is seen.</param>
    public void FadeInOutScreen(Action? onBlackout = null, Action? onComplete = null) =>
        Cover?.FadeInOut(ScreenFadeSeconds, BlackoutSeconds, onBlackout, onComplete);

    public Task FadeInOutScreenAsync(float fadeDuration = ScreenFadeSeconds, float blackoutDuration = BlackoutSeconds, Action? onBlackout = null) =>
        Cover?.FadeInOutAsync(fadeDuration, blackoutDuration, onBlackout) ?? Task.CompletedTask;

    public void PlayParticle(ParticleSystem? particle, Vector3? position = null) => particle?.PlayOnce(position, particle.Length());
}
