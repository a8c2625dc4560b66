namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>The languages of the app, in the order of <see cref="Locales.All"/>.</summary>
public enum ELocaleCode
{
    KoKr,
    EnUs,
    ZhCn,
    ZhTw,
    EsMx,
    EsEs,
    PtBr,
    FrFr,
    FrCa,
    JaJp,
    DeDe,
    ItIt,
    IdId,
    TrTr,
}
