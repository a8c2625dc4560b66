using Tovana.Common.Script.Global.L10n.Scripts;

namespace Tovana.Common.Script.Manager.GameData;

/// <summary>A few words in the languages that the catalogue is written in. Readers of any other get the English ones.</summary>
public readonly record struct Words(string English, string Korean)
{
    public string In(ELocaleCode language) => language == ELocaleCode.KoKr ? Korean : English;

    /// <summary>The words in the language that was chosen.</summary>
    public override string ToString() => In(LocalizationUtils.SelectedLocaleCode);
}
