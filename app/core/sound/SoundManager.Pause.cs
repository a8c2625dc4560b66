namespace Tovana.Common.Script.Manager;

/// <content>Holds sounds, and lets them go on from where they were.</content>
public sealed partial class SoundManager
{
    private readonly List<SoundSource> _held = [];

    public void PauseBGM() => _bgm.Source.Pause();
    public void PauseSfx() => _sfx.Source.Pause();
    public void PauseNar() => _nar.Source.Pause();
    public void UnPauseBGM() => _bgm.Source.Resume();
    public void UnPauseSfx() => _sfx.Source.Resume();
    public void UnPauseNar() => _nar.Source.Resume();

    /// <summary>Holds all that sounds now.</summary>
    public void PauseAll()
    {
        foreach (var source in new[] { _bgm.Source, _sfx.Source, _nar.Source })
            if (source.IsPlaying)
            {
                source.Pause();
                _held.Add(source);
            }
        foreach (var loop in _loopClips)
            loop.Pause();
    }

    /// <summary>Lets go on what <see cref="PauseAll"/> held, and nothing that a lecture holds itself.</summary>
    public void UnPauseAll()
    {
        foreach (var source in _held)
            source.Resume();
        _held.Clear();
        foreach (var loop in _loopClips)
            loop.UnPause();
    }
}
