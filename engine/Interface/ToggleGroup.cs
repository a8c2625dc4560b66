namespace Tovana.Engine;

/// <summary>Toggles of which one at most is on.</summary>
public sealed class ToggleGroup : Component
{
    /// <summary>Whether the one that is on may be switched off by itself.</summary>
    public bool AllowsNone { get; set; }

    /// <summary>The one that is on, or null.</summary>
    public Toggle? Current => Toggles.Find(static toggle => toggle.IsOn);

    internal List<Toggle> Toggles { get; } = [];

    /// <summary>Takes one more; when it is on, the others go off.</summary>
    internal void Join(Toggle toggle)
    {
        if (Toggles.Contains(toggle))
            return;
        Toggles.Add(toggle);
        if (toggle.IsOn)
            SwitchOthersOff(toggle, isTold: true);
    }

    internal void SwitchOthersOff(Toggle chosen, bool isTold)
    {
        foreach (var toggle in Toggles.ToArray())
            if (toggle != chosen)
                toggle.Switch(false, isTold);
    }
}
