namespace Tovana.Common.Script.Manager;

/// <content>Holds sounds, and lets them go on from where they were.</content>
public sealed partial class SoundManager
{
    private readonly List<SoundSource> _held = [];

    public void PauseBGM() => _bgm.Source.Pause();
    public void PauseNar() => _nar.Source.Pause();
    public void UnPauseBGM() => _bgm.Source.Resume();
    public void UnPauseNar() => _nar.Source.Resume();

    /// <summary>Holds the effects, also those that go on in a loop.</summary>
    public void PauseSfx()
    {
        _sfx.Source.Pause();
        _loopClips.ForEach(static loop => loop.Pause());
    }

    public void UnPauseSfx()
    {
        _sfx.Source.Resume();
        _loopClips.ForEach(static loop => loop.UnPause());
    }

    /// <summary>Holds all that sounds now.</summary>
    public void PauseAll()
    {
        foreach (var source in Node.FindAll<SoundSource>(Among.Active))
            if (source.IsPlaying)
            {
                source.Pause();
                _held.Add(source);
            }
    }

    /// <summary>Lets go on what <see cref="PauseAll"/> held, and nothing that a lecture holds itself.</summary>
    public void UnPauseAll()
    {
        foreach (var source in _held)
            if (source.IsAlive)
                source.Resume();
        _held.Clear();
    }
}
