namespace Tovana.Modules.HandWriting;

/// <summary>The keys, and what was entered on them.</summary>
public sealed class HandWrite_Keypad : Component
{
    /// <summary>The keys of the digits and of the signs; those that the answer doesn't need are hidden.</summary>
    public Dictionary<char, Node> keys = [];

    /// <summary>Shows what was entered, unless the keys themselves do.</summary>
    public TextRenderer? priview;

    private int _length;

    /// <summary>What was entered since the last answer.</summary>
    public string Entered { get; private set; } = "";

    /// <summary>Makes ready for answers as long as this one.</summary>
    public void Init(string answer)
    {
        _length = answer.Length;
        foreach (var (sign, key) in keys)
            key.IsSwitchedOn = char.IsDigit(sign) == char.IsDigit(answer[0]);
        SetNumberGuide("");
        DoPriviewNumberClear();
    }

    public Node KeyOf(char sign) => keys[sign];

    /// <summary>Enters a sign; true when the answer is complete.</summary>
    public bool DoClick(char sign)
    {
        KeyOf(sign).Pulse(1.12f);
        Show(Entered + sign);
        return Entered.Length == _length;
    }

    public void DoPriviewNumberClear() => Show("");

    /// <summary>Marks the keys of this answer.</summary>
    public void SetNumberGuide(string answer)
    {
        foreach (var (sign, key) in keys)
            key.Get<SpriteRenderer>()!.Color = answer.Contains(sign) ? Colors.Yellow : Color.White;
    }

    private void Show(string entered)
    {
        Entered = entered;
        if (priview is not null)
            priview.Text = string.Join(' ', entered.PadRight(_length, '_').AsEnumerable());
    }
}
