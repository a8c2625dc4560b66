namespace Tovana.Modules.Common.Gorlund.Clickable;

/// <summary>Tells when it is tapped, whatever else the lecture does.</summary>
public sealed class ClickableObject : Component, IPointerClick
{
    public event Action<Node>? OnClick;

    public void OnPointerClick(PointerEvent pointer) => OnClick?.Invoke(Node);
}
