namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>A pause that is longer in some languages than in others.</summary>
public sealed class LocalizedDelayProvider(params IEnumerable<LocalizedDelay> localizedDelay)
{
    private readonly Dictionary<ELocaleCode, LocalizedDelay> _localizedDelayDict = localizedDelay.Distinct().ToDictionary(static delay => delay.LocaleCode);

    /// <summary>Adds a language that has none yet.</summary>
    public LocalizedDelayProvider Add(LocalizedDelay delay)
    {
        _localizedDelayDict.TryAdd(delay.LocaleCode, delay);
        return this;
    }

    public LocalizedDelay GetDelay(ELocaleCode localeCode) => _localizedDelayDict.TryGetValue(localeCode, out var delay) ? delay : LocalizedDelay.Default;
}
