namespace Tovana.Modules.Common.Trovik;

/// <summary>Plays animations one after another for ever, until the figure is told to do something else.</summary>
public sealed class Trovik_SpineCrossAnimator : Component
{
    private readonly List<Action?> _callbacks = [];
    private IReadOnlyList<string> _names = [];
    private TrackEntry? _entry;

    private AnimationState State => Node.Get<ISkeletonView>()?.State ?? throw new InvalidOperationException($"\"{Node.Name}\" has no figure.");

    public bool IsPlayed => _entry is not null && State.Current() == _entry;

    public Trovik_SpineCrossAnimator Play(params IReadOnlyList<string> aniNames)
    {
        Stop();
        _names = aniNames;
        _callbacks.Clear();
        _callbacks.AddRange(new Action?[aniNames.Count]);
        PlayNext(0);
        return this;
    }

    /// <summary>Called whenever the animation at this place of the row begins anew.</summary>
    public void CallbackOnStart(int index, Action callback) => _callbacks[index] = callback;

    /// <summary>What plays plays on to its end.</summary>
    public void Stop() => _entry = null;

    private void PlayNext(int index)
    {
        _callbacks[index]?.Invoke();
        var own = _entry = State.Set(0, _names[index]);
        own.Complete += _ =>
        {
            if (_entry == own)
                PlayNext((index + 1) % _names.Count);
        };
    }
}
