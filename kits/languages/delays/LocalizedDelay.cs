namespace Tovana.Common.Script.Global.L10n.Scripts;

/// <summary>How long something takes in one language.</summary>
public readonly record struct LocalizedDelay(ELocaleCode LocaleCode, float Seconds)
{
    /// <summary>The answer for a language that has none.</summary>
    public static LocalizedDelay Default => new(ELocaleCode.EnUs, 0);

    public Task ToUniTask(CancellationToken cancellationToken = default) => Wait.Seconds(Seconds, cancellationToken);

    public object ToYieldInstruction() => Yield.Seconds(Seconds);
}
