using System.Globalization;

namespace Tovana.Modules.Common.Plavo.NumberInput;

/// <summary>A number that the child types as one text, without a box for each digit. Zeros before it don't count.</summary>
public sealed class PlavoTextNumberInputField : Component
{
    public const int UnlimitedDigit = -1;

    /// <summary>Where it is written.</summary>
    public IText textUI = null!;

    /// <summary>How many digits it may have.</summary>
    public int limitDigit = 1;

    /// <summary>Null for none.</summary>
    public int? EnteredValue { get; private set; }

    public int CurrentDigit => Digits(EnteredValue).Length;

    /// <summary>False for one that is too long. Below 0 there is none.</summary>
    public bool TrySetValue(int value) => Set(value < 0 ? null : value);

    /// <summary>False when there is no room for another digit.</summary>
    public bool TryAppendValue(int digit) => CurrentDigit != limitDigit && (10L * (EnteredValue ?? 0)) + digit is <= int.MaxValue and var longer && Set((int)longer);

    /// <summary>False when there is nothing to take back.</summary>
    public bool TryRemoveLastValue() => EnteredValue is { } value && Set(value < 10 ? null : value / 10);

    public void ClearValue() => Set(null);

    protected override void OnCreate() => ClearValue();

    private bool Set(int? value)
    {
        if (limitDigit != UnlimitedDigit && Digits(value).Length > limitDigit)
            return false;
        EnteredValue = value;
        textUI.Text = Digits(value);
        return true;
    }

    private static string Digits(int? value) => value?.ToString(CultureInfo.InvariantCulture) ?? "";
}
