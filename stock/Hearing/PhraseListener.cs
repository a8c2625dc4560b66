namespace Tovana.Stock;

/// <summary>
/// Understands which of some phrases a child has said, or that it was none of them. All of it happens on this computer, and nothing is kept.
/// </summary>
public sealed class PhraseListener : IDisposable
{
    /// <summary>The rate of what it hears.</summary>
    public const int Rate = Ear.Rate;

    /// <summary>Voices from smaller mouths are heard as if they came from a grown-up's.</summary>
    private const float ChildsMouth = 1.2f;

    /// <summary>How much of what is likely to be said anyway is taken away, and what it weighs that none of the phrases was said.</summary>
    private const float Usual = 0.5f, Nobody = -5;

    private const float Sure = 0.5f;
    private const int Shortest = 201, Longest = 28 * Rate;

    private readonly Lock _lock = new();
    private readonly Dictionary<string, float> _usual = [];
    private Ear? _ear;
    private float[] _hiss = [];
    private bool _isOver;

    /// <summary>Reads the models and learns the phrases beforehand, so that the first answer comes as fast as the others.</summary>
    public void Prepare(SpokenPhrases phrases)
    {
        lock (_lock)
            if (!_isOver)
                Learn([.. phrases.Choices, .. phrases.Others]);
    }

    /// <summary>The phrase that was said; null when it was none of them. The sound has one channel, and counts up to 28 seconds.</summary>
    public string? Choose(ReadOnlySpan<float> sound, SpokenPhrases phrases)
    {
        lock (_lock)
        {
            if (_isOver || sound.Length < Shortest || phrases.Choices.Count == 0)
                return null;
            string[] all = [.. phrases.Choices, .. phrases.Others];
            var ear = Learn(all);
            var likely = ear.Weigh(ear.Hear(sound[..Math.Min(sound.Length, Longest)].ToArray(), ChildsMouth), all);
            var weights = all.Select((phrase, i) => likely[i] - (Usual * _usual[phrase])).ToArray();
            var best = Enumerable.Range(0, phrases.Choices.Count).MaxBy(i => weights[i]);
            return MathF.Exp(weights[best] - weights.Aggregate(Nobody, Ear.Either)) > Sure ? all[best] : null;
        }
    }

    /// <summary>Gives the memory back; what is being heard ends first.</summary>
    public void Dispose()
    {
        lock (_lock)
        {
            _isOver = true;
            _ear?.Dispose();
            _ear = null;
        }
    }

    /// <summary>How likely each phrase is after a hiss in which nobody says anything.</summary>
    private Ear Learn(string[] phrases)
    {
        if (_ear is null)
        {
            _ear = new Ear();
            _hiss = _ear.Hear([.. Enumerable.Range(0, 2 * Rate).Select(static i => 0.05f * (float)Math.Sin((double)i * i))], ChildsMouth);
        }
        var unknown = phrases.Distinct().Where(phrase => !_usual.ContainsKey(phrase)).ToArray();
        if (unknown.Length > 0)
            foreach (var (phrase, likely) in unknown.Zip(_ear.Weigh(_hiss, unknown)))
                _usual[phrase] = likely;
        return _ear;
    }
}
