namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>A pause for each language, kept on a node of the scene.</summary>
public sealed class MonoLocalizedDelayProvider : Component
{
    private readonly LocalizedDelayProvider _delays = new();

    /// <summary>Adds a language that has none yet.</summary>
    public MonoLocalizedDelayProvider Add(LocalizedDelay delay)
    {
        _delays.Add(delay);
        return this;
    }

    public LocalizedDelay GetDelay(ELocaleCode localeCode) => _delays.GetDelay(localeCode);
}
