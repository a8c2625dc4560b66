namespace Tovana.Modules.Common.Fennik;

/// <summary>Keeps a part of the interface over a thing of the world, wherever that goes.</summary>
public sealed class FennikWorldObjTrace : Component
{
    /// <summary>The thing, and the camera that shows it; the main one unless it is set.</summary>
    public Node? target;
    public Camera? worldCamera;

    /// <summary>The camera that shows the interface; an overlay has none.</summary>
    public Camera? uiCamera;

    protected override void OnLateUpdate()
    {
        if (!target.Alive() || (worldCamera ?? Game.Screen.MainCamera) is not { } shown)
            return;
        var onScreen = shown.WorldToScreen(target.Position);
        Node.Position = uiCamera is { } own ? own.ScreenToWorld(onScreen, Node.Position.Z) : new(onScreen, Node.Position.Z);
    }
}
