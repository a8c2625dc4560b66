namespace Tovana.Modules.Pabbo.Controls;

/// <summary>An entry of an open list.</summary>
public sealed class PabboComboItem : Component
{
    public string Text => Node.Find<TextGraphic>()!.Text;

    /// <summary>Its place in the list, from 0.</summary>
    public int Index => Node.FindAbove<PabboComboBox>()?.IndexOf(this) ?? -1;
}
