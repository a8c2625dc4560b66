using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>What a child does on one day, counted from 1.</summary>
public sealed record CatalogueDay(int Day, string Name, IReadOnlyList<CatalogueLecture> Lectures)
{
    /// <summary>What it is called in the chosen language.</summary>
    public string Title => LocalizationUtils.GetLocalizedString(Name);
}
