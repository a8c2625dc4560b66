using System.Collections.Concurrent;

namespace Tovana.Engine;

/// <summary>
/// Plays all sound sources together. While a device fetches the sound with <see cref="Read"/>, it sets the pace;
/// in a simulated run, or without a device, sounds keep to the game's clock.
/// </summary>
public sealed class Mixer
{
    /// <summary>After this many seconds without a <see cref="Read"/> the device counts as gone.</summary>
    private const double Patience = 0.3;

    /// <summary>Up to here the sum of all sounds stays as it is; what is louder is rounded off instead of cut.</summary>
    private const float Knee = 0.8f;

    /// <summary>What is left of music and effects while somebody speaks.</summary>
    private const float MusicUnderVoice = 0.5f, EffectsUnderVoice = 0.3f;

    /// <summary>The seconds in which the music gives way, and everything comes back. Effects give way at once: they are loudest when they begin.</summary>
    private const float GivingWay = 0.3f;

    /// <summary>Equal sounds that begin within so many seconds are heard as one.</summary>
    private const float Together = 0.03f;

    private readonly ConcurrentQueue<Playback> _started = new();
    private readonly List<Playback> _playing = [];
    private readonly Lock _mixing = new();
    private volatile bool _wasRead;
    private double _unread = Patience;
    private double _owed;
    private long _passed;
    private float _music = 1, _effects = 1;
    private float[] _buffer = [];

    /// <summary>
    /// Gets all that is heard, in stereo at <see cref="SoundClip.StandardRate"/>: for a recording, also of a simulated run.
    /// With a device it is called on the device's thread.
    /// </summary>
    public event Action<ReadOnlySpan<float>>? Heard;

    /// <summary>Gets the same moments before <see cref="Heard"/> does, without what is said.</summary>
    public event Action<ReadOnlySpan<float>>? HeardBesidesVoices;

    /// <summary>Told of each sound that begins, on the game's thread.</summary>
    public event Action<Playback>? Started;

    /// <summary>How many sounds are being mixed, also those that fade out.</summary>
    internal int Count => _playing.Count;

    /// <summary>Fills this with the next moments, left and right side by side; made for the thread of a sound device.</summary>
    public void Read(Span<float> stereo)
    {
        _wasRead = true;
        lock (_mixing)
            Mix(stereo);
    }

    /// <summary>Stops this clip wherever it plays, because its owner lets go of it.</summary>
    public void Stop(SoundClip clip)
    {
        lock (_mixing)
        {
            TakeStarted();
            foreach (var playback in _playing)
                if (playback.Clip == clip)
                    playback.Stop();
        }
    }

    internal void Start(Playback playback)
    {
        _started.Enqueue(playback);
        Started?.Invoke(playback);
    }

    /// <summary>Moves all sounds on by the game's clock unless a device does it.</summary>
    internal void Advance(float seconds)
    {
        if (_wasRead)
        {
            _wasRead = false;
            (_unread, _owed) = (0, 0);
            return;
        }
        _unread += seconds;
        _owed += seconds * SoundClip.StandardRate;
        if (_unread < Patience)
            return;
        var frames = (int)Math.Round(_owed);
        _owed -= frames;
        lock (_mixing)
            Pass(frames);
    }

    private void Pass(int frames)
    {
        if (Heard is null)
        {
            TakeStarted();
            foreach (var playback in _playing)
                playback.Skip(frames);
            _playing.RemoveAll(static playback => playback.IsDone);
            _passed += frames;
            return;
        }
        if (_buffer.Length < frames * 2)
            _buffer = new float[frames * 2];
        Mix(_buffer.AsSpan(0, frames * 2));
    }

    private void Mix(Span<float> stereo)
    {
        TakeStarted();
        stereo.Clear();
        var change = stereo.Length / 2 / (GivingWay * SoundClip.StandardRate);
        var isSpoken = _playing.Exists(static playback => playback is { Role: SoundRole.Voice, IsPlaying: true });
        _music = isSpoken ? Math.Max(MusicUnderVoice, _music - change) : Math.Min(1, _music + change);
        _effects = isSpoken ? EffectsUnderVoice : Math.Min(1, _effects + change);
        foreach (var playback in _playing)
            if (playback.Role != SoundRole.Voice)
                playback.Mix(stereo, playback.Role == SoundRole.Music ? _music : _effects * ShareOf(playback));
        HeardBesidesVoices?.Invoke(stereo);
        foreach (var playback in _playing)
            if (playback.Role == SoundRole.Voice)
                playback.Mix(stereo, 1);
        _playing.RemoveAll(static playback => playback.IsDone);
        _passed += stereo.Length / 2;
        foreach (ref var sample in stereo)
            if (Math.Abs(sample) > Knee)
                sample = Round(sample);
        Heard?.Invoke(stereo);
    }

    /// <summary>
    /// What is left of a sound when equal ones began with it. They would add up wave by wave, four to a bang 12 dB louder than one: all together
    /// are only as loud as the loudest.
    /// </summary>
    private float ShareOf(Playback playback)
    {
        var (loudest, sum) = (0f, 0f);
        foreach (var other in _playing)
            if (other.IsPlaying && other.Clip == playback.Clip && other.Role == playback.Role && Math.Abs(other.Began - playback.Began) < Together * SoundClip.StandardRate)
                (loudest, sum) = (Math.Max(loudest, other.Volume), sum + other.Volume);
        return sum > 0 ? loudest / sum : 1;
    }

    private void TakeStarted()
    {
        while (_started.TryDequeue(out var playback))
        {
            playback.Began = _passed;
            _playing.Add(playback);
        }
    }

    private static float Round(float sample)
    {
        var over = (Math.Abs(sample) - Knee) / (1 - Knee);
        return Math.Sign(sample) * (Knee + ((1 - Knee) * MathF.Tanh(over)));
    }
}
