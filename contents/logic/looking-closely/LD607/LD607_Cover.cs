namespace Tovana.Contents.Logic.LD607;

/// <summary>Something to hide behind. Only who peeks out is found: whoever touches the cover elsewhere sees its friend stir, or hears that nobody hides there.</summary>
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
        if (FindAt(pointer) is { } found)
        {
            found.OnPointerClick(pointer);
            return;
        }
        if (Interact.Above(Node) is not { CanInteract: true })
            return;
        foreach (var friend in Hidden)
            friend.Node.Get<LD607_Button>()!.Stir();
        if (hidden.Count == 0)
            SoundLoader.PlayFromKey(LD607_SoundKey.nobody);
    }

    public override bool CanClick(PointerEvent pointer) => FindAt(pointer)?.CanClick(pointer) == true;

    /// <summary>The cover lies over whoever peeks out beside it.</summary>
    private ClickableObject? FindAt(PointerEvent pointer) => Hidden.FirstOrDefault(friend => friend.Node.Get<Collider>()!.Contains(pointer.WorldPosition.AsVector2()));
}
