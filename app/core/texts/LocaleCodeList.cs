namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>The languages by how far they are translated.</summary>
public static class LocaleCodeList
{
    public static IReadOnlyList<ELocaleCode> DefaultLocaleCodes { get; } = [ELocaleCode.KoKr, ELocaleCode.EnUs];

    /// <summary>Those with sounds of their own.</summary>
    public static IReadOnlyList<ELocaleCode> CurrentSoundLocaleCodes { get; } = [ELocaleCode.KoKr, ELocaleCode.EnUs, ELocaleCode.ZhCn];

    public static IReadOnlyList<ELocaleCode> FollowUpLocaleCodes { get; } =
    [
        ELocaleCode.EsMx, ELocaleCode.EsEs, ELocaleCode.PtBr, ELocaleCode.FrFr, ELocaleCode.FrCa,
        ELocaleCode.JaJp, ELocaleCode.DeDe, ELocaleCode.ItIt, ELocaleCode.IdId, ELocaleCode.TrTr,
    ];
}
