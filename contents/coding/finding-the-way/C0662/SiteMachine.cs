namespace Tovana.Contents.Coding.C0662;

/// <summary>What moves on the building site. It stands still for the photo.</summary>
public abstract class SiteMachine : Component, IWorldObject
{
    private readonly List<SoundSource> _sounds = [];

    /// <summary>As at the beginning.</summary>
    public virtual void Reset()
    {
        Game.Tweens.Kill(Node);
        Resume();
    }

    public virtual void Pause()
    {
        Game.Tweens.Pause(Node);
        foreach (var sound in _sounds)
            sound.Pause();
    }

    public virtual void Resume()
    {
        Game.Tweens.Resume(Node);
        foreach (var sound in _sounds)
            sound.Resume();
    }

    /// <summary>Nobody can touch it.</summary>
    public void LockInput(bool enable) { }

    /// <summary>All that moves belongs to the machine, so that it can be stopped together.</summary>
    protected Tween Move(Func<float> get, Action<float> set, float end, float seconds) => Tween.Value(get, set, end, seconds).On(Node).Ease(Ease.InOutSine);

    /// <summary>Its sound goes on as long as the work, and waits with it.</summary>
    protected async Task Aloud(Task work, string soundKey)
    {
        if (SoundLoader.PlaySfxLoopFromKey(soundKey)?.Get<SoundSource>() is not { } sound)
        {
            await work;
            return;
        }
        _sounds.Add(sound);
        try
        {
            await work;
        }
        finally
        {
            _sounds.Remove(sound);
            sound.Node.Destroy();
        }
    }
}
