using Tovana.Stock;

namespace Tovana.SchoolDebug.Looks;

/// <summary>Hears how far the loudest moment of a play lies above what is said in it. Lines are spoken for it, which takes a while.</summary>
public sealed class BangMeter
{
    /// <summary>In seconds: a bang is over before anybody can cover its ears.</summary>
    private const float Moment = 0.1f;

    /// <summary>What began so long before may be heard in it.</summary>
    private const float Lasting = 1;

    private readonly LoudnessMeter _all = new(2, SoundClip.StandardRate, Moment), _said = new(2, SoundClip.StandardRate, Moment);
    private readonly List<(float Time, string Name)> _effects = [];
    private float[] _rest = [];
    private int _samples;

    public BangMeter(Game game)
    {
        using var here = game.Enter();
        game.Services.Get<SoundStock>().Speaks = true;
        game.Sound.Started += playback =>
        {
            if (playback.Role == SoundRole.Effect)
                _effects.Add((Now, playback.Clip.Name));
        };
        game.Sound.HeardBesidesVoices += rest => _rest = rest.ToArray();
        game.Sound.Heard += Hear;
    }

    /// <summary>In decibels.</summary>
    public float AboveSpeech => _all.Loudest - _said.Overall;

    /// <summary>The effects that are heard then.</summary>
    public IEnumerable<string> Loudest => _effects.Where(effect => effect.Time < _all.LoudestTime && effect.Time > _all.LoudestTime - Lasting).Select(static effect => effect.Name).Distinct();

    private float Now => _samples / 2f / SoundClip.StandardRate;

    private void Hear(ReadOnlySpan<float> all)
    {
        _all.Hear(all);
        for (var i = 0; i < all.Length; i++)
            _rest[i] = all[i] - _rest[i];
        _said.Hear(_rest);
        _samples += all.Length;
    }
}
