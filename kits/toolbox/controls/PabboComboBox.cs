namespace Tovana.Modules.Pabbo.Controls;

/// <summary>Lets others choose from a dropdown, and know its entries while it is open.</summary>
public sealed class PabboComboBox : Component
{
    private Dropdown _dropdown = null!;

    public int Value => _dropdown.Value;

    public bool IsOpen => _dropdown.IsListOpen;

    public IEnumerable<PabboComboItem> ComboItems => _dropdown.Entries.Select(static entry => entry.Get<PabboComboItem>()!);

    public void Select(int index) => _dropdown.Value = index;

    internal int IndexOf(PabboComboItem item) => ComboItems.ToList().IndexOf(item);

    /// <summary>Each entry is a copy of the sleeping one.</summary>
    protected override void OnCreate()
    {
        _dropdown = Node.Get<Dropdown>()!;
        _dropdown.Template.Add<PabboComboItem>();
    }
}
