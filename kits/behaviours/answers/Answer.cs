namespace Tovana.Modules.Pabbo;

/// <summary>How a thing answers a touch. Unlike a <see cref="Motion"/> it really moves, and stands as before at the end.</summary>
public abstract class Answer : Way
{
    /// <summary>Whether it answers the child's taps by itself, for fun.</summary>
    public bool allowInput;

    protected override void OnStart()
    {
        base.OnStart();
        if (!allowInput)
            return;
        var touch = Node.GetOrAdd<ClickableObject>();
        touch.ClickPredicate += (_, _) => Interact.Above(Node) is null or { CanInteractAndNotInteracting: true };
        touch.OnClick += (_, _) =>
        {
            Interact.Above(Node)?.ClickInteraction();
            ON();
        };
    }
}
