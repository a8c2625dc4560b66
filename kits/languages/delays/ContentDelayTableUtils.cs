using System.Globalization;

namespace Tovana.Common.Script.Global.L10n.Scripts.Utils;

/// <summary>Pauses kept among the texts, so that each language has its own: the text is the number of seconds.</summary>
public static class ContentDelayTableUtils
{
    /// <summary>The seconds for the chosen language; 0 when the text is no number.</summary>
    public static float ToDelay(string entryName) =>
        float.TryParse(LocalizationUtils.GetLocalizedString(entryName), NumberStyles.Float, CultureInfo.InvariantCulture, out var seconds) && float.IsFinite(seconds) ? seconds : 0;

    public static Task ToDelayUniTask(string entryName, CancellationToken cancellationToken = default) => Wait.Seconds(ToDelay(entryName), cancellationToken);

    public static object ToDelayYieldInstruction(string entryName) => Yield.Seconds(ToDelay(entryName));
}
