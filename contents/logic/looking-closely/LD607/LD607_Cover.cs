namespace Tovana.Contents.Logic.LD607;

/// <summary>Something to hide behind. Whoever touches it has found who hides there, and of two the nearer one, or hears that nobody does.</summary>
public sealed class LD607_Cover : ClickableObject
{
    /// <summary>Where it is seen.</summary>
    public Rect area;

    /// <summary>Who hides there.</summary>
    public List<Node> hidden = [];

    /// <summary>Who is found hides there no more.</summary>
    private IEnumerable<ClickableObject> Hidden => hidden.Select(static friend => friend.Get<ClickableObject>()).OfType<ClickableObject>().Where(static friend => friend.Enabled);

    public override void OnPointerClick(PointerEvent pointer)
    {
        if (Hidden.MinBy(friend => MathF.Abs(friend.Node.Position.X - pointer.WorldPosition.X)) is { } found)
            found.OnPointerClick(pointer);
        else if (Interact.Above(Node) is { CanInteract: true } && hidden.Count == 0)
            SoundLoader.PlayFromKey(LD607_SoundKey.nobody);
    }

    public override bool CanClick(PointerEvent pointer) => Hidden.Any(friend => friend.CanClick(pointer));
}
