using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>Lectures that belong together, under one title. In mathematics and the lab, several groups make a chapter.</summary>
public sealed record CatalogueGroup(string Name, string? Chapter)
{
    /// <summary>What it is called in the chosen language.</summary>
    public string Title => LocalizationUtils.GetLocalizedString(Name);
}
