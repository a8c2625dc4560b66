namespace Tovana.Contents.Logic.LS420;

/// <summary>Shows by its frame whether a card can be touched.</summary>
public sealed class LitFrame : Component
{
    public SpriteRenderer frame = null!;

    protected override void OnUpdate() => frame.Enabled = Interact.Above(Node) is { CanInteractAndNotInteracting: true };
}
