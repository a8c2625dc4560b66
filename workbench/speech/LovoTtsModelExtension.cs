using System.Globalization;
using static Tovana.Modules.LovoTTS.LovoTtsModel;

namespace Tovana.Modules.LovoTTS;

public static class LovoTtsModelExtension
{
    /// <summary>120 hours in each period.</summary>
    private const int Quota = 432_000;

    /// <summary>Where the first recording lies; null when there is none.</summary>
    public static string? GetDownloadUrl(this Root? answer) => answer?.data?.FirstOrDefault()?.urls?.FirstOrDefault();

    /// <summary>How many seconds were spoken in this period.</summary>
    public static int UsageSec(this TeamBillingInfo billing) =>
        double.TryParse(billing.subscription?.usage?.FirstOrDefault()?.amount, CultureInfo.InvariantCulture, out var amount) ? (int)Math.Clamp(amount / 1000, 0, int.MaxValue) : 0;

    /// <summary>How many are left.</summary>
    public static int LeftUsageSec(this TeamBillingInfo billing) => Math.Max(0, Quota - billing.UsageSec());
}
