namespace Tovana.Modules.Common.Plavo.OpenWorld;

/// <summary>The sky over a landscape, for lectures in which a tap does something there. Whoever pulls it pulls the land.</summary>
public sealed class PlavoOpenWorldSky : ClickableObject
{
    public override bool CanClick(PointerEvent pointer) => Interact.Above(Node) is { CanInteractAndNotInteracting: true } && base.CanClick(pointer);

    protected override void OnClickContents(PointerEvent pointer) => Interact.Above(Node)?.ClickInteraction();

    /// <summary>It is as wide as the widest screen, so it goes along.</summary>
    protected override void OnLateUpdate() => Node.ExSetPositionX(Game.Screen.MainCamera!.Node.Position.X);
}
