namespace Tovana.Modules.Pabbo.Controls;

/// <summary>Finds the picture and the text of a control, whatever else it is made of.</summary>
public sealed class PabboControl : Component
{
    public Image? Icon => Node.FindAll<Image>(Among.Active).FirstOrDefault(static image => image.Sprite is not null);

    public TextGraphic? Text => Node.FindAll<TextGraphic>(Among.Active).FirstOrDefault();
}
