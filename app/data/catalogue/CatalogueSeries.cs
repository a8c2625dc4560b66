using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures for children of one age: what they do on one day, or what they find in a row of the home screen.</summary>
public sealed record CatalogueSeries(EKidLevel Level, string Name, IReadOnlyList<CatalogueLecture> Lectures)
{
    /// <summary>What it is called in the chosen language.</summary>
    public string Title => LocalizationUtils.GetLocalizedString(Name);

    /// <summary>What parents read about a row of the home screen.</summary>
    public string Description => LocalizationUtils.GetLocalizedString($"{Name}_0");
}
