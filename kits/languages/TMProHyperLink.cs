namespace Tovana.Common.Script.Common;

/// <summary>Opens the addresses that the links of its text name, and nothing that is no web page.</summary>
public sealed class TMProHyperLink : Component, IPointerClick
{
    public void OnPointerClick(PointerEvent pointer)
    {
        if (Node.Get<TextGraphic>()?.LinkAt(pointer.Position) is { } address)
            Game.Notices.OpenPage(address);
    }
}
